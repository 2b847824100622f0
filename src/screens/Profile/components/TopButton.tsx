/*
 * Draws a pressable tile with an icon and a title beneath it, and can pin an attention dot to the
 * tile's corner.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/common/Buttons';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';

type Props = {
  title: string;
  /**
   * Both names are keys of the asset index, and what is found there is rendered as a component. A
   * new icon needs an entry under the same name.
   */
  icon: 'MyAccounts' | 'AccountDetails';
  isActionRequired?: boolean;
  onPress: () => void;
};

export const TopButton = ({ title, icon, isActionRequired = false, onPress }: Props) => {
  const Drawing = assetIndex[icon];
  // The dot carries no text, so the label puts the same message into words for screen readers.
  return (
    <Touchable
      accessibilityLabel={isActionRequired ? `${title}, needs your attention` : title}
      onPress={onPress}
      style={styles.button}
    >
      <View style={styles.tile}>
        <Drawing width={28} height={28} />
        {isActionRequired ? (
          <assetIndex.ActionRequiredDot width={16} height={16} style={styles.dot} />
        ) : null}
      </View>
      <Text type="S" center>
        {title}
      </Text>
    </Touchable>
  );
};

/**
 * Equal flex lets buttons in one row share its width evenly. The negative offsets push the dot 6
 * beyond the tile's top right corner.
 */
const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', gap: 8 },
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
