/*
 * Shows a bubble over the child it wraps, in an overlay above the screen. The child is rendered in
 * place with a ref. Once the tooltip is both visible and in front, an effect waits, measures the
 * child in the window and stores its rectangle, and that opens the overlay. Inside stand the
 * bubble and a second copy of the child, laid over the original's place.
 */
import {
  cloneElement,
  type ReactElement,
  type Ref,
  useCallback,
  useEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnimationProps } from '@/platform/animation';
import { device } from '@/platform/device';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { useIsInFront } from '../navigation/useIsInFront';
import { Overlay } from '../Overlay';
import { type Anchor, isSamePlace } from './place';
import { ToolTipBody } from './ToolTipBody';
import { type ToolTipPosition, type ToolTipVariant, VARIANT } from './variants';

export { POSITIONS } from './variants';

const MEASURE_DELAY = 100;

type AnchorElement = ReactElement<{ ref?: Ref<View>; onLayout?: () => void }>;

export type ToolTipProps = {
  /** The element the bubble points at. It must hand its ref on to a view, or nothing is shown. */
  children: ReactElement;
  isVisible: boolean;
  onClose?: () => void;
  title?: string;
  description?: string;
  tag?: string;
  leftAnimation?: AnimationProps['source'];
  position?: ToolTipPosition;
  variant?: ToolTipVariant;
};

/**
 * Does nothing when called: only its presence as a handler counts. Being one shared function, it
 * stays the same prop from render to render.
 */
const keepLayout = () => undefined;

/**
 * Serves both kinds of ref, functions and objects, and skips a missing one.
 */
const hand = (ref: Ref<View> | undefined, view: View | null) => {
  if (typeof ref === 'function') ref(view);
  else if (ref) ref.current = view;
};

export const ToolTip = (props: ToolTipProps) => {
  const { isVisible, onClose, title, description, tag, leftAnimation } = props;
  const { position = 'TOP', variant = 'PRIMARY' } = props;
  const children = props.children as AnchorElement;
  const isFocused = useIsInFront();
  const view = useRef<View | null>(null);
  const [anchor, setAnchor] = useState<Anchor>();
  // Kept apart from the anchor, which outlives a closing. The anchor alone would open the overlay
  // at its old place before the new measurement is in.
  const [isMeasured, setIsMeasured] = useState(false);
  const isWanted = isVisible && isFocused;

  const close = useEffectEvent(() => onClose?.());
  // Visibility belongs to the owner, so a tooltip whose screen leaves the front can only ask to be
  // closed.
  useEffect(() => {
    if (isVisible && !isFocused) close();
  }, [isVisible, isFocused]);

  const logShowing = useEffectEvent(() => {
    if (isVisible) logInfoEvent({ short_desc: 'tooltip', extraParams: { title, description } });
  });
  // Depends on visibility alone, so a title that changes while the bubble is open is not logged a
  // second time.
  useEffect(() => logShowing(), [isVisible]);

  // What stood under the last opening may have been scrolled away since.
  useEffect(() => {
    if (!isWanted) setIsMeasured(false);
  }, [isWanted]);

  // Since children is a dependency, a new child element starts the wait and the measurement again.
  // The overlay stays open meanwhile, because isMeasured is not reset here.
  useEffect(() => {
    if (!isWanted) return;
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => {
        view.current?.measureInWindow((x, y, width, height) => {
          const found = { x, y, width, height };
          // Returning the known object leaves the state unchanged. A y of 300.2 and one of 300.7
          // both floor to 300 and count as the same place.
          setAnchor((known) => (known && isSamePlace(known, found) ? known : found));
          setIsMeasured(true);
        });
      }, MEASURE_DELAY);
    });
    // The cleanup may come before the frame or after it, so both steps are cancelled. Before the
    // frame the timer is still undefined, which clearTimeout ignores.
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [children, isWanted]);

  const ownersRef = children.props.ref;
  // The clone's ref replaces the one the owner gave the child, so each view is handed on to that
  // too. A stable callback keeps React from detaching and attaching it on every render. The copy
  // in the overlay gets a null ref, or it would take the original's place here.
  const ref = useCallback(
    (next: View | null) => {
      view.current = next;
      hand(ownersRef, next);
    },
    [ownersRef],
  );
  // Android drops views that only group others, and those cannot be measured.
  const layout = device.isAndroid && isVisible ? { onLayout: keepLayout } : undefined;

  return (
    <>
      {cloneElement(children, { ref, ...layout })}
      <Overlay isOpen={isWanted && isMeasured} onPressOutsideChildren={onClose} onClose={onClose}>
        {anchor ? (
          <>
            <ToolTipBody
              {...{ title, description, tag, leftAnimation, variant, anchor }}
              pointerPosition={position}
            />
            <View
              style={[
                copyStyles.copy,
                { top: anchor.y, left: anchor.x, width: anchor.width, height: anchor.height },
              ]}
            >
              {cloneElement(children, { ref: null })}
            </View>
          </>
        ) : null}
      </Overlay>
    </>
  );
};

const copyStyles = StyleSheet.create({
  // In a browser a bare icon reaches beyond its own place, by which it would stand too far up.
  copy: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});

ToolTip.VARIANT = VARIANT;
