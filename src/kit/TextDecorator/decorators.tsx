/*
 * Turns the pieces of a decorated string into elements, with one function for each kind of look. A
 * decorator gets the raw piece, cuts it into fields, and lets shownText and colorOf resolve the
 * text and the colours. The table at the end maps a decorator's name to its function, and the
 * weights share one with "color".
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { FONT_WEIGHT, type FontWeight, type TextType } from '@/constants/typography';
import { GradientText } from '../GradientText';
import { Text } from '../Text';
import { themeColor } from '../theme';
import {
  colorOf,
  type DecoratorType,
  DecoratorTypesPlaceHolder,
  fieldsOf,
  shownText,
  type TextVariables,
} from './markup';

export type PieceDescription = {
  center?: boolean;
  /**
   * The weight of the surrounding text, for pieces that name none themselves.
   */
  fontWeight: FontWeight;
  textType: TextType;
  color?: string;
  /** The piece as it is written, braces included. */
  rawString: string;
  /**
   * Values for the first field of a marker; plain runs are shown without looking at them.
   */
  variables?: TextVariables;
  decoratorType?: string;
  /** Its place among the pieces, which is also its key. */
  index: number;
};

/**
 * Called as a plain function, not rendered as a component. It therefore has to set the key itself,
 * and must not use hooks, whose number would change with the pieces.
 */
export type Decorator = (piece: PieceDescription) => ReactElement;

/**
 * The wider type lets a field that is absent be asked about as well.
 */
const isFontWeight = (name?: string): name is FontWeight =>
  Object.values<string | undefined>(FONT_WEIGHT).includes(name);

/**
 * Shows the piece exactly as written. It serves plain runs and also markers whose decorator is
 * unknown, so "{{a|Regular}}" keeps its braces.
 */
export const noFormatter: Decorator = ({ index, textType, rawString, ...look }) => (
  <Text
    key={index}
    type={textType}
    fontWeight={look.fontWeight}
    color={look.color}
    center={look.center}
  >
    {rawString}
  </Text>
);

const fontWeightWithColorFormatter: Decorator = (piece) => {
  // The colour's place depends on the second field: "{{a|Bold|color|silver}}" has it fourth,
  // "{{a|color|silver}}" third. In the latter the weight stays that of the surrounding text.
  const [text, name, option, value] = fieldsOf(piece.rawString);
  let weight: FontWeight | undefined;
  let color: string | undefined;
  if (isFontWeight(name)) {
    weight = name;
    color = option === DecoratorTypesPlaceHolder.color ? value : undefined;
  } else if (name === DecoratorTypesPlaceHolder.color) color = option;
  return (
    <Text
      key={piece.index}
      type={piece.textType}
      fontWeight={weight ?? piece.fontWeight}
      color={color ? colorOf(color) : piece.color}
      center={piece.center}
    >
      {shownText(text, piece.variables)}
    </Text>
  );
};

/**
 * Own colours need both the word "color" and a value: "silver;#123456" gives two, the first looked
 * up in the theme. Otherwise the theme's pair is used.
 */
const gradientWithColorFormatter: Decorator = (piece) => {
  const [text, , option, value] = fieldsOf(piece.rawString);
  const hasColors = option === DecoratorTypesPlaceHolder.color && value;
  return (
    <View key={piece.index} style={{ marginVertical: -1.5 }}>
      <GradientText
        type={piece.textType}
        center={piece.center}
        gradientColors={
          hasColors
            ? value.split(';').map(colorOf)
            : [themeColor.velmorGreen, themeColor.velmorYellow]
        }
      >
        <Text type={piece.textType} fontWeight="SemiBold" center>
          {shownText(text, piece.variables)}
        </Text>
      </GradientText>
    </View>
  );
};

/**
 * The type asks for an entry for each name in DecoratorTypes, so a new name does not compile until
 * it has one here.
 */
export const defaultDecorators: Readonly<Record<DecoratorType, Decorator>> = {
  NoFormat: noFormatter,
  Bold: fontWeightWithColorFormatter,
  ExtraBold: fontWeightWithColorFormatter,
  SemiBold: fontWeightWithColorFormatter,
  Medium: fontWeightWithColorFormatter,
  color: fontWeightWithColorFormatter,
  gradient: gradientWithColorFormatter,
};
