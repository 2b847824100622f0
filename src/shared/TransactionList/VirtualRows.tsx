import type { FlashListRef } from '@shopify/flash-list';
import {
  type ReactElement,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useNoClickAfterDrag } from '@/kit/CardStack/useNoClickAfterDrag';
import { Paused } from '@/kit/Paused';
import { VirtualList } from '@/kit/VirtualList';
import { useTransactionListContext } from './context';
import { SwipeContext } from './swipeContext';

type Props<Entry> = {
  entries: readonly Entry[];
  keyOf: (entry: Entry) => string;
  /** Entries of one kind take each other's place on the screen. */
  kindOf?: (entry: Entry) => string;
  header?: ReactElement;
  renderEntry: (info: { item: Entry }) => ReactElement;
};

/** A fast scroll runs ahead of the rows by a frame or two. */
const DRAW_DISTANCE = 1000;

const heightOf = (view: (View & { offsetHeight?: number }) | null) => view?.offsetHeight;

const STAYS_PUT = { disabled: true };

/** Draws only what is near the screen. */
export const VirtualRows = <Entry,>({
  entries,
  keyOf,
  kindOf,
  header,
  renderEntry,
}: Props<Entry>) => {
  const { listViewRef, onScroll, onScrollBeginDrag, rowMotion } = useTransactionListContext();
  const view = useRef<FlashListRef<Entry>>(null);
  useImperativeHandle(
    listViewRef,
    () => ({ scrollToOffset: (place) => view.current?.scrollToOffset(place) }),
    [],
  );
  const area = useRef<View>(null);
  const noteDrag = useNoClickAfterDrag(area);
  // Under another screen a browser measures every row as nothing: all of them would seem to be near.
  const [isHidden, setIsHidden] = useState(false);
  const noteSize = ({ nativeEvent }: LayoutChangeEvent) =>
    setIsHidden(nativeEvent.layout.height === 0);
  // A browser does not report a size that is nothing from the start.
  useLayoutEffect(() => {
    if (heightOf(area.current) === 0) setIsHidden(true);
  }, []);
  const openRow = useRef<() => void>(undefined);
  const { addRow, setList } = rowMotion;
  const swipes = useMemo(() => ({ openRow, noteDrag, addRow }), [noteDrag, addRow]);
  useEffect(() => {
    setList(view.current);
    return () => setList(null);
  }, [setList]);
  return (
    <SwipeContext.Provider value={swipes}>
      <View ref={area} onLayout={noteSize} style={rowsStyles.area}>
        <Paused isPaused={isHidden}>
          <VirtualList
            ref={view}
            data={entries}
            keyExtractor={keyOf}
            getItemType={kindOf}
            renderItem={renderEntry}
            ListHeaderComponent={header}
            drawDistance={DRAW_DISTANCE}
            // Otherwise a first row that an undo brings back would stay above the edge.
            maintainVisibleContentPosition={STAYS_PUT}
            bounces={false}
            onScroll={(event) => {
              openRow.current?.();
              onScroll?.(event);
            }}
            onScrollBeginDrag={onScrollBeginDrag}
          />
        </Paused>
      </View>
    </SwipeContext.Provider>
  );
};

const rowsStyles = StyleSheet.create({ area: { flex: 1 } });
