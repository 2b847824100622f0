/*
 * Asks whether the user has a separate office and saves the answer for the current and the
 * previous year. The choice lives in local state; Continue sends it to the server first, then
 * dispatches it to the store, then moves on to the cards. A failed request ends this before the
 * store is touched, so the app does not hold an answer that was refused.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  SEPARATE_OFFICE_ANSWER,
  type SeparateOfficeAnswer,
  TAX_PROFILE_QUESTIONS,
} from '@/constants/taxProfileVocabulary';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { useWhenInFront } from '@/kit/hooks';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { postTaxProfileQuestion } from '@/services/api/taxEngine';
import { notify, notifyError } from '@/services/notices';
import { dispatch } from '@/store/storeRef';
import { saveTaxProfileQuestionByIdForBothYears } from '@/taxProfile/backendActions';
import type { L2Screens } from './flow';
import { SCREEN_VIEWS } from './screenViews';

const questionId = TAX_PROFILE_QUESTIONS.SEPARATE_OFFICE;
/**
 * The radio buttons follow the order in which the constant lists its answers.
 */
const OPTIONS = Object.values(SEPARATE_OFFICE_ANSWER);

export const SeparateOfficeQuestion = () => {
  const whenInFront = useWhenInFront();
  const navigation = useAppNavigation<L2Screens>();
  // Undefined until a choice is made, which keeps Continue disabled.
  const [answer, setAnswer] = useState<SeparateOfficeAnswer>();
  const goOn = async () => {
    if (!answer) return;
    // Logged before the request, so a failed attempt counts as well.
    logClickEvent({
      short_desc: '',
      text: answer,
      type: '',
      screen: SCREEN_VIEWS.SeparateOfficeQuestion,
    });
    try {
      await postTaxProfileQuestion({
        question_id: questionId,
        answer,
        years: [APP_CURR_YEAR, APP_PREV_YEAR],
      });
    } catch {
      // The chosen answer stays in state, so Continue can simply be pressed again.
      notifyError('Your answer could not be saved. Please try again.');
      return;
    }
    // Must stay behind the awaited request, whose failure returns above.
    dispatch(saveTaxProfileQuestionByIdForBothYears({ questionId, answer }));
    // The user may have left during the request, so there are two outcomes: going on to the cards,
    // or only a notice that the answer was saved. `DetailsNeeded` gets no parameters here, as the
    // stack supplies its initial ones.
    whenInFront(
      () => navigation.navigate('DetailsNeeded'),
      () => notify({ message: 'Your answer was saved.' }),
    );
  };
  return (
    <VelmorScreen
      withBack
      withoutLogo
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Continue"
      primaryButtonDisabled={!answer}
      primaryButtonOnPress={goOn}
    >
      <Text type="H6" fontWeight="Bold" accessibilityRole="header">
        Do you have a separate office?
      </Text>
      <Text color={themeColor.silver} style={questionStyles.explanation}>
        Do you rent, lease or own an office outside of your home?
      </Text>
      <View role="radiogroup">
        {OPTIONS.map(({ text, value }) => (
          <CheckBoxWithTitle
            key={value}
            isRadio
            title={text}
            checked={answer === value}
            onPress={() => setAnswer(value)}
          />
        ))}
      </View>
    </VelmorScreen>
  );
};

const questionStyles = StyleSheet.create({ explanation: { marginTop: 4, marginBottom: 24 } });
