/*
 * Lays out a slide-up sheet with a navigation header and, below it, either the caller's list or a
 * closing message with a Done button. The caller owns the rows, the finished flag and the fade
 * value; this component derives just the sheet height and the visibility of Skip from them. Going
 * back and ending are separate callbacks, so a caller can undo work on one and report results on
 * the other.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { assetIndex } from '@/assets/images';
import type { TransactionRecord } from '@/contract/records/transactions';
import { useInsets } from '@/kit/BottomSheet/context';
import { PrimaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen/margin';
import { SlideUpSheet } from './SlideUpSheet';
import { TopNavigationContainer } from './TopNavigationContainer';

type Props = {
  /** What is still listed. */
  rows: readonly TransactionRecord[];
  heading: string;
  /** Said under "Well Done!". */
  doneText: string;
  /**
   * Swaps the list for the closing message. It is passed separately from the rows, so an empty
   * list does not by itself bring the message up.
   */
  isAllDone: boolean;
  /**
   * Driven by the caller and read in an animated style, so the list can fade without a React
   * render per frame.
   */
  listOpacity: SharedValue<number>;
  hideSkip?: boolean;
  /** Another sheet lies over this one. */
  isHidden?: boolean;
  onBack: () => void;
  /** Ends the sheet, finished or skipped. */
  onDone: () => void;
  children: ReactNode;
};

const SLIDE_MS = 400;
/**
 * Height for short lists, in layout units; a window too low for it caps the sheet at 95% of its
 * own height instead.
 */
const LOWER_HEIGHT = 650;

/**
 * Short means under 6 rows or under 4 different merchants. Ten rows from 3 merchants are short,
 * six rows from 4 merchants are not. The height is worked out anew as rows leave the list, so a
 * tall sheet can become low while it is open.
 */
const isShort = (rows: readonly TransactionRecord[]) =>
  rows.length < 6 || new Set(rows.map(({ merchant_name }) => merchant_name)).size < 4;

const WellDone = ({ text, onDone }: { text: string; onDone: () => void }) => (
  <View style={sheetStyles.done}>
    <View style={sheetStyles.praise}>
      <Image source={assetIndex.thumbsUpShine} resizeMode="contain" style={sheetStyles.thumb} />
      <Text fontWeight="SemiBold" fontSize={themefonts.font20} accessibilityRole="header">
        Well Done!
      </Text>
      <Text center color={themeColor.offWhite}>
        {text}
      </Text>
    </View>
    <PrimaryButton title="Done" onPress={onDone} />
  </View>
);

/** A sheet over the whole screen whose list gets its categories in batches. */
export const CategoryListSheet = (props: Props) => {
  const { rows, isAllDone, listOpacity, onBack, onDone } = props;
  const { height } = useWindowDimensions();
  const { bottom } = useInsets();
  const fading = useAnimatedStyle(() => ({ opacity: listOpacity.value }));
  // With a window height of 900 this is 855, and a short list gets 650; with 600 it is 570, and
  // both kinds of list get 570.
  const full = height * 0.95;
  return (
    <SlideUpSheet
      slideMs={SLIDE_MS}
      onBack={onBack}
      isHidden={props.isHidden}
      style={{ height: isShort(rows) ? Math.min(full, LOWER_HEIGHT) : full }}
    >
      <TopNavigationContainer
        onBack={onBack}
        onSkip={props.hideSkip || isAllDone ? undefined : onDone}
      />
      <View style={[sheetStyles.body, { paddingBottom: bottom }]}>
        {isAllDone ? (
          <WellDone text={props.doneText} onDone={onDone} />
        ) : (
          <Animated.View style={[sheetStyles.body, fading]}>
            <Text fontWeight="SemiBold" style={sheetStyles.heading}>
              {props.heading}
            </Text>
            <View style={sheetStyles.list}>{props.children}</View>
          </Animated.View>
        )}
      </View>
    </SlideUpSheet>
  );
};

const sheetStyles = StyleSheet.create({
  body: { flex: 1 },
  heading: { marginHorizontal: MARGIN_SIDE, paddingTop: 16 },
  list: { flex: 1, marginHorizontal: MARGIN_SIDE },
  done: { flex: 1, padding: 16 },
  praise: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  thumb: { width: 80, height: 100 },
});
