/*
 * Shows the slides as an endless row that moves on by itself and can be dragged. `position` is a
 * fractional slide number shared with the UI thread and places each slide; `target` is the whole
 * number it rests on or is heading for, and drives the dots and the timer. Both may leave the
 * range of slide indexes, and are folded back only where a slide is looked up. A drag writes
 * `position` directly and ends in `snapTo`, which brings the two together again.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { themeColor } from '@/kit/theme';
import { CarouselItem } from './CarouselItem';
import { slides, type WelcomeSlide } from './slides';

const INTERVAL_MS = 6000;
const SNAP = { duration: 400, easing: Easing.out(Easing.cubic) };
const FLING_VELOCITY = 400;
const COUNT = slides.length;

/** Where the slide stands beside the one in view: the row is a ring without a first or last. */
const placeInRing = (index: number, position: number) => {
  'worklet';
  // The remainder of a negative number is negative in JavaScript, hence the second addition. With
  // three slides, slide 0 seen from position 2 is one step to the right: -2 becomes 1. Slide 2
  // seen from position 0 is 2 steps away, more than 1.5, and so stands at -1, on the left.
  const steps = (((index - position) % COUNT) + COUNT) % COUNT;
  return steps > COUNT / 2 ? steps - COUNT : steps;
};

type SlideProps = {
  item: WelcomeSlide;
  index: number;
  width: number;
  position: SharedValue<number>;
  isActive: boolean;
};

/**
 * The first slide stays in the layout and gives the window its height; the others lie on top of it
 * and are moved sideways.
 */
const Slide = ({ item, index, width, position, isActive }: SlideProps) => {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: placeInRing(index, position.value) * width }],
  }));
  return (
    <Animated.View
      aria-hidden={!isActive}
      style={[carouselStyles.slide, index > 0 && carouselStyles.onTop, { width }, place]}
    >
      <CarouselItem item={item} />
    </Animated.View>
  );
};

export const WelcomeCarousel = () => {
  const { width } = useWindowDimensions();
  const position = useSharedValue(0);
  const dragFrom = useSharedValue(0);
  /** Counts on past the last slide, so that the way to the first leads forward. */
  const [target, setTarget] = useState(0);
  const [isDragging, setIsDragging] = useState(false);
  // A target of 4 among three slides means slide 1, and -1 means slide 2.
  const active = ((target % COUNT) + COUNT) % COUNT;

  // The one place that sets `target`, for the timer and the drag alike. It also ends the dragging
  // state, which starts the timer anew even when the drag returns to the same slide.
  const snapTo = useCallback(
    (next: number) => {
      setIsDragging(false);
      setTarget(next);
      position.value = withTiming(next, SNAP);
    },
    [position],
  );
  // Each new target gets a full interval, and a drag clears the pending step so that the row does
  // not move under the finger.
  useEffect(() => {
    if (isDragging) return;
    const timer = setTimeout(() => snapTo(target + 1), INTERVAL_MS);
    return () => clearTimeout(timer);
  }, [isDragging, snapTo, target]);

  const drag = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .failOffsetY([-15, 15])
    .onStart(() => {
      // May be a fraction if the drag catches the row in the middle of a snap.
      dragFrom.value = position.value;
      // Gesture callbacks run on the UI thread, and React state has to be set on the RN thread.
      scheduleOnRN(setIsDragging, true);
    })
    .onUpdate(({ translationX }) => {
      // Dragging left by 100 in a window 400 wide adds 0.25 to the position.
      position.value = dragFrom.value - translationX / width;
    })
    .onEnd(({ velocityX }) => {
      // From slide 1, a fling to the left at -900 leads to 2. A slow drag is rounded instead:
      // released at 1.6 it goes to 2, at 1.4 back to 1. The limits below keep a long drag to one
      // slide either way.
      const start = Math.round(dragFrom.value);
      const fling = Math.abs(velocityX) > FLING_VELOCITY ? -Math.sign(velocityX) : 0;
      const next = fling ? start + fling : Math.round(position.value);
      scheduleOnRN(snapTo, Math.max(start - 1, Math.min(start + 1, next)));
    });

  return (
    <View style={carouselStyles.carousel}>
      <GestureDetector gesture={drag}>
        <View style={carouselStyles.window}>
          {slides.map((item, index) => (
            <Slide
              key={item.id}
              item={item}
              index={index}
              width={width}
              position={position}
              isActive={index === active}
            />
          ))}
        </View>
      </GestureDetector>
      <View style={carouselStyles.dots} aria-hidden>
        {slides.map(({ id }, index) => (
          <View key={id} style={[carouselStyles.dot, index === active && carouselStyles.active]} />
        ))}
      </View>
    </View>
  );
};

const carouselStyles = StyleSheet.create({
  // In a low window the pictures get smaller.
  carousel: { flexShrink: 1 },
  window: { flexShrink: 1, overflow: 'hidden' },
  slide: { flexShrink: 1 },
  onTop: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginVertical: 24 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: themeColor.black60 },
  active: { width: 20, backgroundColor: themeColor.velmorGreen },
});
