/*
 * Turns a visible-or-not flag into the index of a `BottomSheet` with one snap point: true is 0,
 * false is -1, and on the way back 0 is told as true and -1 as false.
 */
import { BottomSheet, type BottomSheetProps, CONTENT_HEIGHT } from './BottomSheet';
import { ChildContainer } from './ChildContainer';

const AS_HIGH_AS_CONTENT = [CONTENT_HEIGHT];

export type DynamicBottomSheetProps = Pick<
  BottomSheetProps,
  | 'children'
  | 'title'
  | 'accessibilityLabel'
  | 'onClose'
  | 'portalName'
  | 'disableKeyboardHandling'
  | 'enableContentPanningGesture'
  | 'logEvent'
> & {
  /**
   * Stays the owner's: after a close by hand, `onChange` brings false and the owner sets it.
   */
  isVisible: boolean;
  onChange?: (isOpen: boolean) => void;
};

/** The everyday sheet: as tall as its content, and never taller than the screen allows. */
export const DynamicBottomSheet = (props: DynamicBottomSheetProps) => {
  const { isVisible, onChange, children, ...others } = props;
  return (
    <BottomSheet
      {...others}
      index={isVisible ? 0 : -1}
      snapPoints={AS_HIGH_AS_CONTENT}
      onChange={(index) => onChange?.(index === 0)}
    >
      <ChildContainer>{children}</ChildContainer>
    </BottomSheet>
  );
};
