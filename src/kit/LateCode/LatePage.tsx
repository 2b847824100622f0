import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreenBack } from '../navigation/useScreenBack';
import { Cover, ErrorView, LoadingView } from '../StatusOverlay';
import { themeColor } from '../theme';
import { LATE_CODE_TEXT } from './texts';
import type { Lateness } from './useLateCode';

/** Most pages come sooner, and need nothing in their place. */
const QUIET_MS = 1000;

/** Stands in the place of a page that has not arrived, and leads back as the page would. */
export const LatePage = ({ hasFailed, retry }: Lateness) => {
  const { hasArrow } = useScreenBack();
  const [isQuiet, setIsQuiet] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsQuiet(false), QUIET_MS);
    return () => clearTimeout(timer);
  }, []);
  if (!hasFailed && isQuiet) return <View style={styles.quiet} />;
  return (
    <Cover isInPlace hasArrow={hasArrow}>
      {hasFailed ? (
        <ErrorView
          title="An Error Occurred"
          subTitle={LATE_CODE_TEXT}
          buttonTitle="Retry"
          onButtonPress={retry}
        />
      ) : (
        <LoadingView />
      )}
    </Cover>
  );
};

const styles = StyleSheet.create({
  quiet: { flex: 1, backgroundColor: themeColor.onbRevampBgColor },
});
