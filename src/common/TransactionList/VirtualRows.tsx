/*
 * Renders entries of any type through FlashList and ties the list to the surrounding context,
 * which supplies the scroll handlers and receives a handle to scroll with.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useImperativeHandle, useRef } from 'react';
import { useTransactionListContext } from './context';

type Props<Entry> = {
  entries: readonly Entry[];
  keyOf: (entry: Entry) => string;
  /** Entries of one kind take each other's place on the screen. */
  kindOf?: (entry: Entry) => string;
  renderEntry: (info: { item: Entry }) => ReactElement;
};

/** Draws only what is near the screen. */
export const VirtualRows = <Entry,>({ entries, keyOf, kindOf, renderEntry }: Props<Entry>) => {
  const { listViewRef, onScroll, onScrollBeginDrag } = useTransactionListContext();
  const view = useRef<FlashListRef<Entry>>(null);
  // The handle is built once but reads `view.current` at each call, so it needs no dependencies
  // and does nothing while no list is mounted.
  useImperativeHandle(
    listViewRef,
    () => ({ scrollToOffset: (place) => view.current?.scrollToOffset(place) }),
    [],
  );
  return (
    <FlashList
      ref={view}
      data={entries}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderEntry}
      bounces={false}
      onScroll={onScroll}
      onScrollBeginDrag={onScrollBeginDrag}
    />
  );
};
