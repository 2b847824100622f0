/*
 * Covers the screen with a short page that tells the user how much was just deducted and why an
 * IRS category is asked for next. It keeps no state: the owner mounts it, takes it down through
 * one callback and carries on through the other. The cross, the button and the back handler share
 * a single close function, so none of them can skip either step.
 */
import { Image, ScrollView, StyleSheet } from 'react-native';
import Animated, { Easing, SlideInDown } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { useBackHandler } from '@/kit/hooks';
import { Icon } from '@/kit/Icon';
import { ScreenCover, useHeldLowerEdge, useShieldedTurns } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';

/**
 * The amount is worked out by the caller, which adds up the accepted expenses before opening the
 * page.
 */
type Props = { onHide: () => void; onDone: () => void; amount: number };

/** Shown over the first deduction ever; however it is closed, the accept goes on. */
export const DeductionCategoryIntro = ({ onHide, onDone, amount }: Props) => {
  useHeldLowerEdge();
  useShieldedTurns();
  // The order matters: onDone may open the category chooser at once, so the request to hide this
  // page has to be made first.
  const close = () => {
    onHide();
    onDone();
  };
  useBackHandler(close);
  return (
    <ScreenCover>
      <Animated.View
        entering={SlideInDown.duration(400).easing(Easing.inOut(Easing.ease))}
        style={introStyles.cover}
      >
        <SafeArea style={introStyles.page}>
          <Touchable accessibilityLabel="Close" onPress={close} style={introStyles.cross}>
            <Icon type="CROSS" color={themeColor.white} />
          </Touchable>
          <ScrollView contentContainerStyle={introStyles.middle}>
            <Text type="L" fontWeight="SemiBold" accessibilityRole="header">
              Yayyy!
            </Text>
            <Text center color="#E1E1E1" style={introStyles.amount}>
              {`You have taken ${CurrencyNumberFormatNoDec(amount)} in deductions`}
            </Text>
            <Image source={assetIndex.deductionIntro} style={introStyles.picture} />
            <Text center style={introStyles.text}>
              You need to assign an appropriate IRS category for the classified deduction.
            </Text>
            <Text center fontSize={themefonts.font13} color={themeColor.offWhite}>
              These categories are part of IRS Schedule C.
            </Text>
          </ScrollView>
          <PrimaryButton title="Got it!" onPress={close} />
        </SafeArea>
      </Animated.View>
    </ScreenCover>
  );
};

/**
 * In the middle part, flexGrow lets short content fill the page and sit in its centre, while
 * content taller than a low screen can still scroll.
 */
const introStyles = StyleSheet.create({
  cover: { flex: 1, backgroundColor: themeColor.defaultBGColor },
  page: { flex: 1, padding: 16, paddingBottom: BUTTON_TO_EDGE },
  cross: { alignSelf: 'flex-start', padding: 8, marginLeft: -8 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  amount: { width: '70%', lineHeight: 24 },
  picture: { width: 120, height: 120, marginVertical: 16 },
  text: { width: '75%', lineHeight: 24 },
});
