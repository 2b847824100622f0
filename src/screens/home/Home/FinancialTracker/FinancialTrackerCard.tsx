/*
 * Draws the home's card for the tracker, which opens its marital status screen when pressed, and
 * draws nothing until setup is done. A small inner component reads the time of the last change
 * from the store and turns it into a badge laid over the picture. The badge decides for itself
 * whether to appear, so a missing time costs the badge but never the card.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { timeAgo } from '@/constants/helpers/timeAgo';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useIsFinancialTrackerSetupDone } from '@/shared/hooks/financialTracker';
import { useSelector } from '@/store/useSelector';
import { SmallText } from '../components/SmallText';

/**
 * The setup card logs the same description with `setup_status` false, so this parameter is what
 * tells the two cards apart.
 */
const LOG = { shortDesc: 'FT_widget_click', extraParams: { setup_status: true } };

const Age = () => {
  // Only the first entry of the summary counts. With an empty list this is undefined, and the
  // badge depends on `timeAgo` giving an empty result for it.
  const changedAt = useSelector(
    ({ txnsTotalSummary }) => txnsTotalSummary.data[0]?.last_user_modification_time,
  );
  const age = timeAgo(changedAt);
  if (!age) return null;
  return (
    <View style={styles.age}>
      <Icon type={Icon.TYPE.RESET} size="XXS" color={themeColor.silver} />
      <Text type="S">{`Updated ${age}`}</Text>
    </View>
  );
};

/** The way into the financial tracker for those who know it. */
export const FinancialTrackerCard = () => {
  const navigation = useAppNavigation();
  const isSetupDone = useIsFinancialTrackerSetupDone();
  // The 32 must match the space left beside the card, because the picture is stretched to the full
  // width while its height is computed from this number. A window of 390 gives 358, and 358 * 95 /
  // 342 is a height of about 99.
  const width = useWindowDimensions().width - 32;
  if (!isSetupDone) return null;
  return (
    <View>
      <SmallText text="YOUR FINANCES" />
      <Touchable
        variant={CLICK_EVENT_TYPE.PRIMARY}
        logEvent={LOG}
        onPress={() => navigation.navigate('FinancialTracker.FTMaritalStatus')}
        style={styles.card}
      >
        <View style={styles.body}>
          <View style={styles.row}>
            <Text type="L" fontWeight="ExtraBold" style={styles.title}>
              Monthly Financial Tracker
            </Text>
            <Icon type={Icon.TYPE.CIRCLE_CHEVRON_RIGHT} color={themeColor.white} />
          </View>
          <Text type="S" color={themeColor.silver}>
            Automatically keeps track of taxes, income and net savings
          </Text>
        </View>
        <View>
          <Image
            source={assetIndex.snakeFT}
            resizeMode="stretch"
            style={{ width: '100%', height: (width * 95) / 342 }}
          />
          <Age />
        </View>
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    backgroundColor: themeColor.black90,
    borderWidth: 1,
    borderColor: themeColor.black80,
    borderRadius: 12,
    overflow: 'hidden',
  },
  body: { padding: 16, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  age: {
    position: 'absolute',
    left: 16,
    top: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 12,
    backgroundColor: themeColor.black80,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 20,
  },
});
