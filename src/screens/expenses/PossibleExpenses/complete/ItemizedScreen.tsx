/*
 * Lists the categories that make up the Schedule A deductions under a heading with their total,
 * read from the store for the current app year. Nothing is fetched here, so the screen shows
 * whatever has been stored and follows later changes. A route parameter chooses where the single
 * button leads: to the tax profile for editing, or back to the cards.
 */
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import {
  CurrencyNumberFormatNoDec,
  CurrencyNumberFormatNoDecNoSym,
} from '@/constants/helpers/money';
import type { ItemizedDeductionRow } from '@/contract/records/summaries';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { goTo } from '@/kit/navigation/goTo';
import type { ScreenProps } from '@/kit/navigation/types';
import { possibleSummaryStyles } from '@/kit/styles';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';

/**
 * Image and info are optional. Without an image the name moves to the left edge, and without info
 * the row is a single line.
 */
const ItemizedCategoryRow = ({ row }: { row: ItemizedDeductionRow }) => (
  <View style={styles.category}>
    <View style={styles.line}>
      {row.image_url ? <Image source={{ uri: row.image_url }} style={styles.icon} /> : null}
      <Text type="BASE" style={styles.name}>
        {row.category_display_name}
      </Text>
      <Text type="BASE">{CurrencyNumberFormatNoDec(row.amount)}</Text>
    </View>
    {row.info ? (
      <Text type="S" color={themeColor.silver}>
        {row.info}
      </Text>
    ) : null}
  </View>
);

const logPress = (short_desc: string, text: string) =>
  logClickEvent({ short_desc, text, type: CLICK_EVENT_TYPE.PRIMARY, screen: 'schadedscreen' });

/**
 * The same constant is the button's title and the text in the click event, so the two can't drift
 * apart.
 */
const GO_TO_TAX_PROFILE = 'Go to tax profile';
const DONE = 'Done';

/** What the personal deductions consist of. */
export const ItemizedScreen = ({ navigation, route }: ScreenProps<'ItemizedScreen'>) => {
  // Params may be absent altogether; the screen then behaves as an end point with the Done button.
  const goToTaxProfile = route.params?.goToTaxProfile ?? false;
  const { height } = useWindowDimensions();
  // The summaries are stored by year, and a year without an entry gives undefined, which the next
  // lines handle.
  const summary = useSelector(
    ({ transactionsData, appYear }) => transactionsData.itemizedData[appYear],
  );
  // Null keeps "no figure" apart from a real 0. Both put $0 in the heading, but only null leaves
  // out the list.
  const total = summary?.sch_a_deductions ?? null;
  // The total comes from the summary and not from these rows, so the visible amounts need not add
  // up to it once some are filtered out. The display name serves as the list key, so it has to be
  // unique among the rows shown.
  const rows = (summary?.sch_a_category_wise_data ?? []).filter(({ should_show }) => should_show);

  // The choice here matches the one for the button title below; both depend on goToTaxProfile and
  // have to change together.
  const leave = () => {
    if (goToTaxProfile) {
      logPress('go_to_tax_profile', GO_TO_TAX_PROFILE);
      // TaxProfile is itself a navigator, so the screen to open inside it is named in the params.
      navigation.navigate('TaxProfile', { screen: 'TaxProfileEditPersonalDeductionDetails' });
    } else {
      logPress('done', DONE);
      // Asks the cards screen to show its home button, as the user arrives there from the end of
      // this path.
      goTo(navigation, 'PossibleCards', { showHomeBtn: true });
    }
  };

  // The box may take at most 70% of the window, for example 560 of 800 points, which leaves room
  // for the note and the button. Using the window hook keeps the limit right after a rotation.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Itemized vs Standard"
      containerStyle={styles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle={goToTaxProfile ? GO_TO_TAX_PROFILE : DONE}
      primaryButtonOnPress={leave}
    >
      <View style={[styles.box, { maxHeight: height * 0.7 }]}>
        <View style={styles.header}>
          <Text center style={possibleSummaryStyles.smallTitle}>
            {`Personal deductions: $${CurrencyNumberFormatNoDecNoSym(total ?? 0)}`}
          </Text>
          <Text type="S" center color={themeColor.silver}>
            Schedule A (itemized) deductions
          </Text>
        </View>
        {total === null ? null : (
          <ScrollView style={styles.list}>
            {rows.map((row) => (
              <ItemizedCategoryRow key={row.category_display_name} row={row} />
            ))}
          </ScrollView>
        )}
      </View>
      <Text type="BASE" center color={themeColor.offWhite} style={styles.note}>
        You can modify your filing status and Schedule A deductions from your tax profile
      </Text>
    </VelmorScreen>
  );
};

/**
 * The box hides its overflow, which also clips the backgrounds of header and list to the rounded
 * corners. The list can shrink but not grow, so a short one fits its rows and a long one scrolls
 * under a fixed header.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  box: {
    flexShrink: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 12,
  },
  header: { gap: 4, padding: 16, backgroundColor: themeColor.black80 },
  list: { flexGrow: 0, flexShrink: 1, backgroundColor: themeColor.black90 },
  category: { gap: 8, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 36, height: 36 },
  name: { flex: 1 },
  note: { marginTop: 24 },
});
