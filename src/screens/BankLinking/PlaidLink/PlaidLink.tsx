/*
 * Shows a loading view or an error, while usePlaidLink does the work and asks for the sheet as
 * soon as this screen has focus. The bank's name is empty until a new link has succeeded, so an
 * error before that is shown without one.
 */
import { StyleSheet, View } from 'react-native';
import { ErrorOverlays } from '@/common/ErrorOverlays';
import { LoadingView } from '@/common/StatusOverlay';
import { themeColor } from '@/common/theme';
import { type PlaidLinkProps, usePlaidLink } from './usePlaidLink';

/** Stands behind the aggregator's sheet, and waits with the user for what follows it. */
export const PlaidLink = (props: PlaidLinkProps) => {
  const { bankName, isErrorVisible, goBackToCardTypeScreen } = usePlaidLink(props);
  return (
    <View style={styles.screen}>
      {isErrorVisible ? (
        <ErrorOverlays
          errorType="Generic"
          isVisible
          bankName={bankName}
          goBackToCardUseScreen={goBackToCardTypeScreen}
        />
      ) : (
        <LoadingView />
      )}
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
