import type { ComponentProps, ReactNode, RefObject } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { useDialog } from '../Layers';
import { useInsets } from './context';

type Props = {
  view: RefObject<View | null>;
  name?: string;
  /** Moves the sheet above the keyboard. */
  liftStyle: ComponentProps<typeof Animated.View>['style'];
  children: ReactNode;
};

/** For a sheet whose screen takes it away; one closed by hand has already gone down. */
const LEAVING = FadeOut.duration(180);

/** The room in which a sheet stands: a dialog that holds the focus while it is open. */
export const SheetFrame = ({ view, name, liftStyle, children }: Props) => {
  const { top } = useInsets();
  const reach = useDialog(view, { takesFocus: true });
  return (
    <Animated.View
      ref={view}
      pointerEvents="box-none"
      exiting={LEAVING}
      role="dialog"
      aria-modal
      aria-label={name}
      {...reach}
      style={[StyleSheet.absoluteFill, { top }, liftStyle]}
    >
      {children}
    </Animated.View>
  );
};
