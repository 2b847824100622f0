/*
 * Holds the sheet message of the review screen and the actions that set it: confirming before
 * signing, asking a question and requesting a link by email. There is one message at a time; most
 * actions replace it, and null closes the sheet. The signing itself is passed in as proceed, and
 * the question counts come from the shared review data.
 */
import { useState } from 'react';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { countOf } from '@/constants/helpers/texts';
import { useWhenInFront } from '@/kit/hooks';
import { logClickEvent } from '@/services/analytics/events';
import { getReviewEsignDocEmail } from '@/services/api/taxEngine';
import { notifyError } from '@/services/notices';
import { selectEmail } from '@/store/selectors/user';
import { useSelector } from '@/store/useSelector';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { FilingNavigation } from '../flow';
import type { SheetMessage } from './MessageSheet';

const { CARD, ICON, PRIMARY, TERTIARY } = CLICK_EVENT_TYPE;

/** What people ask about the return, and what the review tells them in its sheet. */
export const useReviewMessages = (navigation: FilingNavigation, proceed: () => unknown) => {
  // Until the counts have arrived both are 0 and therefore equal, so hasOpenQuestions is false.
  const { total_queries = 0, resolved_queries = 0 } = useFileTaxReturnContext().reviewEsignData;
  const email = useSelector(selectEmail);
  const [message, setMessage] = useState<SheetMessage | null>(null);
  // Kept only in memory, so a new mount of the screen shows the banner again.
  const [isBannerShown, setIsBannerShown] = useState(true);
  const [isSendingLink, setIsSendingLink] = useState(false);
  const whenInFront = useWhenInFront();

  const openQuestions = () => {
    const text = 'Check your submitted questions';
    logClickEvent({ short_desc: 'check_review_questions', type: TERTIARY, text });
    navigation.navigate('CPACenter', {
      screen: 'CpaCenterQueries',
      params: { type: 'TAX_FILING' },
    });
  };

  // The number in the title is what is left: 5 asked and 2 resolved gives 3.
  const confirmProceeding = () =>
    setMessage({
      title: `Our CPA team is addressing your ${countOf(total_queries - resolved_queries, 'question')}.`,
      text: 'You can either wait for CPA response or proceed to e-sign now.',
      primary: {
        title: 'Proceed to e-sign',
        // The sheet is closed first and proceed is not awaited, so the sheet does not stay up
        // while the requests run.
        onPress: (close) => {
          close();
          proceed();
        },
      },
      secondary: {
        title: 'See your questions',
        onPress: (close) => {
          openQuestions();
          close();
        },
      },
    });

  const sayThatItWasAsked = () =>
    setMessage({
      icon: 'TICK_FILLED',
      title: 'We’ve sent your concern to the CPA team',
      text: 'You’ll hear from a CPA in 2 business days.',
      primary: {
        title: 'Got it ',
        onPress: (close) => {
          logClickEvent({
            short_desc: 'query_submit_success',
            text: 'Done',
            type: PRIMARY,
            extraParams: { NoOfQueries: total_queries },
          });
          close();
        },
      },
    });

  // The callback travels as a route parameter, so the thank-you message is set here, on the review
  // screen, when the asking screen calls it.
  const ask = () => {
    logClickEvent({ short_desc: 'initiate_return_review_query', text: '', type: ICON });
    navigation.navigate('FileTaxAskCpaQuery', { onSuccess: sayThatItWasAsked });
  };

  const sayThatLinkWasSent = () => {
    const sent: SheetMessage = {
      title: `We’ve sent a link to ${email}`,
      text: 'You can review your tax return on your computer and e-sign to authorize e-filing.',
      primary: {
        title: 'Got it ',
        // Only this button takes the banner away. Closing the sheet in another way leaves it
        // there, and the link can be requested again.
        onPress: (close) => {
          setIsBannerShown(false);
          close();
        },
      },
    };
    // Not in place of a question that has come up meanwhile.
    setMessage((open) => open ?? sent);
  };

  const sendLink = async () => {
    // Once a render has seen the running request, further presses end here, before the click is
    // logged.
    if (isSendingLink) return;
    logClickEvent({
      short_desc: 'get_link_to_review_on_computer',
      type: CARD,
      text: 'Want to review on a bigger screen? Get a link on your computer.',
    });
    setIsSendingLink(true);
    try {
      await getReviewEsignDocEmail();
    } catch {
      return notifyError('The link could not be sent. Please try again.');
    } finally {
      setIsSendingLink(false);
    }
    // Reached only after the request has succeeded, since the catch block returns.
    whenInFront(sayThatLinkWasSent);
  };

  return {
    sheet: { message, close: () => setMessage(null) },
    hasOpenQuestions: total_queries !== resolved_queries,
    isBannerShown,
    isSendingLink,
    openQuestions,
    confirmProceeding,
    ask,
    sendLink,
  };
};
