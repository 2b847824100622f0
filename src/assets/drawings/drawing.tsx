import { type ComponentType, createElement, type ReactElement } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
} from 'react-native-svg';

const ELEMENTS = {
  circle: Circle,
  defs: Defs,
  ellipse: Ellipse,
  g: G,
  linearGradient: LinearGradient,
  path: Path,
  radialGradient: RadialGradient,
  rect: Rect,
  stop: Stop,
};

export type DrawingNode = readonly [
  element: keyof typeof ELEMENTS,
  attributes: Readonly<Record<string, string | number>>,
  children?: readonly DrawingNode[],
];

export interface DrawingProps {
  width?: number | string;
  height?: number | string;
  /** May carry the colour that the drawing paints with. */
  style?: StyleProp<ViewStyle & { color?: ColorValue }>;
  fill?: ColorValue;
  color?: ColorValue;
}

export type Drawing = ComponentType<DrawingProps>;

function paint(nodes: readonly DrawingNode[], ink: ColorValue): ReactElement[] {
  return nodes.map(([element, attributes, children], index) => {
    const inked: Record<string, unknown> = { ...attributes, key: index };
    if (attributes.fill === 'currentColor') inked.fill = ink;
    if (attributes.stroke === 'currentColor') inked.stroke = ink;
    return createElement(
      ELEMENTS[element] as ComponentType<Record<string, unknown>>,
      inked,
      children && paint(children, ink),
    );
  });
}

/** Makes a component of a drawing's own size and colour, both of which its props replace. */
export function drawing(
  ownWidth: number,
  ownHeight: number,
  canvas: string,
  ownColor: string,
  nodes: readonly DrawingNode[],
): Drawing {
  return function DrawingComponent({ width, height, style, fill, color }: DrawingProps) {
    const { color: styleColor, ...layout } = StyleSheet.flatten(style) ?? {};
    return (
      <Svg
        width={width ?? ownWidth}
        height={height ?? ownHeight}
        viewBox={canvas}
        fill="none"
        style={layout}
      >
        {paint(nodes, color ?? styleColor ?? fill ?? ownColor)}
      </Svg>
    );
  };
}
