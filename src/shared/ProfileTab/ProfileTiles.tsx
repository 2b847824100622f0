/*
 * Shows two tiles side by side, each with a drawing, a title and its own press handler. Whether
 * the account details need attention is read from the store while rendering and passed to that
 * tile as its mark. That read is a hook, so it must stay unconditional.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { isActionRequiredInProfileDetails } from '@/services/secondaryEmail';
import { useSelector } from '@/store/useSelector';

type TileProps = {
  title: string;
  /**
   * Limited to assets that are components, since the tile renders the drawing with a width and a
   * height.
   */
  drawing: 'MyAccounts' | 'AccountDetails';
  /**
   * Adds the dot and also the words for screen readers, as in "Account details, needs your
   * attention".
   */
  isMarked?: boolean;
  onPress: () => void;
};

const Tile = ({ title, drawing, isMarked = false, onPress }: TileProps) => {
  // Needs a capital letter, or JSX would take it for a built-in element.
  const Drawing = assetIndex[drawing];
  return (
    <Touchable
      accessibilityLabel={isMarked ? `${title}, needs your attention` : title}
      onPress={onPress}
      style={styles.cell}
    >
      <View style={styles.tile}>
        <Drawing width={28} height={28} />
        {isMarked ? (
          <assetIndex.ActionRequiredDot width={16} height={16} style={styles.dot} />
        ) : null}
      </View>
      <Text type="S" center>
        {title}
      </Text>
    </Touchable>
  );
};

type Props = { onPressAccounts: () => void; onPressDetails: () => void };

/** What the menu leads to most often, above its rows. */
export const ProfileTiles = ({ onPressAccounts, onPressDetails }: Props) => (
  <View style={styles.tiles}>
    <Tile title="Linked accounts" drawing="MyAccounts" onPress={onPressAccounts} />
    <Tile
      title="Account details"
      drawing="AccountDetails"
      isMarked={useSelector(isActionRequiredInProfileDetails)}
      onPress={onPressDetails}
    />
  </View>
);

/**
 * The dot is 16 wide and moved out by 6, so it sits over the tile's top right corner.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', marginVertical: 24 },
  cell: { flex: 1, alignItems: 'center', gap: 8 },
  tile: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: themeColor.black80,
  },
  dot: { position: 'absolute', top: -6, right: -6 },
});
