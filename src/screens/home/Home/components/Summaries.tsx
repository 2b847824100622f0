import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { REDUX_STATUS } from '@/constants/loadStatus';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { ShimmerProvider } from '@/kit/Shimmer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getTotalDeduction } from '@/services/transactions/selectors';
import type { RootState } from '@/store/rootState';
import { getItemizedStatus } from '@/store/slices/transactionsData';
import { useSelector } from '@/store/useSelector';

/** A load that fails leaves a dash; the next focus tries again. */
const selectIsOnItsWay = (state: RootState) =>
  getTotalDeduction(state) === undefined && getItemizedStatus(state) !== REDUX_STATUS.FAILED;

const logEvent = { shortDesc: 'estimated_td_home', screen: 'HomeScreen' };

/** The year's estimated deduction. */
export const Summaries = (props: { openDisclaimerOverlay: (isOpen: boolean) => void }) => {
  const navigation = useAppNavigation();
  const figure = useSelector(getTotalDeduction);
  const isOnItsWay = useSelector(selectIsOnItsWay);
  const amount = figure ? CurrencyNumberFormatNoDec(figure) : '-';
  return (
    <View style={styles.card}>
      {/* Lies under the content: a button inside a button could not be reached by keyboard. */}
      <Touchable
        title="Tax deduction"
        variant={CLICK_EVENT_TYPE.IMAGE}
        logEvent={logEvent}
        accessibilityLabel={`Tax deduction ${figure ? amount : 'not known yet'}`}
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
        <ShimmerProvider isLoading={isOnItsWay}>
          <Text
            type="L"
            fontWeight="SemiBold"
            color={themeColor.dashboardGreen}
            placeHolderWidth={88}
          >
            {amount}
          </Text>
        </ShimmerProvider>
        <Image source={assetIndex.rightHollowArrow} resizeMode="contain" style={styles.arrow} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', padding: 16 },
  surface: { borderRadius: 12, backgroundColor: themeColor.black90 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { fontSize: 10, lineHeight: 16, letterSpacing: 0.7 },
  amount: { marginTop: 10, gap: 10 },
  // The arrow stands in the middle of a square picture.
  arrow: { width: 28, height: 28, marginHorizontal: -10, marginVertical: -7 },
});
