/*
 * Prints the installed version and build, and beside them a link to the store page when the
 * installed version does not pass the check against the latest one known to the store. Outside
 * production the text also names the codepush version, as in "Version 1.2.0(34) cp 5".
 */
import { StyleSheet, View } from 'react-native';
import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { device } from '@/platform/device';
import { isCurrentAppVersionSupported } from '@/platform/installedBuild';
import { openStorePage } from '@/platform/storePage';
import { captureSentryException } from '@/services/analytics/sinks';
import { useSelector } from '@/store/useSelector';

const STORE_OPENS_MS = 400;
/**
 * A failure ends here: it is reported, and the user sees no message.
 */
const reportFailure = (error: unknown) => captureSentryException(error, 'AppUpdateStorePage');

/**
 * The page opens 400 ms after the press, and the timer is not cancelled if the screen goes away
 * meanwhile. Nothing awaits the promise, so without the catch a failure would be an unhandled
 * rejection.
 */
const update = () => {
  setTimeout(() => openStorePage().catch(reportFailure), STORE_OPENS_MS);
};

export const VersionLine = () => {
  // Not the same value as device.appVersion, which comes from the installed app and makes up the
  // main part of the text.
  const codepushVersion = useSelector((state) => state.appVersion);
  const latest = useSelector((state) => state.appUpdatePopupStatus.latestAppVersion);
  const isProduction = environmentConfig.environment === ENVIRONMENTS.PROD;
  const version = `Version ${device.appVersion}(${device.buildNumber})`;
  return (
    <View style={styles.line}>
      <Text type="S" color={themeColor.silver}>
        {isProduction ? version : `${version} cp ${codepushVersion}`}
      </Text>
      {isCurrentAppVersionSupported(latest) ? null : (
        <Touchable hitSlop={12} onPress={update}>
          <Text type="S" style={styles.update}>
            Update
          </Text>
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 24 },
  update: { textDecorationLine: 'underline' },
});
