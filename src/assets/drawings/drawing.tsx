import { type ComponentType, createElement, type ReactElement, useId } from 'react';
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
  /** "none" stretches the drawing to both measures. */
  preserveAspectRatio?: 'none';
}

export type Drawing = ComponentType<DrawingProps>;

/**
 * In a browser all drawings of the page share their names, and a gradient that stands first on a
 * hidden screen paints nothing: every copy names its own.
 */
const withOwner = (value: unknown, owner: string) =>
  typeof value === 'string' && value.startsWith('url(#') ? value.replace(')', `${owner})`) : value;

function paint(nodes: readonly DrawingNode[], ink: ColorValue, owner: string): ReactElement[] {
  return nodes.map(([element, attributes, children], index) => {
    const inked: Record<string, unknown> = { ...attributes, key: index };
    if (attributes.id) inked.id = `${attributes.id}${owner}`;
    if (attributes.fill) inked.fill = withOwner(attributes.fill, owner);
    if (attributes.stroke) inked.stroke = withOwner(attributes.stroke, owner);
    if (attributes.fill === 'currentColor') inked.fill = ink;
    if (attributes.stroke === 'currentColor') inked.stroke = ink;
    return createElement(
      ELEMENTS[element] as ComponentType<Record<string, unknown>>,
      inked,
      // A group may name a colour for what is in it.
      children && paint(children, attributes.color ? String(attributes.color) : ink, owner),
    );
  });
}

interface Artwork {
  width: number;
  height: number;
  canvas: string;
  color: string;
  nodes: readonly DrawingNode[];
}

function VectorPicture(props: DrawingProps & { artwork: Artwork }) {
  const { artwork, width = artwork.width, height = artwork.height, style, fill, color } = props;
  const owner = useId().replace(/\W/g, '');
  const { color: styleColor, ...layout } = StyleSheet.flatten(style) ?? {};
  return (
    <Svg
      width={width}
      height={height}
      viewBox={artwork.canvas}
      preserveAspectRatio={props.preserveAspectRatio}
      fill="none"
      style={layout}
    >
      {paint(artwork.nodes, color ?? styleColor ?? fill ?? artwork.color, owner)}
    </Svg>
  );
}

/** Makes a component of a drawing's own size and colour, both of which its props replace. */
export function drawing(
  width: number,
  height: number,
  canvas: string,
  color: string,
  nodes: readonly DrawingNode[],
): Drawing {
  const artwork = { width, height, canvas, color, nodes };
  return (props) => createElement(VectorPicture, { ...props, artwork });
}
