/*
 * Lays pages side by side in one strip and slides the strip so that the active page fills the
 * sheet. The owner holds `activeStackIndex`: the back button only asks for the index before it,
 * and the new value then moves the strip, changes the sheet's title and logs the page. Opening and
 * closing are left to `BottomSheet`, which gets the CLOSE handle here. `DynamicBottomSheetStack`
 * narrows this to a visible-or-not flag and mounts the active page alone.
 */
import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useRef,
} from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useEffectEvent } from '@/platform/effectEvent';
import { setInert } from '@/platform/reach';
import { logClickEvent, trackPopUpOpen } from '@/services/analytics/events';
import { useShieldedTurns } from '../Layers';
import { BottomSheet, type BottomSheetProps, CONTENT_HEIGHT } from './BottomSheet';
import { MeasuredContent } from './ChildContainer';
import { HANDLE_VARIANT, useContentSpacing } from './context';

export type BottomSheetItemProps = {
  children?: ReactNode;
  title?: string;
  logEvent?: { shortDesc: string };
};

/** One page of a stack; its title and its event belong to the sheet around it. */
const BottomSheetItem = ({ children }: BottomSheetItemProps) => children;

export type BottomSheetStackProps = Omit<BottomSheetProps, 'title' | 'handleVariant' | 'onBack'> & {
  /**
   * Counts the valid elements among the children, from 0.
   */
  activeStackIndex: number;
  onStackIndexChange: (index: number) => void;
  showBack?: boolean;
  /**
   * Leaves the other pages empty, so they neither keep state nor add to the height.
   */
  mountOnlyOnVisible?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
};

type StripProps = {
  pages: readonly ReactNode[];
  activeIndex: number;
  onLayout?: (event: LayoutChangeEvent) => void;
};

const SLIDE_MS = 300;

/** A page beside the sheet is out of reach. */
const Page = ({ isActive, children }: { isActive: boolean; children: ReactNode }) => {
  // A page is as wide as the window, so its neighbours stand just outside it.
  const { width } = useWindowDimensions();
  const spacing = useContentSpacing();
  const view = useRef<View>(null);
  useEffect(() => setInert(view.current, !isActive), [isActive]);
  return (
    <View ref={view} aria-hidden={!isActive} style={[spacing, { width }]}>
      {children}
    </View>
  );
};

/** Begins at the active page, so that a reopened sheet does not slide there first. */
const Strip = ({ pages, activeIndex, onLayout }: StripProps) => {
  const { width } = useWindowDimensions();
  const place = useSharedValue(activeIndex);
  useShieldedTurns(activeIndex);
  useEffect(() => {
    place.value = withTiming(activeIndex, { duration: SLIDE_MS });
  }, [activeIndex, place]);
  // At a width of 400, page 2 rests at -800; on the way there `place` passes through fractions
  // such as 1.5, at -600.
  const sliding = useAnimatedStyle(
    () => ({ transform: [{ translateX: -place.value * width }] }),
    [width],
  );
  return (
    <Animated.View
      onLayout={onLayout}
      style={[stackStyles.strip, { width: width * pages.length }, sliding]}
    >
      {pages.map((page, index) => (
        <Page key={index} isActive={index === activeIndex}>
          {page}
        </Page>
      ))}
    </Animated.View>
  );
};

const BaseBottomSheetStack = (props: BottomSheetStackProps) => {
  const {
    children,
    activeStackIndex,
    onStackIndexChange,
    showBack = true,
    portalName = 'bottomSheetStack',
    mountOnlyOnVisible = false,
    onLayout,
    ...sheetProps
  } = props;
  // `toArray` drops null and booleans, and the filter drops bare text, so a page left out by a
  // condition takes no index and those after it move up.
  const items = Children.toArray(children).filter((child) =>
    isValidElement(child),
  ) as ReactElement<BottomSheetItemProps>[];
  // An index without a page gives no title and no event.
  const active = items[activeStackIndex]?.props;
  const pageEvent = active?.logEvent?.shortDesc;

  const logPage = useEffectEvent(() => {
    if (pageEvent) trackPopUpOpen({ short_desc: pageEvent });
  });
  useEffect(() => logPage(), [activeStackIndex]);

  const back = () => {
    // Named after the sheet's event, or after the portal if it has none.
    const shortDesc = sheetProps.logEvent?.shortDesc ?? portalName;
    logClickEvent({ short_desc: `${shortDesc}_back`, text: '', type: CLICK_EVENT_TYPE.BACK });
    onStackIndexChange(activeStackIndex - 1);
  };

  // An empty place keeps the count, so the strip's width and offsets stay true: with three pages
  // and index 1 this is `[null, item, null]`.
  const pages = items.map((item, index) =>
    mountOnlyOnVisible && index !== activeStackIndex ? null : item,
  );
  const strip = <Strip pages={pages} activeIndex={activeStackIndex} onLayout={onLayout} />;
  // Must agree with the same test in `BottomSheet`: a content-sized sheet needs `MeasuredContent`
  // to learn its height.
  const isContentSized = sheetProps.snapPoints?.includes(CONTENT_HEIGHT) ?? true;
  return (
    <BottomSheet
      {...sheetProps}
      portalName={portalName}
      handleVariant={HANDLE_VARIANT.CLOSE}
      title={active?.title}
      onBack={showBack && activeStackIndex !== 0 ? back : undefined}
    >
      {isContentSized ? <MeasuredContent>{strip}</MeasuredContent> : strip}
    </BottomSheet>
  );
};

export const BottomSheetStack = Object.assign(BaseBottomSheetStack, { Item: BottomSheetItem });

export type DynamicBottomSheetStackProps = Pick<
  BottomSheetStackProps,
  | 'children'
  | 'activeStackIndex'
  | 'onStackIndexChange'
  | 'onClose'
  | 'portalName'
  | 'disableKeyboardHandling'
> & {
  isVisible: boolean;
  /**
   * Gets true when the sheet rests at 0, its only snap point, and false when it closed.
   */
  onChange?: (isOpen: boolean) => void;
};

const AS_HIGH_AS_PAGE = [CONTENT_HEIGHT];

/** A stack as tall as the page on show. */
export const DynamicBottomSheetStack = (props: DynamicBottomSheetStackProps) => {
  const { isVisible, onChange, portalName = 'bottomSheet', ...others } = props;
  return (
    <BottomSheetStack
      {...others}
      portalName={portalName}
      index={isVisible ? 0 : -1}
      snapPoints={AS_HIGH_AS_PAGE}
      mountOnlyOnVisible
      onChange={(index) => onChange?.(index === 0)}
    />
  );
};

const stackStyles = StyleSheet.create({
  strip: { flexDirection: 'row', flexGrow: 1, flexShrink: 1 },
});
