import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TertiaryButton } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { TextInputBox } from '@/kit/TextInputBox';
import { themeColor } from '@/kit/theme';
import { feedbackStyles } from './feedbackStyles';

export const ImproveFeedback = ({ onSend }: { onSend: (improvement: string) => void }) => {
  const [text, setText] = useState('');
  return (
    <View style={feedbackStyles.view}>
      <View style={improveStyles.field}>
        <Text color={themeColor.silver}>How can we improve?</Text>
        <TextInputBox
          type="TEXT"
          accessibilityLabel="How can we improve?"
          placeholder="Write here..."
          multiline
          spellCheck
          value={text}
          onChangeText={setText}
          containerStyles={improveStyles.box}
        />
      </View>
      <TertiaryButton title="Send" disabled={text === ''} onPress={() => onSend(text)} />
    </View>
  );
};

const improveStyles = StyleSheet.create({
  field: { alignSelf: 'stretch', gap: 8 },
  box: { height: 108 },
});
