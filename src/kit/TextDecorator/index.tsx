/*
 * Shows a string in which markers in double braces carry their own look. The string is cut into
 * plain runs and markers by turns, the name in each marker picks a decorator, and the elements it
 * returns are nested in one outer text. What a marker leaves open, such as its weight, comes from
 * the props of the whole.
 */
import { memo } from 'react';
import { type FontWeight, TEXT_TYPES, type TextType } from '@/constants/typography';
import { sameProps } from '../sameProps';
import { Text } from '../Text';
import { type Decorator, defaultDecorators, noFormatter } from './decorators';
import { getSplittedValuesForDecoratedText, getType, type TextVariables } from './markup';

export { type Decorator, defaultDecorators, type PieceDescription } from './decorators';
export {
  DecoratorTypes,
  DecoratorTypesPlaceHolder,
  getSplittedValuesForDecoratedText,
  getType,
  type TextVariables,
} from './markup';

export type TextDecoratorProps = {
  /** For example "A link was sent to {{email|SemiBold|color|velmorGreen}}". */
  value?: string;
  /**
   * Keyed by the first field of a marker. Without a value for it, the field itself is shown.
   */
  variables?: TextVariables;
  type?: TextType;
  fontWeight?: FontWeight;
  center?: boolean;
  color?: string;
  /**
   * Entries replace defaults of the same name; one called NoFormat restyles the plain runs, but
   * not the markers with an unknown name.
   */
  customDecorators?: Readonly<Record<string, Decorator>>;
};

const DecoratedText = (props: TextDecoratorProps) => {
  const { value = '', type = 'BASE', fontWeight = 'Regular', variables, center, color } = props;
  const decorators: Record<string, Decorator> = { ...defaultDecorators, ...props.customDecorators };
  return (
    <Text type={type} fontWeight={fontWeight} center={center} color={color}>
      {getSplittedValuesForDecoratedText(value).map((rawString, index) => {
        const decoratorType = getType(rawString);
        // Asks for own keys only, or a marker naming "constructor" would find an inherited
        // function and call it as its decorator.
        const isKnown = decoratorType !== undefined && Object.hasOwn(decorators, decoratorType);
        const decorate = isKnown ? decorators[decoratorType] : noFormatter;
        const look = { center, fontWeight, textType: type, color };
        return decorate({ ...look, rawString, variables, decoratorType, index });
      })}
    </Text>
  );
};

export const TextDecorator = Object.assign(memo(DecoratedText, sameProps('variables')), {
  TYPE: TEXT_TYPES,
});
