/*
 * Looks up the note for a category and its second-level choice through getDeductionNote and shows
 * it as a bullet beside wrapping text. The component keeps no state, so the note follows the two
 * props on each render.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getDeductionNote } from './suggestionRules';

const { YellowBullet } = assetIndex;

export const SelectedCategoryInfo = (props: { selectedCategory: string; selectedL2: string }) => {
  const note = getDeductionNote(props.selectedCategory, props.selectedL2);
  // Without a note the row is left out altogether, so its top margin adds no gap under the
  // details.
  if (!note) return null;
  return (
    <View style={noteStyles.row}>
      <View style={noteStyles.bullet}>
        <YellowBullet width={10} height={10} />
      </View>
      <Text color={themeColor.offWhite} style={noteStyles.text}>
        {note}
      </Text>
    </View>
  );
};

const noteStyles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, marginTop: 12 },
  bullet: { height: 20, justifyContent: 'center' },
  text: { flex: 1, fontSize: 14, lineHeight: 20 },
});
