/*
 * Draws one labelled number field with a line of text below it. It keeps no state: the value comes
 * in as a string, each edit goes out through `onSetInputText` as a number or '', and the parent
 * decides whether the result is valid.
 */
import { StyleSheet, View } from 'react-native';
import { numberInputProcessor } from '@/constants/helpers/money';
import { fontFamilyDeterminer } from '@/constants/typography';
import { Text } from '@/kit/Text';
import { NumberInput } from '@/kit/TextInputBox/NumberInput';
import { themeColor, themefonts } from '@/kit/theme';

/**
 * `value` is text while the callback reports a number, so the owner converts in between.
 * `description` appears only while `isValid` holds; otherwise the word "Invalid" takes its place.
 */
export type InputProps = {
  title: string;
  description?: string;
  value: string;
  isValid: boolean;
  onSetInputText: (value: number | '') => void;
  maxLength?: number;
};

export const Input = (props: InputProps) => {
  // Two characters are enough for values up to 99; a row with longer ones has to pass its own
  // `maxLength`.
  const { title, description, value, isValid, onSetInputText, maxLength = 2 } = props;
  return (
    <View style={styles.field}>
      <View style={styles.row}>
        <Text style={styles.title}>{`${title}:`}</Text>
        <NumberInput
          setInputText={(text) => onSetInputText(numberInputProcessor(text))}
          maxLength={maxLength}
          restProps={{ value, accessibilityLabel: title, style: styles.input }}
        />
      </View>
      <Text style={[styles.caption, !isValid && styles.invalid]}>
        {isValid ? description : 'Invalid'}
      </Text>
    </View>
  );
};

/**
 * `minWidth: 0` lets the field shrink to the space beside the 40% title instead of insisting on
 * its content's width.
 */
const styles = StyleSheet.create({
  field: { width: '100%', marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: { width: '40%', textAlign: 'right' },
  input: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: themeColor.cardBlack,
    backgroundColor: themeColor.cardBlack,
    color: themeColor.white,
    fontSize: themefonts.fontM,
    fontFamily: fontFamilyDeterminer(),
  },
  caption: { marginTop: 4, textAlign: 'right', fontSize: 12, color: themeColor.silver },
  invalid: { color: themeColor.velmorOrange },
});
