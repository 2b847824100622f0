/*
 * Shows the year's total mortgage interest above the mortgages, grouped by whether they came from
 * a linked account. The hook supplies list, total and load state, from which the screen picks
 * between the overview, a notice that none is linked, and a failure with a retry. Pressing a card
 * leads to its editor, and the main button leads to linking a bank.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { OVERLAY_TYPE } from '@/constants/loadStatus';
import type { MortgageRecord } from '@/contract/records/mortgages';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { GradientHeader } from '@/kit/GradientHeader';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { SummaryFailure } from '@/shared/ExpenseSummary';
import { MortgageCard } from './components/MortgageCard';
import { MortgageNotice } from './components/MortgageNotice';
import { useMortgages } from './hooks/useMortgages';

type Navigation = ScreenProps<'Mortgage'>['navigation'];
/**
 * Navigation is handed down unchanged to the cards, which open the editor with it.
 */
type ListProps = { title: string; mortgages: MortgageRecord[]; navigation: Navigation };
/**
 * The overview needs no title of its own, as it names the two groups itself.
 */
type OverviewProps = Omit<ListProps, 'title'> & { totalInterest: number };

/**
 * Without mortgages the heading goes too, so a person with only linked ones sees a single group.
 */
const MortgageList = ({ title, mortgages, navigation }: ListProps) =>
  mortgages.length > 0 ? (
    <>
      <Text fontWeight="SemiBold" accessibilityRole="header" level={2}>
        {title}
      </Text>
      {mortgages.map((item) => (
        <MortgageCard key={item.id} item={item} navigation={navigation} />
      ))}
    </>
  ) : null;

/**
 * The two filters are exact opposites, so each mortgage lands in one group and in one only. The
 * total arrives ready made and is not summed from the list, because inactive mortgages are listed
 * but do not count.
 */
const Overview = ({ mortgages, totalInterest, navigation }: OverviewProps) => (
  <>
    <GradientHeader>
      <Text type="S" color={themeColor.silver}>
        Total mortgage interest
      </Text>
      <Text type="L" fontWeight="SemiBold">
        {CurrencyNumberFormatNoDec(totalInterest)}
      </Text>
    </GradientHeader>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      <MortgageList
        title="Connected mortgages"
        mortgages={mortgages.filter(({ from_plaid }) => from_plaid)}
        navigation={navigation}
      />
      <MortgageList
        title="Other mortgages"
        mortgages={mortgages.filter(({ from_plaid }) => !from_plaid)}
        navigation={navigation}
      />
    </ScrollView>
  </>
);

/**
 * Shown only when loading is over and the list is empty; the button that links an account belongs
 * to the screen around it.
 */
const NoneLinked = () => (
  <MortgageNotice
    Drawing={assetIndex.AddMortgage}
    title="No mortgage account linked yet"
    text="Please connect the bank having your mortgage account/s"
  />
);

/** The interest that counts as a deduction, and the mortgages behind it. */
export const Mortgage = ({ navigation }: ScreenProps<'Mortgage'>) => {
  const { mortgages, totalInterest, hasFailed, isLoading, reLoad } = useMortgages();
  // Mortgages at hand win over the loading state, so a reload keeps the list in view. With an
  // empty list the page stays blank while loading, which prevents the notice from claiming too
  // early that none is linked.
  const content =
    mortgages.length > 0 ? (
      <Overview {...{ mortgages, totalInterest, navigation }} />
    ) : isLoading ? null : (
      <NoneLinked />
    );
  // A failure takes precedence over any content and hides the link button, leaving the retry as
  // the way on. The loading overlay depends on isLoading alone, so it can lie over a list that is
  // already shown.
  return (
    <VelmorScreen
      screen="Mortgage"
      withBack
      withoutLogo
      middleTitle="Mortgage Interest"
      overlayProps={{ overlayType: OVERLAY_TYPE.LOADING, isVisible: isLoading }}
      buttonCase={hasFailed ? BUTTON_GROUP.NO_BUTTONS : BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Connect mortgage accounts"
      primaryButtonOnPress={() =>
        navigation.navigate('PlaidLink', { invokeKey: 'MyMortgage', from_mortgage: true })
      }
    >
      {hasFailed ? <SummaryFailure onRetry={reLoad} /> : <View style={styles.page}>{content}</View>}
    </VelmorScreen>
  );
};

/**
 * The page fills the height under the header so that the scrolling list has a bounded area.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 8 },
  list: { gap: 12, paddingVertical: 20 },
});
