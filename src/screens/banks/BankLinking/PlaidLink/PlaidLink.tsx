/*
 * Draws what usePlaidLink decides and keeps no state of its own. The hook's result picks between a
 * generic error overlay and a cover over a loading view, and gives each its own way back. The
 * Finicity sheet depends on a separate condition: it is mounted after either of them while the
 * hook holds a connect URL, and unmounted once that URL is gone.
 */
import { StyleSheet, View } from 'react-native';
import { ErrorOverlays } from '@/kit/ErrorOverlays';
import { Cover, LoadingView } from '@/kit/StatusOverlay';
import { themeColor } from '@/kit/theme';
import { FinicityLink } from '../Finicity/FinicityLink';
import { type PlaidLinkProps, usePlaidLink } from './usePlaidLink';

/** Stands behind the aggregator's sheet, and waits with the user for what follows it. */
export const PlaidLink = (props: PlaidLinkProps) => {
  const link = usePlaidLink(props);
  return (
    <View style={styles.screen}>
      {link.isErrorVisible ? (
        <ErrorOverlays
          errorType="Generic"
          isVisible
          bankName={link.bankName}
          goBackToCardUseScreen={link.goBackToCardTypeScreen}
        />
      ) : (
        <Cover isInPlace hasArrow isHeld={link.isHeld} onBack={link.goBack}>
          <LoadingView />
        </Cover>
      )}
      {link.finicityConnectUrl ? (
        <FinicityLink
          finicityConnectUrl={link.finicityConnectUrl}
          exitFinicity={link.exitFinicity}
          onDone={link.onDoneFinicity}
        />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.defaultBGColor,
  },
});
