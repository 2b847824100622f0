/*
 * Sends a question to the CPA team for the tax year held by the surrounding context. `submit` logs
 * the click and passes the question to `useSubmission`. A failure is reported and explained, and
 * the screen stays open; after a success it closes, or a notice appears if the user has moved on.
 */
import { CPAQuestionStatus, CPAQuestionsSubType, CPAQuestionType } from '@/constants/cpa';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { useWhenInFront } from '@/kit/hooks';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { notify, notifyError } from '@/services/notices';
import { submitQuestion } from '@/services/submissions/kinds';
import { AskCpaQuestion } from '@/shared/AskCpaQuestion';
import { useSubmission } from '@/shared/hooks/useSubmission';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { StepProps } from '../flow';

/** A question about the prepared tax return. */
export const FileTaxAskCpaQuery = ({ navigation, route }: StepProps<'FileTaxAskCpaQuery'>) => {
  const whenInFront = useWhenInFront();
  const { appYear } = useFileTaxReturnContext();

  const submission = useSubmission(() => submitQuestion(appYear));

  const submit = async (query: string) => {
    logClickEvent({
      short_desc: 'return_review_query_submit',
      text: 'Submit',
      type: CLICK_EVENT_TYPE.PRIMARY,
    });
    try {
      await submission.send({
        query,
        app_year: appYear,
        type: CPAQuestionType.TAX_FILING,
        sub_type: CPAQuestionsSubType.TAX_RETURN_REVIEW,
        status: CPAQuestionStatus.AWAITING_RESPONSE,
        is_reopened: false,
      });
    } catch (error) {
      captureSentryException(error, 'PostFileTaxCpaQueryFailed');
      notifyError(submission.explain('Your question could not be sent. Please try again.'));
      // Stops here so that a failed question neither closes the screen nor brings up the success
      // notice.
      return;
    }
    whenInFront(
      () => {
        // This screen is closed before `onSuccess` runs, so that `goBack` cannot close something
        // the callback has opened.
        navigation.goBack();
        route.params.onSuccess();
      },
      () => notify({ message: 'Your question was sent to the CPA team.' }),
    );
  };
  return (
    <AskCpaQuestion
      navigation={navigation}
      userQueryType={CPAQuestionType.TAX_FILING}
      handleQuerySubmit={submit}
    />
  );
};
