import { Keyboard, StyleSheet, View } from 'react-native';
import { type InputType, TextInputBox } from '@/kit/TextInputBox';
import { DetailRow } from './DetailRow';

type Props = {
  title: string;
  value: string;
  isEdit: boolean;
  /** Without it the value can be seen in the edit mode, but not changed. */
  onChange?: (text: string) => void;
  /** Instead of the value while nobody edits. */
  shown?: string;
  isHalfWidth?: boolean;
  type?: InputType;
  multiline?: boolean;
  placeholder?: string;
};

/** A fact about an expense that becomes a field in the edit mode. */
export const DetailField = ({ isEdit, isHalfWidth, shown, onChange, ...field }: Props) => {
  const { title, value } = field;
  if (!isEdit)
    return (
      <DetailRow title={title} isHalfWidth={isHalfWidth}>
        {shown ?? value}
      </DetailRow>
    );
  return (
    <View style={fieldStyles.field}>
      <TextInputBox
        placeholder=""
        {...field}
        disabled={!onChange}
        onChangeText={onChange}
        returnKeyType="done"
        returnKeyLabel="Done"
        submitBehavior="blurAndSubmit"
        onSubmitEditing={Keyboard.dismiss}
      />
    </View>
  );
};

const fieldStyles = StyleSheet.create({
  field: { width: '100%', paddingHorizontal: 16, paddingVertical: 12 },
});
