import Kit, { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type ScrollViewProps, StyleSheet, View } from 'react-native';
import { PlainBackground } from '@/kit/BottomSheet/PlainBackground';
import { useFittingHeights } from '@/kit/StepControls';
import { themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import { takeFocus } from '@/platform/reach';
import type { QuestionSheet } from './types';

export type OnboardingRevampBottomSheetProps = {
  snapPoints?: string[];
  /** -1 starts closed. */
  initialIndex?: number;
  /** What the open sheet leaves free above it. */
  topInset?: number;
  enableContentPanningGesture?: boolean;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** Told how much room is left above, where the question needs more than the sheet's first height. */
  onRoomAbove?: (height?: number) => void;
  children?: ReactNode;
  ref?: Ref<QuestionSheet>;
};

const SNAP_POINTS = ['60%', '100%'];
const TRY_AGAIN_MS = 100;
const HANDLE_HEIGHT = 37;

const Handle = () => (
  <View style={styles.strip}>
    <View style={styles.bar} />
  </View>
);

/** Holds the text and the options of a question; the container opens and closes it. */
export const OnboardingRevampBottomSheet = (props: OnboardingRevampBottomSheetProps) => {
  const { snapPoints = SNAP_POINTS, initialIndex = -1, enableContentPanningGesture } = props;
  const { topInset = 0 } = props;
  const fitting = useFittingHeights(snapPoints);
  const { roomAbove } = fitting;
  const tellRoom = useEffectEvent(() => props.onRoomAbove?.(roomAbove));
  useEffect(() => tellRoom(), [roomAbove]);
  const sheet = useRef<Kit>(null);
  const [isOpen, setIsOpen] = useState(initialIndex >= 0);
  const content = useRef<View>(null);
  useEffect(() => {
    if (isOpen) takeFocus(content.current, true);
  }, [isOpen]);
  const place = useRef(initialIndex);
  const nextTry = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(nextTry.current), []);
  useImperativeHandle(props.ref, () => {
    // Until it has been laid out, which may take long on a slow phone, the kit opens nothing.
    const open = (index: number) => {
      sheet.current?.snapToIndex(index);
      nextTry.current = setTimeout(() => {
        if (place.current === -1) open(index);
      }, TRY_AGAIN_MS);
    };
    const instead = (move: (kit: Kit) => void) => () => {
      clearTimeout(nextTry.current);
      if (sheet.current) move(sheet.current);
    };
    return {
      snapToIndex: (index) => {
        clearTimeout(nextTry.current);
        setIsOpen(true);
        open(index);
      },
      close: instead((kit) => kit.close()),
      expand: instead((kit) => kit.expand()),
      collapse: instead((kit) => kit.collapse()),
    };
  }, []);
  return (
    <View
      onLayout={fitting.noteArea}
      style={[StyleSheet.absoluteFill, styles.area, { top: topInset }]}
    >
      <Kit
        ref={sheet}
        index={initialIndex}
        onChange={(index) => {
          place.current = index;
        }}
        onClose={() => setIsOpen(false)}
        snapPoints={fitting.snapPoints}
        enableDynamicSizing={false}
        enableContentPanningGesture={enableContentPanningGesture}
        handleComponent={Handle}
        backgroundComponent={PlainBackground}
        backgroundStyle={styles.background}
        // As one element, a screen reader could not reach what is inside.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
      >
        <BottomSheetScrollView
          showsVerticalScrollIndicator
          keyboardShouldPersistTaps={props.keyboardShouldPersistTaps}
          onContentSizeChange={(_width, height) => {
            if (place.current <= 0) fitting.noteContent(height + HANDLE_HEIGHT);
          }}
          contentContainerStyle={styles.content}
        >
          {/* A browser scrolls to what gets the focus, even below the screen. */}
          <View ref={content} style={isOpen ? undefined : styles.hidden}>
            {props.children}
          </View>
        </BottomSheetScrollView>
      </Kit>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { pointerEvents: 'box-none' },
  hidden: { display: 'none' },
  strip: {
    alignItems: 'center',
    // The side borders lie outside the screen.
    marginHorizontal: -1,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: themeColor.black70,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  bar: {
    width: 48,
    height: 4,
    marginTop: 12,
    marginBottom: 20,
    borderRadius: 2,
    backgroundColor: themeColor.grey,
  },
  background: {
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: themeColor.onbRevampBgColor,
  },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
});
