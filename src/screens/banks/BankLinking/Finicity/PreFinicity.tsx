/*
 * Explains to the user that Capital One is linked through Finicity, and lays out the link page,
 * the loading overlay and the error overlay beside that explanation. The view holds no state: the
 * container calls usePreFinicity once and spreads the result into the props, so the hook's return
 * type is the contract between them. Continue goes to the hook, which sets openedUrl; a non-empty
 * address mounts FinicityLink, whose exit and done callbacks lead back into the hook.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { ErrorOverlays } from '@/kit/ErrorOverlays';
import { LoadingOverlay } from '@/kit/StatusOverlay';
import { Text } from '@/kit/Text';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { FinicityLink } from './FinicityLink';
import { usePreFinicity } from './usePreFinicity';

/**
 * Both openedUrl and hasFailed decide whether their part is mounted at all, so an emptied address
 * removes the link page together with its state.
 */
export const PreFinicity = (props: ReturnType<typeof usePreFinicity>) => (
  <>
    <VelmorScreen
      withBack
      onBackPress={props.goBack}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonOnPress={props.onClickNext}
    >
      <View style={styles.content}>
        <Image source={assetIndex.linkAccountCard} resizeMode="contain" style={styles.picture} />
        <Text center fontWeight="Bold" accessibilityRole="header" style={styles.text}>
          Plaid doesn’t yet support Capital One but we’ve got your back!
        </Text>
        <Text center fontWeight="Bold" style={styles.text}>
          You will be directed to link Capital One account via Mastercard’s Finicity.
        </Text>
      </View>
    </VelmorScreen>
    {props.openedUrl ? (
      <FinicityLink
        finicityConnectUrl={props.openedUrl}
        exitFinicity={props.exitFinicity}
        onDone={props.onDoneFinicity}
      />
    ) : null}
    <LoadingOverlay isVisible={props.finicityConnectUrlLoading} screen="PreFinicity" />
    {props.hasFailed ? (
      <ErrorOverlays
        errorType="Generic"
        isVisible
        goBackToCardUseScreen={props.goBackFromErrorOverlay}
      />
    ) : null}
  </>
);

/** Leads to the other link service, for the one bank that the usual one lacks. */
export const PreFinicityContainerFC = () => <PreFinicity {...usePreFinicity()} />;

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  picture: { flexShrink: 1, width: 200, height: 200 },
  text: { fontSize: 18, lineHeight: 26 },
});
