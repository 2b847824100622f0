/*
 * Draws the home's invitation to the tracker for people who use expenses and have not finished its
 * setup. Two sets of texts share one layout, and use of the income feature picks between them. The
 * button leads to the tracker's introduction, and once setup is done this card gives way to the
 * regular tracker card.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton } from '@/kit/Buttons';
import { CircularGradient } from '@/kit/CircularGradient';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { commonStyles } from '@/kit/styles/commonStyles';
import { EdgeTag } from '@/kit/Tag';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import {
  useIsFinancialTrackerSetupDone,
  useIsUserUsingExpenseFeature,
  useIsUserUsingIncomeFeature,
} from '@/shared/hooks/financialTracker';
import { SmallText } from '../components/SmallText';

/**
 * Both sets have the same keys, so they can be unpacked in one step. The undefined description
 * makes the card leave out that whole line of text.
 */
const UPGRADE = {
  caption: 'NEW UPGRADE',
  tag: 'Upgraded',
  title: 'Income Tracker got an\nupgrade',
  description: undefined,
  button: "See what's new",
};
const LAUNCH = {
  caption: 'NEW LAUNCH',
  tag: 'Introducing',
  title: 'Monthly Financial Tracker',
  description: 'Automatically keeps track of taxes,\nincome and net savings.',
  button: 'Get started',
};
const GLOW = [themeColor.velmorGreen, themeColor.black90] as const;
const LOG = { shortDesc: 'FT_widget_click', extraParams: { setup_status: false } };

/** Invites those who decide about expenses to the financial tracker, until they have opened it. */
export const FinancialTrackerSetupCard = () => {
  const navigation = useAppNavigation();
  const isUsingExpenses = useIsUserUsingExpenseFeature();
  const isSetupDone = useIsFinancialTrackerSetupDone();
  // The hook sits in the condition and not in a branch, so it runs on every render. It also has to
  // stay above the early return, since React relies on an unchanging order of hooks.
  const { caption, tag, title, description, button } = useIsUserUsingIncomeFeature()
    ? UPGRADE
    : LAUNCH;
  if (!isUsingExpenses || isSetupDone) return null;
  return (
    <View>
      <SmallText text={caption} />
      <View style={[commonStyles.card, styles.card]}>
        <EdgeTag text={tag} />
        <Text type="L" fontWeight="ExtraBold" center accessibilityRole="header" level={3}>
          {title}
        </Text>
        {description ? (
          <Text type="S" center color={themeColor.silver}>
            {description}
          </Text>
        ) : null}
        <View style={styles.picture}>
          <View style={styles.glow}>
            <CircularGradient colors={GLOW} />
          </View>
          <Image source={assetIndex.monthlyFinancialTracker} />
        </View>
        <PrimaryButton
          title={button}
          logEvent={LOG}
          onPress={() => navigation.navigate('FinancialTracker.Introduction')}
          containerStyle={styles.button}
        />
      </View>
    </View>
  );
};

/**
 * The glow is drawn before the image and taken out of the layout, so the image stays centred on
 * top of it. Its radius of 90 is half of the 180 square, which makes it a circle. Change these
 * numbers together.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, paddingTop: 28 },
  picture: { width: 180, height: 180, alignItems: 'center', justifyContent: 'center' },
  glow: { ...StyleSheet.absoluteFill, borderRadius: 90, overflow: 'hidden' },
  button: { alignSelf: 'stretch' },
});
