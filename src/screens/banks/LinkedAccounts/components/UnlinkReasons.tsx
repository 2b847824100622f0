/*
 * Lists the reasons for unlinking as radio buttons, the last of which opens a field for the user's
 * own words. The choice and the typed text both belong to the parent, which passes them in and
 * gets each change through a callback.
 */
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { OTHER_REASON, UNLINK_REASON_OPTION } from '../data/unlinkReasons';

type Props = {
  /**
   * Holds the title of the chosen option and is compared by text; a string that matches no title
   * leaves all buttons unchecked.
   */
  reason: string;
  onChoose: (reason: string) => void;
  /**
   * Kept by the parent, so the text outlasts the field, which is unmounted as soon as another
   * reason is chosen.
   */
  typedReason: string;
  onType: (text: string) => void;
};

export const UnlinkReasons = ({ reason, onChoose, typedReason, onType }: Props) => {
  const isOther = reason === OTHER_REASON;
  return (
    <View role="radiogroup" aria-label="Reasons" style={styles.list}>
      {UNLINK_REASON_OPTION.map((option) => (
        <CheckBoxWithTitle
          key={option}
          isRadio
          title={option}
          checked={reason === option}
          onPress={() => onChoose(option)}
        />
      ))}
      <View style={[styles.other, isOther && styles.framed]}>
        <CheckBoxWithTitle
          isRadio
          isBordered={false}
          containerStyle={styles.withoutFrame}
          title={OTHER_REASON}
          checked={isOther}
          onPress={() => onChoose(OTHER_REASON)}
        />
        {isOther ? (
          <TextInputBox
            autoFocus
            multiline
            spellCheck
            placeholder="Write your reason (Optional)"
            value={typedReason}
            onChangeText={onType}
            wrapperStyles={styles.text}
            inputStyles={styles.field}
          />
        ) : null}
      </View>
    </View>
  );
};

/**
 * The frame of the last option is transparent rather than absent, so colouring it does not shift
 * the layout.
 */
const styles = StyleSheet.create({
  list: { gap: 12, paddingBottom: 16 },
  other: { borderWidth: 1, borderRadius: 8, borderColor: 'transparent' },
  withoutFrame: { borderWidth: 0 },
  framed: { borderColor: themeColor.velmorGreen },
  text: { marginHorizontal: 12, marginBottom: 12 },
  field: { height: 100 },
});
