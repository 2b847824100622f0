/*
 * Draws a bulleted list whose bullets can be joined by a dashed line. UL has no view of its own:
 * it clones each item with its position, the number of items and the look of the bullets, and LI
 * decides from these whether a line leads on to the next one. An LI that is not inside a UL works
 * too, and counts as a list of one.
 */
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { Icon, type IconProps, type IconSize } from '../Icon';
import { commonStyles } from '../styles';
import { themeColor } from '../theme';

type BulletProps = {
  iconColor?: string;
  iconSize?: IconSize;
  iconType?: IconProps['type'];
  /** A dashed line leads from each bullet to the next. */
  shouldShowPath?: boolean;
};

/**
 * UL sets index and length, so a value given to an item by hand is overwritten there.
 */
export type ListItemProps = BulletProps & { children?: ReactNode; index?: number; length?: number };

export const UL = function UnorderedList({
  children,
  ...bullet
}: BulletProps & { children?: ReactNode }) {
  const { iconColor, iconSize, iconType, shouldShowPath } = bullet;
  // An item left out by a condition is no item: the path must end at the last one shown.
  const items = Children.toArray(children).filter((child): child is ReactElement<ListItemProps> =>
    isValidElement(child),
  );
  // No key is needed here, as Children.toArray has given each child one. The bullet props replace
  // those of the item even where the list leaves them undefined. Items have to be direct children
  // or in arrays: a fragment is not opened, and would count as one item.
  return items.map((item, index) =>
    cloneElement(item, {
      index,
      length: items.length,
      iconColor,
      iconSize,
      iconType,
      shouldShowPath,
    }),
  );
};

export const LI = function ListItem(props: ListItemProps) {
  // The defaults make a lone item the last of one, so it draws no path. In a list of three, index
  // 0 and 1 draw one and index 2 does not.
  const { children, index = 0, length = 1, shouldShowPath = true } = props;
  // These also apply inside a UL that names no look, because a default fills in for an undefined
  // prop.
  const { iconColor = themeColor.velmorGreen, iconSize = 'XXS', iconType = 'BULLET_POINT' } = props;
  return (
    <View style={commonStyles.row}>
      {shouldShowPath && index !== length - 1 ? (
        <View style={[listStyles.path, { left: iconSize === 'S' ? 12 : 8.5 }]}>
          <Svg width={1} height="100%">
            <Line
              x1={0.5}
              x2={0.5}
              y1={0}
              y2="100%"
              stroke={themeColor.silver}
              strokeWidth={1}
              strokeDasharray="5 3"
            />
          </Svg>
        </View>
      ) : null}
      <View style={listStyles.item}>
        <View style={listStyles.bullet}>
          <Icon type={iconType} size={iconSize} color={iconColor} />
        </View>
        <View style={commonStyles.flex}>{children}</View>
      </View>
    </View>
  );
};

/**
 * The negative margin is half the width of the path and centres it on its left value: 8.5 makes it
 * run from 8 to 9, under the middle of the bullet.
 */
const listStyles = StyleSheet.create({
  // Ends just above the next bullet, which it would cross otherwise.
  path: { position: 'absolute', top: 17, bottom: -4, width: 1, marginLeft: -0.5 },
  item: { flex: 1, flexDirection: 'row', marginBottom: 16 },
  bullet: { marginTop: 2, marginRight: 15 },
});
