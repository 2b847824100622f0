/*
 * Renders a field with the label of the current value and, once pressed, an overlay with one radio
 * row for each item. The only state kept here is whether the list is open. The value belongs to
 * the parent: a pressed row reports through `onChange`, and field and mark follow only when the
 * parent passes the new `value` back. Closing the overlay or pressing outside the list changes
 * nothing.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Overlay } from '@/kit/Overlay';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Item<Value> = { label: string; value: Value };

type Props<Value> = {
  /** What is chosen here; read out, not seen. */
  name: string;
  /**
   * The values must differ from one another: they are the keys of the rows, and the chosen row is
   * found by comparing them.
   */
  items: readonly Item<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  /**
   * Keeps the field from being opened; its label still shows the value.
   */
  disabled?: boolean;
};

/**
 * Rows have this fixed height so that the place of a row can be reckoned without measuring it. The
 * menu's limit follows from it: 7.5 rows are 360, and a longer list scrolls.
 */
const ROW_HEIGHT = 48;

/** A field that opens a list to choose one value from. */
export const Chooser = <Value extends string | number>(props: Props<Value>) => {
  const { name, items, value, onChange, disabled = false } = props;
  const [isOpen, setIsOpen] = useState(false);
  const list = useRef<ScrollView>(null);
  // This is -1 when no item has the value. The `?.` below then gives no label instead of failing.
  const position = items.findIndex((item) => item.value === value);
  const label = items[position]?.label;
  const close = () => setIsOpen(false);
  // Called on layout, when the list has a size to scroll in. The chosen row comes third: day 10
  // has position 9, so the list moves to (9 - 2) * 48 = 336, with days 8 and 9 above it. Without
  // animation it stands there from the start.
  const showChosen = () =>
    list.current?.scrollTo({ y: (position - 2) * ROW_HEIGHT, animated: false });

  return (
    <>
      <Touchable
        accessibilityLabel={`${name}: ${label}`}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={styles.field}
      >
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        <Icon type={Icon.TYPE.CHEVRON_DOWN} size={Icon.SIZES.XXS} color={themeColor.white} />
      </Touchable>
      <Overlay isOpen={isOpen} onClose={close} onPressOutsideChildren={close}>
        <View style={styles.page}>
          <ScrollView ref={list} onLayout={showChosen} style={styles.menu}>
            <View role="radiogroup" aria-label={name}>
              {items.map((item) => (
                <Touchable
                  key={item.value}
                  accessibilityRole="radio"
                  accessibilityLabel={item.label}
                  aria-checked={item.value === value}
                  onPress={() => {
                    close();
                    // Also runs when the row pressed is the one already chosen, so a call does not
                    // mean that the value is a new one.
                    onChange(item.value);
                  }}
                  style={styles.row}
                >
                  <Text>{item.label}</Text>
                  {item.value === value ? (
                    <Icon type={Icon.TYPE.RADIO_BUTTON_CHECKED} color={themeColor.velmorGreen} />
                  ) : null}
                </Touchable>
              ))}
            </View>
          </ScrollView>
        </View>
      </Overlay>
    </>
  );
};

const styles = StyleSheet.create({
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 48,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black60,
  },
  label: { flex: 1 },
  page: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  menu: {
    flexGrow: 0,
    width: 240,
    maxHeight: 7.5 * ROW_HEIGHT,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: themeColor.black60,
    backgroundColor: themeColor.black80,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
  },
});
