/*
 * Shows the total deduction on a card with two separate presses: the surface opens the summary,
 * and the title row opens the disclaimer through the parent. The amount is read from the store and
 * has three looks: a rolling figure, a shimmer while it is on its way, and a dash. Screen readers
 * get the amount from the surface's label, not from the animated text.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { RollingAmount } from '@/kit/RollingAmount';
import { ShimmerProvider } from '@/kit/Shimmer';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { getTotalDeduction } from '@/services/transactions/selectors';
import type { RootState } from '@/store/rootState';
import { getItemizedStatus } from '@/store/slices/transactionsData';
import { useSelector } from '@/store/useSelector';
import { useFigureInSight } from '../hooks/useFigureInSight';

/** A load that fails leaves a dash; the next focus tries again. */
const selectIsOnItsWay = (state: RootState) =>
  getTotalDeduction(state) === undefined && getItemizedStatus(state) !== REDUX_STATUS.FAILED;

const logEvent = { shortDesc: 'estimated_td_home', screen: 'HomeScreen' };

/**
 * A component of its own, so useFigureInSight runs only once there is a figure; a hook could not
 * be called conditionally inside Summaries. It is hidden from screen readers because the card's
 * label already says the amount.
 */
const Figure = ({ figure }: { figure: number }) => (
  <View aria-hidden>
    <RollingAmount amount={useFigureInSight(figure)} lineHeight={28} style={styles.figure} />
  </View>
);

/** The year's estimated deduction. */
export const Summaries = (props: { openDisclaimerOverlay: (isOpen: boolean) => void }) => {
  const navigation = useAppNavigation();
  const figure = useSelector(getTotalDeduction);
  // Only an undefined total that has not failed shimmers. The check below goes by truthiness
  // instead, so a total of 0 shows the dash without a shimmer and is spoken as "not known yet".
  const isOnItsWay = useSelector(selectIsOnItsWay);
  const spoken = figure ? CurrencyNumberFormatNoDec(figure) : 'not known yet';
  // The order of the children matters: the surface comes first, so the later ones are painted over
  // it. The amount row ignores touches, which lets a press on the figure or arrow reach the
  // surface beneath; without that it would stop there. The title row keeps its own presses, and
  // its hitSlop reaches 12 up but only 6 down, to leave more of the amount to the surface.
  return (
    <View style={styles.card}>
      {/* Lies under the content: a button inside a button could not be reached by keyboard. */}
      <Touchable
        title="Tax deduction"
        variant={CLICK_EVENT_TYPE.IMAGE}
        logEvent={logEvent}
        accessibilityLabel={`Tax deduction ${spoken}`}
        onPress={() => navigation.navigate('DeductionSummary')}
        style={[StyleSheet.absoluteFill, styles.surface]}
      />
      <Touchable
        accessibilityLabel="Tax deduction, about this estimate"
        onPress={() => props.openDisclaimerOverlay(true)}
        hitSlop={{ top: 12, bottom: 6, left: 16, right: 16 }}
        style={styles.row}
      >
        <Text fontWeight="Bold" style={styles.title}>
          TAX DEDUCTION
        </Text>
        <Icon type={Icon.TYPE.INFORMATION} size="XXS" color={themeColor.offWhite} />
      </Touchable>
      <View style={[styles.row, styles.amount]} pointerEvents="none">
        {figure ? (
          <Figure figure={figure} />
        ) : (
          <ShimmerProvider isLoading={isOnItsWay}>
            <Text
              type="L"
              fontWeight="SemiBold"
              color={themeColor.dashboardGreen}
              placeHolderWidth={88}
            >
              -
            </Text>
          </ShimmerProvider>
        )}
        <Image source={assetIndex.rightHollowArrow} resizeMode="contain" style={styles.arrow} />
      </View>
    </View>
  );
};

/**
 * The negative margins trim the empty edge of the arrow's picture: of 28 by 28 it takes up 8 in
 * width and 14 in height, so it does not stretch the row or push the amount far off centre.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: 16 },
  surface: { borderRadius: 12, backgroundColor: themeColor.black90 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { fontSize: 10, lineHeight: 16, letterSpacing: 0.7 },
  amount: { marginTop: 10, gap: 10 },
  figure: { fontSize: themefonts.font20, color: themeColor.dashboardGreen },
  // The arrow stands in the middle of a square picture.
  arrow: { width: 28, height: 28, marginHorizontal: -10, marginVertical: -7 },
});
