/*
 * Shows a sheet that asks the user to finish setting up a bank and leads to the choice of
 * accounts. The inner component takes `close` from the sheet's context, which is why it is
 * rendered inside the sheet. Opening and closing are both logged here, while the owner decides
 * through mounting whether the sheet is there at all.
 */
import { useContext, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BottomSheetContext, DynamicBottomSheet } from '@/kit/BottomSheet';
import { PrimaryButton } from '@/kit/Buttons';
import { GradientText } from '@/kit/GradientText';
import type { AppNavigation } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logInfoEvent, trackDrawerOpen } from '@/services/analytics/events';

type Props = {
  institutionName: string;
  navigation: Pick<AppNavigation, 'navigate'>;
  onClose: () => void;
};

const NAME = 'FinishAccountLinkingBottomSheet';
const LEAD = 'Continue where you left off!';
const GRADIENT = [themeColor.velmorGreen, themeColor.velmorYellow];
const LOG = { shortDesc: 'FinishAccountLinkingPrimaryClick', screen: NAME };

const Content = ({ institutionName, navigation }: Omit<Props, 'onClose'>) => {
  const { close } = useContext(BottomSheetContext);
  // The sheet is told to close before the navigation starts, so the reminder does not stay over
  // the account screen. `close` may be missing from the context, and the navigation happens even
  // then.
  const goOn = () => {
    close?.();
    navigation.navigate('SelectAccount');
  };
  return (
    <View style={styles.content}>
      <Image source={assetIndex.bankRelink} />
      <GradientText
        type="XS"
        fontWeight="SemiBold"
        center
        gradientColors={GRADIENT}
        alternateColor={themeColor.dashboardGreen}
        style={styles.lead}
      >
        {LEAD}
      </GradientText>
      <Text type="H6" fontWeight="ExtraBold" center accessibilityRole="header">
        {`Finish setting up your ${institutionName} account`}
      </Text>
      <PrimaryButton
        title="Continue"
        logEvent={LOG}
        onPress={goOn}
        containerStyle={styles.button}
      />
    </View>
  );
};

/** Leads back to a bank whose accounts are still to be chosen. Open as long as it is mounted. */
export const FinishAccountLinkingBottomSheet = ({ onClose, ...others }: Props) => {
  // The empty list gives one event per mount, which equals one per opening because the sheet is
  // visible from the start.
  useEffect(() => trackDrawerOpen({ short_desc: NAME }), []);
  // The close is logged before the owner hears of it, since the owner's answer may unmount this
  // sheet.
  const closed = () => {
    logInfoEvent({ short_desc: 'FinishAccountLinkingClose' });
    onClose();
  };
  return (
    <DynamicBottomSheet isVisible onClose={closed}>
      <Content {...others} />
    </DynamicBottomSheet>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  lead: { marginTop: 16, marginBottom: 8, letterSpacing: 1 },
  button: { alignSelf: 'stretch', marginTop: 40 },
});
