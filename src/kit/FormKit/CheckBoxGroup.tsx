/*
 * Offers boxes of which any number can be ticked. The group keeps no state: it derives each box's
 * tick from the owner's list, and a press travels from the box through `change` to the owner as a
 * whole new list.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  memo,
  type ReactElement,
  type ReactNode,
} from 'react';
import { useStable } from '../hooks/useStable';
import { sameProps } from '../sameProps';
import type { Size } from '../styles/commonStyles';
import { themeColor } from '../theme';
import type { RightIconDescription } from './icons';
import { ListCard } from './ListCard';

export type CheckBoxProps = {
  value: unknown;
  title: string;
  description?: string;
  rightIcon?: RightIconDescription;
  size?: Size;
  isChecked?: boolean;
  /**
   * The box passes its value along, so one function can serve the whole group.
   */
  onChange?: (isChecked: boolean, box: { value: unknown }) => void;
};

const BaseCheckBox = (props: CheckBoxProps) => {
  const { value, title, description, rightIcon, size = 'M', isChecked = false, onChange } = props;
  return (
    <ListCard
      role="checkbox"
      isChecked={isChecked}
      size={size}
      title={title}
      description={description}
      leftIcon={
        isChecked
          ? { type: 'CHECK_BOX_CHECKED', color: themeColor.velmorGreen, size: 'S' }
          : { type: 'CHECK_BOX', color: themeColor.grey, size: 'S' }
      }
      rightIcon={rightIcon?.type ? { ...rightIcon, size: 'S' } : {}}
      onPress={() => onChange?.(!isChecked, { value })}
    />
  );
};

export const CheckBox = memo(BaseCheckBox, sameProps('rightIcon', 'value'));

export type CheckBoxGroupProps = {
  value?: readonly unknown[] | null;
  // Written as a method, so that a group of texts may take a function of texts.
  onChange?(values: unknown[]): void;
  children?: ReactNode;
};

export const CheckBoxGroup = (props: CheckBoxGroupProps) => {
  const ticked = props.value ?? [];
  // The owner's list is copied, not altered. Ticking "c" in ["a", "b"] gives ["a", "b", "c"], in
  // the order of ticking, and unticking "a" gives ["b"].
  const { change } = useStable({
    change: (isChecked: boolean, { value }: { value: unknown }) =>
      props.onChange?.(isChecked ? [...ticked, value] : ticked.filter((other) => other !== value)),
  });
  // Only direct children are wired up, and their own `isChecked` and `onChange` are replaced.
  // Objects as values match by identity, so list and box must share the same one.
  return Children.map(props.children, (child) =>
    isValidElement(child)
      ? cloneElement(child as ReactElement<CheckBoxProps>, {
          isChecked: ticked.includes((child as ReactElement<CheckBoxProps>).props.value),
          onChange: change,
        })
      : child,
  );
};

CheckBoxGroup.CheckBox = CheckBox;
