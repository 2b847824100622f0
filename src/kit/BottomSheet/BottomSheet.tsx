/*
 * Opens and closes one sheet as its owner sets `index`, where -1 draws nothing. `LateDialog` shows
 * as long as the kit is not there; after that the sheet is drawn through a portal, in a frame that
 * lifts with the keyboard, and a context hands `close`, the title and the keyboard flag to handle
 * and content. A close runs through the kit and back: `close` commands it, `onClosed` hears of it
 * and tells the owner, who then sets `index` to -1. The two flags about the rise outlive an
 * opening, so the next one resets them.
 */
import type Kit from '@gorhom/bottom-sheet';
import { type ReactNode, useCallback, useEffect, useMemo, useRef } from 'react';
import { Keyboard } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { isIOS } from '@/platform/device';
import { useEffectEvent } from '@/platform/effectEvent';
import { onHardwareBack } from '@/platform/hardwareBack';
import { sheetKit } from '@/platform/sheetKit';
import { logClickEvent, logInfoEvent, trackDrawerOpen } from '@/services/analytics/events';
import { useStable } from '../hooks/useStable';
import { LateDialog, useLateCode } from '../LateCode';
import { BottomSheetBackDrop } from './BottomSheetBackDrop';
import { BottomSheetBackground } from './BottomSheetBackground';
import { BottomSheetHandle } from './BottomSheetHandle';
import {
  BottomSheetContext,
  type BottomSheetContextValue,
  HANDLE_VARIANT,
  type HandleVariant,
} from './context';
import { MovingSheet } from './MovingSheet';
import { SheetFrame } from './SheetFrame';
import { SheetPortal } from './SheetPortal';
import { useKeyboard } from './useKeyboard';

/** A snap point: as high as the content, which then stands in a `ChildContainer`. */
export const CONTENT_HEIGHT = 'CONTENT_HEIGHT';

export type SheetLogEvent = { shortDesc: string; screen?: string; [field: string]: unknown };

export type BottomSheetProps = {
  children?: ReactNode;
  /** The snap point at which the sheet rests; -1 is closed. */
  index?: number;
  /**
   * Numbers, percentages such as '50%', or `CONTENT_HEIGHT`. Without any, the sheet is as high as
   * its content.
   */
  snapPoints?: (number | string)[];
  /**
   * Hears the index at which the sheet came to rest, and -1 once when it closed.
   */
  onChange?: (index: number) => void;
  handleVariant?: HandleVariant;
  title?: string;
  /** What screen readers call a sheet without a title; by default the first text it holds. */
  accessibilityLabel?: string;
  /**
   * Takes the place of closing for the hardware back button.
   */
  onBack?: () => void;
  onClose?: () => void;
  portalName?: string;
  /**
   * Has effect on iOS only; elsewhere the sheet is dragged by its handle.
   */
  enableContentPanningGesture?: boolean;
  disableKeyboardHandling?: boolean;
  logEvent?: SheetLogEvent;
};

/**
 * Fields besides `shortDesc` and `screen` travel as extra parameters: `{ shortDesc: 'filter', tab:
 * 2 }` with `_bottom_sheet_open` gives `short_desc` 'filter_bottom_sheet_open' and `extraParams`
 * `{ tab: 2 }`.
 */
const eventOf = ({ shortDesc, screen, ...extraParams }: SheetLogEvent, ending: string) => ({
  short_desc: `${shortDesc}${ending}`,
  screen,
  extraParams,
});

const BaseBottomSheet = (props: BottomSheetProps) => {
  const { index = -1, portalName = 'bottomSheet', snapPoints, title, onBack, logEvent } = props;
  const { handleVariant = HANDLE_VARIANT.DEFAULT, enableContentPanningGesture = true } = props;
  const isOpen = index !== -1;
  // Still holds the open index after the owner has gone to -1, for a close that is told of later.
  const lastOpenIndex = useRef(index);
  if (isOpen) lastOpenIndex.current = index;
  const sheet = useRef<Kit>(null);
  const { isThere: hasKit, ...lateness } = useLateCode(sheetKit, isOpen);
  const keyboard = useKeyboard({ isActive: isOpen && !props.disableKeyboardHandling });
  const { isKeyboardHandled } = keyboard;
  const hasRisen = useRef(false);
  const closesOnceRisen = useRef(false);

  const close = useCallback(() => {
    logClickEvent({ short_desc: `${portalName}_close`, text: '', type: CLICK_EVENT_TYPE.IMAGE });
    Keyboard.dismiss();
    // A sheet that has not begun to rise yet does not hear of it.
    closesOnceRisen.current = !hasRisen.current;
    sheet.current?.close();
  }, [portalName]);

  // Reads the newest `onBack` at each press, so the listener need not be set again when it
  // changes.
  const goBack = useEffectEvent(() => (onBack ?? close)());
  useEffect(() => {
    if (!isOpen) return;
    hasRisen.current = false;
    closesOnceRisen.current = false;
    return onHardwareBack(() => {
      goBack();
      return true;
    });
  }, [isOpen]);

  const logOpening = useEffectEvent(() => {
    if (index === 0 && logEvent) trackDrawerOpen(eventOf(logEvent, '_bottom_sheet_open'));
  });
  useEffect(() => logOpening(), [index]);

  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      // Falls before the close, so that `onClosed` already finds it false if the kit reports at
      // once.
      isMounted.current = false;
      sheet.current?.close();
    };
  }, []);

  const value = useMemo<BottomSheetContextValue>(
    () => ({ handleVariant, title, close, onBack, isKeyboardHandled }),
    [handleVariant, title, close, onBack, isKeyboardHandled],
  );

  const isContentSized = snapPoints?.includes(CONTENT_HEIGHT) ?? true;
  // Joined to one string so that an equal list, written anew on each render, keeps the same array
  // for the kit: `['CONTENT_HEIGHT', 300, '50%']` becomes '300,50%' and then `[300, '50%']`.
  const heights = snapPoints?.filter((height) => height !== CONTENT_HEIGHT).join() ?? '';
  const fixedHeights = useMemo(
    () =>
      heights === ''
        ? undefined
        : heights.split(',').map((height) => (height.endsWith('%') ? height : Number(height))),
    [heights],
  );

  // The kit tells of a close twice, as a change to -1 and as a close; the owner hears of it once.
  const { onSettled, onClosed } = useStable({
    onSettled: (settled: number) => {
      if (settled === -1) return;
      hasRisen.current = true;
      // A close asked for during the rise is repeated now, and the owner is not told that the
      // sheet opened.
      if (closesOnceRisen.current) sheet.current?.close();
      else props.onChange?.(settled);
    },
    onClosed: () => {
      // Taken away by its owner, who must not take that for a person's "no".
      if (!isMounted.current) return;
      if (lastOpenIndex.current === 0 && logEvent) {
        logInfoEvent(eventOf(logEvent, '_bottom_sheet_close'));
      }
      // An owner who has already set -1 knows; only `onClose` is still called.
      if (isOpen) props.onChange?.(-1);
      props.onClose?.();
    },
  });

  // Stands after the hooks, which must run in the same order whether the sheet is open or not.
  if (!isOpen) return null;
  if (!hasKit) return <LateDialog {...lateness} onClose={onClosed} />;

  return (
    <SheetPortal name={portalName}>
      <BottomSheetContext.Provider value={value}>
        <SheetFrame
          view={keyboard.bottomContainer}
          name={title || props.accessibilityLabel}
          liftStyle={keyboard.liftStyle}
        >
          <MovingSheet
            ref={sheet}
            index={index}
            snapPoints={fixedHeights}
            enableDynamicSizing={isContentSized}
            animateOnMount
            enableContentPanningGesture={isIOS && enableContentPanningGesture}
            enableHandlePanningGesture
            enablePanDownToClose
            backdropComponent={BottomSheetBackDrop}
            backgroundComponent={BottomSheetBackground}
            handleComponent={BottomSheetHandle}
            onChange={onSettled}
            onClose={onClosed}
            // As one element, a screen reader could not reach what is inside.
            accessible={false}
            accessibilityRole={null}
            accessibilityLabel={null}
          >
            {props.children}
          </MovingSheet>
        </SheetFrame>
      </BottomSheetContext.Provider>
    </SheetPortal>
  );
};

export const BottomSheet = Object.assign(BaseBottomSheet, { HANDLE_VARIANT });
