/*
 * Draws an error page of a picture, two texts and one button. ErrorCard is the plain layout;
 * ErrorView wraps it and puts the network texts in place of the caller's once useMissingNetwork
 * has seen the connection gone.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '../Buttons';
import { styles } from '../styles';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { useMissingNetwork } from './useMissingNetwork';

export type ErrorViewProps = {
  title: string;
  subTitle: string;
  buttonTitle: string;
  onButtonPress: () => unknown;
};

/** Shows just the texts it is given. */
export const ErrorCard = ({ title, subTitle, buttonTitle, onButtonPress }: ErrorViewProps) => (
  <View style={[styles.errorView, own.card]} accessibilityLiveRegion="assertive">
    <assetIndex.error width={200} height={200} />
    <Text center accessibilityRole="header" style={styles.errorTitle}>
      {title}
    </Text>
    <Text style={[styles.errorSubTitle, own.subTitle]}>{subTitle}</Text>
    <Touchable onPress={onButtonPress} style={[styles.errorCardButton, own.button]}>
      <Text fontWeight="SemiBold" color={themeColor.black} style={own.buttonTitle}>
        {buttonTitle}
      </Text>
    </Touchable>
  </View>
);

/** Offline, the missing connection is the error, whatever else went wrong. */
export const ErrorView = (props: ErrorViewProps) => {
  const { offlineTexts, forget } = useMissingNetwork();
  const onButtonPress = () => {
    // Comes before the caller's retry, so that its own texts return if the connection is back;
    // while still offline the hook names the network again on the next render.
    forget();
    return props.onButtonPress();
  };
  // The order counts: offlineTexts overrides title and subTitle, or adds nothing when undefined,
  // and the wrapped handler replaces the one in props.
  return <ErrorCard {...props} {...offlineTexts} onButtonPress={onButtonPress} />;
};

const own = StyleSheet.create({
  card: { paddingHorizontal: 32 },
  subTitle: { lineHeight: 24 },
  button: { minWidth: 160, minHeight: 48, paddingHorizontal: 24 },
  buttonTitle: { fontSize: 16, lineHeight: 24 },
});
