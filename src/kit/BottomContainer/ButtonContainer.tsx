import { Children, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SIZES, type Size } from '../styles/commonStyles';

const DIRECTION = { ROW: 'ROW', COLUMN: 'COLUMN' } as const;
const JUSTIFY = { BETWEEN: 'BETWEEN', START: 'START', END: 'END' } as const;

const GAPS: Record<Size, number> = { S: 8, M: 16, L: 24 };

const PACKING = {
  BETWEEN: { justifyContent: 'space-between' },
  START: { justifyContent: 'flex-start' },
  END: { justifyContent: 'flex-end' },
} as const;

export type ButtonContainerProps = {
  children?: ReactNode;
  direction?: keyof typeof DIRECTION;
  space?: Size;
  justify?: keyof typeof JUSTIFY;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewStyle['pointerEvents'];
};

const BaseButtonContainer = (props: ButtonContainerProps) => {
  const { children, direction = 'COLUMN', space = 'M', justify = 'START' } = props;
  const isRow = direction === 'ROW';
  const gap = isRow ? { marginRight: GAPS[space] } : { marginBottom: GAPS[space] };
  const last = Children.count(children) - 1;
  return (
    <View
      style={[
        { flexDirection: isRow ? 'row' : 'column' },
        props.style,
        PACKING[justify],
        props.pointerEvents && { pointerEvents: props.pointerEvents },
      ]}
    >
      {Children.map(children, (child, index) => (
        // In a row a long title gives way instead of pushing its neighbour off the screen.
        <View style={[isRow && { flexShrink: 1 }, index < last && gap]}>{child}</View>
      ))}
    </View>
  );
};

/** Items in a column or a row with the same gap after each but the last. */
export const ButtonContainer = Object.assign(BaseButtonContainer, { DIRECTION, SIZES, JUSTIFY });
