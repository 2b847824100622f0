/*
 * Asks whether a CPA should review how the expenses were sorted, and passes a "Yes" on to the team
 * as a Slack message. Submit stays disabled until an answer is chosen. A "No" sends nothing and
 * goes straight to the thanks. If sending fails, the error is reported, the user is told, and the
 * form stays as it was for another try.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SLACK_CHANNEL_NAME } from '@/constants/environment';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { GradientText } from '@/kit/GradientText';
import { useWhenInFront } from '@/kit/hooks';
import { useGoBack } from '@/kit/navigation/useGoBack';
import { OnboardingRevampCheckBox } from '@/kit/StepControls';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postSlackMessage } from '@/services/api/users';
import { notify, notifyError } from '@/services/notices';
import { getName } from '@/services/userName';
import { selectProfile } from '@/store/selectors/user';
import { getState } from '@/store/storeRef';
import { CpaDrawing } from './components/CpaDrawing';
import { ThankyouFeedbackPopup } from './components/ThankyouFeedbackPopup';
import { FEEDBACK_ANSWER_TYPES } from './data/questions';

const SCREEN = 'SendExpenseClassificationReport';
const WAITING_TIME = 'ETA: 24 to 72 hours';
/**
 * These are both the labels on display and the stored values, so the comparisons with YES depend
 * on the very same constants.
 */
const { YES, NO } = FEEDBACK_ANSWER_TYPES;

/**
 * Reads the profile when the request is sent, not when the screen is drawn. The promise is
 * returned so that the caller can wait for it and catch its failure.
 */
const askForReport = () => {
  const state = getState();
  const { firstName, lastName } = getName(state);
  // An account without an email still gets its message: the gap stays blank instead of reading
  // "undefined", and the id tells who is asking.
  const { email, id } = selectProfile(state);
  return postSlackMessage(
    SLACK_CHANNEL_NAME.CPA_REVIEW_EXPENSES,
    `${firstName} ${lastName} ${email ?? ''} (${id}) wants a CPA report on their expense classification.`,
  );
};

/** Offers a CPA's report on how the expenses were sorted. */
export const SendExpenseClassificationReport = () => {
  const goBack = useGoBack();
  const whenInFront = useWhenInFront();
  // Undefined until the first choice: neither option is preselected, and this is what keeps Submit
  // disabled.
  const [answer, setAnswer] = useState<string>();
  // Brings up the thanks. The answer is still needed then, because only "Yes" gets a subtitle
  // about the review; for "No" it is empty and the popup leaves it out.
  const [isDone, setIsDone] = useState(false);

  const choose = (text: string) => {
    logClickEvent({ short_desc: `${SCREEN}RadioClick`, type: CLICK_EVENT_TYPE.RADIO, text });
    setAnswer(text);
  };
  // The press is logged before anything is sent, so failed attempts are counted too.
  const submit = async () => {
    logClickEvent({
      short_desc: `${SCREEN}PrimaryClick`,
      type: CLICK_EVENT_TYPE.PRIMARY,
      text: answer,
    });
    try {
      // Without the await, a rejected request would slip past the catch and the thanks would
      // appear for a message that never went out.
      if (answer === YES) await askForReport();
      // Two outcomes are handed over: the popup belongs to this screen, while the notice can tell
      // of the success without it.
      whenInFront(
        () => setIsDone(true),
        () => notify({ message: 'Your request was sent to the CPA team.' }),
      );
    } catch (error) {
      // Neither the answer nor isDone changes here, so pressing Submit again repeats the same
      // request.
      captureSentryException(error, 'FailedToPostSlackMessageCpaReviewExpenses');
      notifyError('Your request could not be sent. Please try again.');
    }
  };
  return (
    <VelmorScreen
      screen={SCREEN}
      middleTitle="Review with CPA"
      withBack
      withoutLogo
      onBackPress={goBack}
      scrollableChildren
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Submit"
      primaryButtonDisabled={!answer}
      primaryButtonOnPress={submit}
    >
      <View style={styles.offer}>
        <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
          Would you like our CPAs to review your expense classification?
        </Text>
        <CpaDrawing />
        <Text type="S" center color={themeColor.silver}>
          A CPA will analyze your expenses and share a detailed report over E-mail
        </Text>
        <GradientText
          type="S"
          fontWeight="SemiBold"
          center
          gradientColors={[themeColor.velmorGreen, themeColor.velmorYellow]}
          style={styles.time}
        >
          {WAITING_TIME}
        </GradientText>
      </View>
      <View role="radiogroup">
        {[YES, NO].map((option) => (
          <OnboardingRevampCheckBox
            key={option}
            isRadio
            title={option}
            value={option}
            isChecked={answer === option}
            onPress={choose}
          />
        ))}
      </View>
      {isDone ? (
        <ThankyouFeedbackPopup
          subTitle={
            answer === YES ? 'A CPA will review your expenses and reach out to you over email' : ''
          }
        />
      ) : null}
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  offer: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 24 },
  time: { marginTop: 8 },
});
