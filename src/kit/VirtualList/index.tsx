import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';

type CellProps = ViewProps & { index: number; ref?: Ref<View> };

/** A row may be measured when the list has just become shorter, and the list fails at its size. */
const createCell =
  (countRows: () => number) =>
  ({ index, onLayout, ...others }: CellProps) => (
    <View
      {...others}
      onLayout={(event) => {
        if (index < countRows()) onLayout?.(event);
      }}
    />
  );

type Props<Item> = Omit<FlashListProps<Item>, 'CellRendererComponent'> & {
  ref?: Ref<FlashListRef<Item>>;
};

/** Draws only what is near the screen. */
export const VirtualList = <Item,>(props: Props<Item>) => {
  const count = useRef(0);
  count.current = props.data?.length ?? 0;
  const [Cell] = useState(() => createCell(() => count.current));
  return <FlashList {...props} CellRendererComponent={Cell} />;
};
