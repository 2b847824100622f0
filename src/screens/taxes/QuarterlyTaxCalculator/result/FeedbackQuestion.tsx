import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { TertiaryButton, Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { FEEDBACK, type Feedback } from './feedback';
import { feedbackStyles } from './feedbackStyles';

type Props = { answer: Feedback; onChoose: (answer: Feedback) => void; onSubmit: () => void };

const getChoices = () => [
  {
    id: FEEDBACK.HAPPY,
    label: 'Yes',
    face: assetIndex.happyFeedback,
    greyFace: assetIndex.disableHappy,
  },
  {
    id: FEEDBACK.SAD,
    label: 'No',
    face: assetIndex.sadFeedback,
    greyFace: assetIndex.disableSad,
  },
];

export const FeedbackQuestion = ({ answer, onChoose, onSubmit }: Props) => (
  <View style={feedbackStyles.view}>
    <Text fontWeight="SemiBold" center accessibilityRole="header">
      Are you happy with the calculator?
    </Text>
    <View role="radiogroup" style={questionStyles.choices}>
      {getChoices().map(({ id, label, face, greyFace }) => (
        <Touchable
          key={id}
          accessibilityRole="radio"
          aria-checked={answer === id}
          onPress={() => onChoose(id)}
          style={questionStyles.choice}
        >
          <Image source={answer === id ? face : greyFace} style={questionStyles.face} />
          <Text color={answer === id ? themeColor.white : themeColor.silver}>{label}</Text>
        </Touchable>
      ))}
    </View>
    <TertiaryButton title="Submit" disabled={answer === FEEDBACK.NONE} onPress={onSubmit} />
  </View>
);

const questionStyles = StyleSheet.create({
  choices: { flexDirection: 'row', gap: 32 },
  choice: { alignItems: 'center', gap: 8, minWidth: 64 },
  face: { width: 48, height: 48 },
});
