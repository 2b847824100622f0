/*
 * Confirms the extension and leads back into the filing. The text depends on the saved business
 * type: a sole proprietor has already given the details, while the others are told that the
 * accountants will ask for them. On mounting, the filing data is fetched again in the background,
 * and the button sends an event to the filing instead of choosing a route itself. The extension
 * has been requested before this step opens, so nothing here requests it again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { animationIndex } from '@/assets/animations';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { Animation } from '@/platform/animation';
import { logInfoEvent } from '@/services/analytics/events';
import { SCREEN_EVENT } from '../data/vocabulary';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';
import { logExtensionClick, SOLE_PROPRIETOR, useBusinessType } from './extension';
import { PaymentNote } from './PaymentNote';

export const FileTaxExtensionSuccess = ({ navigation }: StepProps<'FileTaxExtensionSuccess'>) => {
  const { fetchAndSaveFileTaxFlowData, useFileTaxNavigation } = useFileTaxReturnContext();
  const sendFilingEvent = useFileTaxNavigation(navigation, 'FileTaxExtensionSuccess');
  // Comes from the saved answers, not from a route parameter. The earlier step therefore has to
  // store the answer before it navigates here, or the wrong text would show.
  const businessType = useBusinessType();

  // Logs each time the screen gets the focus, and once more if the business type changes while it
  // is in front.
  useFocusEffect(
    useCallback(() => {
      logInfoEvent({
        short_desc: 'tax extension',
        screen: 'extension_success',
        extraParams: { businessType },
      });
    }, [businessType]),
  );
  // Tied to mounting rather than to focus, so returning to the screen does not fetch again as long
  // as the function stays the same. A failure is swallowed on purpose: the extension is already
  // accepted, and the user can go on without the fresh data.
  useEffect(() => {
    // The status screen asks again.
    fetchAndSaveFileTaxFlowData().catch(() => undefined);
  }, [fetchAndSaveFileTaxFlowData]);

  // The log carries the business type too, so clicks can be told apart by the text that was shown.
  const goOn = () => {
    logExtensionClick('PRIMARY', 'Continue', 'FileTaxExtensionSuccess', { businessType });
    // Where this leads is decided by the filing flow. In the tests the extension steps are gone
    // from the stack afterwards, and only the intro of the return remains.
    sendFilingEvent(SCREEN_EVENT.PRIMARY_BUTTON_CLICK);
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      middleTitle="Extension Filing"
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue tax filing"
      primaryButtonOnPress={goOn}
    >
      <View style={styles.content}>
        {businessType === SOLE_PROPRIETOR ? (
          <>
            <Animation
              source={animationIndex.actionCardGreenTick}
              loop={false}
              style={styles.tick}
            />
            <Text fontSize={24} fontWeight="SemiBold" center accessibilityRole="header">
              The CPA team now has your details
            </Text>
            <Text center color={themeColor.silver}>
              We will share the status of your extension filing via email.
            </Text>
          </>
        ) : (
          <>
            <Image
              accessible={false}
              source={assetIndex.taxExtensionSuccess}
              style={styles.picture}
            />
            <Text center>
              Our CPA team will reach out on your registered email id for business details required
              to file a tax extension.
            </Text>
          </>
        )}
        <PaymentNote />
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  tick: { flexShrink: 1, width: 135, height: 135 },
  picture: { flexShrink: 1, width: 180, height: 180, marginBottom: 16, resizeMode: 'contain' },
});
