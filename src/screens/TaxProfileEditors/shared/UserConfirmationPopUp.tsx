/*
 * Shows a card with a title, a text and two buttons over the whole screen, and lets it grow into
 * place each time it opens. The caller owns `isVisible`: the buttons only run their `onPress`, so
 * the pop-up stays until the caller changes that prop. Other overlay props pass through to
 * `Overlay`.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { PrimaryButton, SecondaryButton } from '@/common/Buttons';
import { Overlay, type OverlayProps } from '@/common/Overlay';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';

type ButtonProps = { title: string; onPress: () => void };
/**
 * `isOpen` and `children` are left out because the pop-up fills them itself, the first from
 * `isVisible`.
 */
type Props = Omit<OverlayProps, 'isOpen' | 'children'> & {
  isVisible: boolean;
  title: string;
  subTitle: string;
  titleTextStyle?: StyleProp<TextStyle>;
  subTitleTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  primaryButtonProps: ButtonProps;
  secondaryButtonProps: ButtonProps;
};

/**
 * The elastic easing carries the card slightly past its full size before it settles.
 */
const GROWING = { duration: 600, easing: Easing.elastic(1) };

/** A question that only its two buttons answer. */
export const UserConfirmationPopUp = (props: Props) => {
  const { isVisible, title, subTitle, titleTextStyle, subTitleTextStyle, containerStyle } = props;
  const { primaryButtonProps, secondaryButtonProps, ...layer } = props;
  const scale = useSharedValue(0.5);
  useEffect(() => {
    // Nothing animates on closing; the card keeps its scale until the next opening.
    if (!isVisible) return;
    // The shared value outlives a closing and would still be 1, so without this step the second
    // opening would show no growth.
    scale.value = 0.5;
    scale.value = withTiming(1, GROWING);
  }, [isVisible, scale]);
  // Comes last in the card's style list, so a `transform` in `containerStyle` gives way to this
  // one.
  const growing = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return (
    <Overlay {...layer} isOpen={isVisible} backdropColor={themeColor.defaultBGColor}>
      <View style={[StyleSheet.absoluteFill, popUpStyles.area]}>
        <Animated.View style={[popUpStyles.card, containerStyle, growing]}>
          <Text type="H6" fontWeight="SemiBold" center level={1} style={titleTextStyle}>
            {title}
          </Text>
          <Text center style={[popUpStyles.subTitle, subTitleTextStyle]}>
            {subTitle}
          </Text>
          <View style={popUpStyles.buttons}>
            <PrimaryButton {...primaryButtonProps} />
            <SecondaryButton {...secondaryButtonProps} />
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
