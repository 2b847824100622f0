/*
 * Tells someone that no account was found and offers to sign up or to retry, with a picture above
 * the message. The hook turns the route into texts, image and handlers, and this component places
 * them in the shared screen frame. It keeps no state and makes no choice of its own.
 */
import { Image, StyleSheet, View } from 'react-native';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { type AccountNotExistRoute, useAccountNotExist } from './hooks/useAccountNotExist';

export const AccountNotExist = ({ route }: { route: AccountNotExistRoute }) => {
  const screen = useAccountNotExist(route);
  return (
    <VelmorScreen
      withBack
      onBackPress={screen.onBack}
      withoutLogo
      useNewBackground
      screen={APP_ROUTE_NAMES.Levels.AccountNotExist}
      buttonCase={BUTTON_GROUP.PRIMARY_TERTIARY}
      primaryButtonTitle={screen.signUpTitle}
      primaryButtonOnPress={screen.onSignUp}
      tertiaryButtonTitle={screen.retryTitle}
      tertiaryButtonOnPress={screen.onRetry}
    >
      <View style={accountStyles.content}>
        <Image source={screen.image} resizeMode="contain" style={accountStyles.picture} />
        <View style={accountStyles.card}>
          <Text type="L" fontWeight="Medium" center accessibilityRole="header">
            {screen.heading}
          </Text>
          <Text type="BASE" center color={themeColor.silver}>
            {screen.text}
          </Text>
        </View>
      </View>
    </VelmorScreen>
  );
};

/**
 * The picture may shrink below its limit of 220 while the card, which has no flexShrink, keeps its
 * size. On a short screen the message therefore stays whole.
 */
const accountStyles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', gap: 32 },
  picture: { width: '100%', flexShrink: 1, maxHeight: 220 },
  card: {
    gap: 8,
    padding: 24,
    borderWidth: 1,
    borderColor: themeColor.black70,
    borderRadius: 16,
  },
});
