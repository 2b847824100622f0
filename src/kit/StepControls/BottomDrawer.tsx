import type Kit from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getSheetKit, sheetKit } from '@/platform/sheetKit';
import { CONTENT_HEIGHT } from '../BottomSheet/BottomSheet';
import { MeasuredContent } from '../BottomSheet/ChildContainer';
import { useInsets } from '../BottomSheet/context';
import { PlainBackground } from '../BottomSheet/PlainBackground';
import { LatePage, useLateCode } from '../LateCode';
import { useHeldLowerEdge } from '../Layers';
import { themeColor } from '../theme';
import { useFittingHeights } from './useFittingHeights';

export type BottomDrawerProps = {
  children?: ReactNode;
  /** Lowest first: shares of the height such as "50%", or "CONTENT_HEIGHT". */
  snapPoints: string[];
  /** The snap point at which the drawer rests. */
  index: number;
  onChange?: (index: number) => void;
  ref?: Ref<{ close: () => void }>;
};

const HANDLE_HEIGHT = 24;

const Handle = () => <View style={styles.handle} />;

/** Holds a step of the screen it stands on: it can be moved, but not pulled away. */
export const BottomDrawer = ({ children, snapPoints, index, onChange, ref }: BottomDrawerProps) => {
  const sheet = useRef<Kit>(null);
  const { bottom } = useInsets();
  useHeldLowerEdge();
  useImperativeHandle(ref, () => ({ close: () => sheet.current?.close() }), []);
  useEffect(() => () => sheet.current?.close(), []);

  const heights = snapPoints.filter((height) => height !== CONTENT_HEIGHT);
  const isDynamic = heights.length < snapPoints.length;
  const fitting = useFittingHeights(heights);

  // A link may open the drawer's screen before any sheet.
  const { isThere, ...lateness } = useLateCode(sheetKit);
  if (!isThere) return lateness.hasFailed ? <LatePage {...lateness} /> : null;
  const { default: Sheet } = getSheetKit();
  return (
    <View onLayout={fitting.noteArea} style={[StyleSheet.absoluteFill, styles.area]}>
      <Sheet
        ref={sheet}
        index={isDynamic ? index : Math.min(index, fitting.snapPoints.length - 1)}
        snapPoints={fitting.snapPoints}
        enableDynamicSizing={isDynamic}
        animateOnMount
        enablePanDownToClose={false}
        backgroundComponent={PlainBackground}
        backgroundStyle={styles.background}
        handleComponent={Handle}
        onChange={(settled) => {
          if (settled !== -1) onChange?.(settled);
        }}
        // As one element, a screen reader could not reach what is inside.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
      >
        <MeasuredContent
          onLayout={({ nativeEvent }) => {
            if (!isDynamic && index === 0)
              fitting.noteContent(nativeEvent.layout.height + HANDLE_HEIGHT);
          }}
          style={{ paddingBottom: bottom }}
        >
          {children}
        </MeasuredContent>
      </Sheet>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { pointerEvents: 'box-none' },
  background: {
    // The side borders lie outside the screen.
    left: -1,
    right: -1,
    borderWidth: 1,
    borderColor: themeColor.black60,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: themeColor.defaultBGColor,
  },
  handle: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    borderRadius: 2,
    marginVertical: 10,
    backgroundColor: themeColor.grey,
  },
});
