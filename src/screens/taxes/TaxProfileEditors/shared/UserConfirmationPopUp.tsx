/*
 * Asks a question on a card that grows into view over a full backdrop. It is open for as long as
 * it is mounted, so the parent closes it by no longer rendering it, as EditorScreen does once
 * userConfirmationPopup is unset. The buttons just call the given handlers and do not close it
 * themselves.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { PrimaryButton, SecondaryButton } from '@/kit/Buttons';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  title: string;
  subTitle: string;
  primaryButtonTitle: string;
  primaryOnPress: () => void;
  secondaryButtonTitle: string;
  secondaryOnPress: () => void;
};

/**
 * Elastic easing with a bounciness of 1 shoots slightly past the target once before it settles.
 */
const GROWING = { duration: 600, easing: Easing.elastic(1) };

/** A question that only its two buttons answer. */
export const UserConfirmationPopUp = (props: Props) => {
  // The card starts at half its size and ends at 1.
  const scale = useSharedValue(0.5);
  // The shared value keeps its identity between renders, so the growth runs once after mounting
  // and not again when the texts change.
  useEffect(() => {
    scale.value = withTiming(1, GROWING);
  }, [scale]);
  // Reads the shared value in a worklet, so the frames of the animation need no React render.
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return (
    <Overlay isOpen backdropColor={themeColor.defaultBGColor}>
      <View style={[StyleSheet.absoluteFill, popUpStyles.area]}>
        <Animated.View style={[popUpStyles.card, growing]}>
          <Text type="H6" fontWeight="SemiBold" center level={1}>
            {props.title}
          </Text>
          <Text center style={popUpStyles.subTitle}>
            {props.subTitle}
          </Text>
          <View style={popUpStyles.buttons}>
            <PrimaryButton title={props.primaryButtonTitle} onPress={props.primaryOnPress} />
            <SecondaryButton title={props.secondaryButtonTitle} onPress={props.secondaryOnPress} />
          </View>
        </Animated.View>
      </View>
    </Overlay>
  );
};

const popUpStyles = StyleSheet.create({
  area: { justifyContent: 'center', paddingHorizontal: 16 },
  card: { width: '100%', padding: 24, borderRadius: 12, backgroundColor: themeColor.black70 },
  subTitle: { marginTop: 24 },
  buttons: { marginTop: 30, gap: 12 },
});
