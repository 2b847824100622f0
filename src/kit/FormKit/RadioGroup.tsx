/*
 * Offers a choice of one among several ListCards. RadioGroup puts the chosen value, the change
 * handler and the size into a context, and a Radio at any depth below compares its own value with
 * the chosen one and reports itself when pressed. No choice is stored here: the mark moves when
 * the owner passes a new value.
 */
import { createContext, memo, type ReactNode, useContext, useMemo } from 'react';
import { View } from 'react-native';
import { sameProps } from '../sameProps';
import type { Size } from '../styles/commonStyles';
import { themeColor } from '../theme';
import type { RightIconDescription } from './icons';
import { Label } from './Label';
import { ListCard } from './ListCard';

type Choice = {
  value?: unknown;
  // Written as a method, so that a group of texts may take a function of a text.
  onChange?(value: unknown): void;
  size?: Size;
};

export type RadioGroupProps = Choice & { label?: string; info?: string; children?: ReactNode };

const ChoiceContext = createContext<Choice | undefined>(undefined);

const BaseRadio = (props: {
  value: unknown;
  title: string;
  description?: string;
  rightIcon?: RightIconDescription;
}) => {
  const { value, title, description, rightIcon } = props;
  const group = useContext(ChoiceContext);
  // The comparison is strict, so 1 and "1" differ and objects match by identity. The test for a
  // group keeps a Radio with the value undefined from looking checked when it stands outside one.
  const isChecked = group !== undefined && group.value === value;
  // The empty rightIcon stops ListCard from adding its chevron to a pressable card. Outside a
  // group onPress is undefined, and the card becomes a plain View.
  return (
    <ListCard
      role="radio"
      isChecked={isChecked}
      size={group?.size}
      title={title}
      description={description}
      leftIcon={
        isChecked
          ? { type: 'RADIO_BUTTON_CHECKED', color: themeColor.velmorGreen }
          : { type: 'RADIO_BUTTON', color: themeColor.grey }
      }
      rightIcon={rightIcon?.type ? { ...rightIcon, size: 'S' } : {}}
      onPress={group && (() => group.onChange?.(value))}
    />
  );
};

export const Radio = memo(BaseRadio, sameProps('rightIcon'));

export const RadioGroup = (props: RadioGroupProps) => {
  const { value, onChange, label, info, size = 'M', children } = props;
  // A new context object would render all Radios below again, in spite of their memo, so it is
  // rebuilt only when one of its parts changes. An owner that passes a fresh onChange each time
  // loses this.
  const choice = useMemo(() => ({ value, onChange, size }), [value, onChange, size]);
  return (
    <ChoiceContext.Provider value={choice}>
      <Label label={label} info={info} size={size} />
      <View accessibilityRole="radiogroup" accessibilityLabel={label}>
        {children}
      </View>
    </ChoiceContext.Provider>
  );
};

RadioGroup.Radio = Radio;
