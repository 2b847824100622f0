/*
 * Draws the top of a sheet in one of three forms, chosen by `handleVariant` from the sheet's
 * context, and takes its title and its actions from there as well. Each action goes back to the
 * sheet: `close` starts its closing, `onBack` is the owner's. The two forms with buttons share one
 * kind of row, in which the title fills the space beside them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../Buttons';
import { Icon, type IconType } from '../Icon';
import { Text } from '../Text';
import { tappableArea, themeColor, themefonts } from '../theme';
import { BottomSheetContext } from './context';

const { offBlack, white } = themeColor;
/**
 * The two digits after `white` are hex alpha, 60 of ff or about 38 %, so `white` must be written
 * as six hex digits.
 */
const FADING_LINE = [offBlack, `${white}60`, offBlack] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const Divider = () => (
  <LinearGradient colors={FADING_LINE} start={LEFT} end={RIGHT} style={handleStyles.divider} />
);

const IconButton = (props: { type: IconType; label: string; onPress?: () => void }) => (
  <Touchable
    accessibilityLabel={props.label}
    hitSlop={tappableArea.imgIcon}
    onPress={props.onPress}
  >
    <Icon type={props.type} color={white} />
  </Touchable>
);

/**
 * A side without a button gets a margin of 24 in its place, which keeps the title near the middle.
 * Without a title the empty text still fills the row and holds the right button at its edge.
 */
const RowTitle = (props: { title?: string; hasLeft: boolean; hasRight: boolean }) => (
  <Text
    fontWeight="SemiBold"
    center
    style={[
      handleStyles.rowTitle,
      { marginLeft: props.hasLeft ? 0 : 24, marginRight: props.hasRight ? 0 : 24 },
    ]}
  >
    {props.title}
  </Text>
);

export const BottomSheetHandle = () => {
  const { handleVariant, title, close, onBack } = useContext(BottomSheetContext);
  switch (handleVariant) {
    // Has no button; the dividing line appears only with a title.
    case 'DEFAULT':
      return (
        <View>
          <View style={handleStyles.bar} />
          {title ? (
            <>
              <View style={handleStyles.titleBlock}>
                <Text fontWeight="SemiBold" center style={handleStyles.title}>
                  {title}
                </Text>
              </View>
              <Divider />
            </>
          ) : null}
        </View>
      );
    // The left arrow shows only while there is an `onBack`.
    case 'CLOSE':
      return (
        <View>
          <View style={handleStyles.row}>
            {onBack ? (
              <IconButton type={Icon.TYPE.CHEVRON_LEFT} label="Back" onPress={onBack} />
            ) : null}
            <RowTitle title={title} hasLeft={Boolean(onBack)} hasRight />
            <IconButton type={Icon.TYPE.WRONG} label="Close" onPress={close} />
          </View>
          <Divider />
        </View>
      );
    // Here the arrow closes the sheet; `onBack` is not used.
    case 'BACK':
      return (
        <View>
          <View style={handleStyles.row}>
            <IconButton type={Icon.TYPE.CHEVRON_LEFT} label="Back" onPress={close} />
            <RowTitle title={title} hasLeft hasRight={false} />
          </View>
          <Divider />
        </View>
      );
    default:
      return null;
  }
};

const handleStyles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    borderRadius: 2,
    marginVertical: 12,
    backgroundColor: themeColor.grey,
  },
  titleBlock: { paddingHorizontal: 16 },
  title: { fontSize: themefonts.font20, lineHeight: 28, marginTop: 12, marginBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 18,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  rowTitle: { flex: 1, lineHeight: 24 },
  divider: { height: 1, width: '100%' },
});
