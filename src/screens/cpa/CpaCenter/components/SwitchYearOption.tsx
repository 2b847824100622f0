/*
 * Shows the current tax year as a small button that opens the year choice. A red dot marks
 * something waiting in the other year, and the accessibility label says the same in words.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  appYear: number;
  setYearOverlay: () => void;
  /** Whether something waits for the user in the other year. */
  isOtherYearActionQueries: boolean;
};

/**
 * Widens the touch area by 8 on each side without changing the layout.
 */
const HIT_SLOP = { top: 8, bottom: 8, left: 8, right: 8 };

export const SwitchYearOption = (props: Props) => {
  const { appYear, setYearOverlay, isOtherYearActionQueries } = props;
  // Starts with a comma because it is appended to the label: "2024, change the tax year, something
  // waits for you in the other year".
  const hint = isOtherYearActionQueries ? ', something waits for you in the other year' : '';
  return (
    <Touchable
      accessibilityLabel={`${appYear}, change the tax year${hint}`}
      hitSlop={HIT_SLOP}
      onPress={setYearOverlay}
      style={styles.box}
    >
      <Text type="S">{appYear}</Text>
      <assetIndex.DownArrowWhite width={16} height={16} />
      {isOtherYearActionQueries ? <View style={styles.dot} /> : null}
    </Touchable>
  );
};

/**
 * The dot is taken out of the row's flow and hangs 5 over the top right corner, so it does not
 * widen the box.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingLeft: 12,
    paddingRight: 8,
    borderRadius: 16,
    backgroundColor: themeColor.black80,
  },
  dot: {
    position: 'absolute',
    top: -5,
    right: -5,
    width: 12,
    height: 12,
    borderRadius: 6,
    backgroundColor: themeColor.errorRed,
  },
});
