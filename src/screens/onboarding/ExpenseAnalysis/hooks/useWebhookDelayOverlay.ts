/*
 * Turns the state of a delayed expense analysis into the texts and press handlers of an overlay.
 * The options decide a heading and one or two choices; each choice is then wrapped so that its
 * press is logged before its callback runs. Nothing is remembered between calls and no React hook
 * is used, so the result follows from the options alone.
 */
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import {
  getDisplayableProcessingBankNames,
  getProcessingBanksCount,
  type InstitutionStatusMap,
} from '@/services/transactions/institutions';

export type WebhookDelayOptions = {
  isUserBlocked: boolean;
  isUploadStatementsView: boolean;
  plaidInstitutions: InstitutionStatusMap;
  onPlaid: () => void;
  onContinue: () => void;
  onWait: () => void;
};

export const delayScreenName = (isUserBlocked: boolean) =>
  isUserBlocked ? 'WebhookDelayTry' : 'WebhookDelayContinue';

/**
 * The upload view wins over the state of the banks, and a count of 0 falls back to a text without
 * names. A count of 1 gives "… is taking longer", a count of 2 "… are taking longer".
 */
const headingOf = ({ isUploadStatementsView, plaidInstitutions }: WebhookDelayOptions) => {
  if (isUploadStatementsView) return 'Analyzing statements\n is taking longer than\n expected';
  const count = getProcessingBanksCount(plaidInstitutions);
  if (count === 0) return 'The analysis is taking longer';
  const names = getDisplayableProcessingBankNames(plaidInstitutions);
  return `${names} ${count > 1 ? 'are' : 'is'} taking longer`;
};

type Choice = { title: string; run: () => void };

const choicesOf = (
  options: WebhookDelayOptions,
): { subText: string; primary: Choice; tertiary?: Choice } => {
  const toContinue = { title: 'Continue', run: options.onContinue };
  const toWait = { title: 'I’ll wait', run: options.onWait };
  // A user who is not blocked may go on in either view, so the upload flag changes the choices of
  // a blocked user only.
  if (!options.isUserBlocked) {
    return {
      subText: 'You can continue ahead, we’ll update & notify you once processed.',
      primary: toContinue,
    };
  }
  if (options.isUploadStatementsView) {
    return {
      subText: 'We will notify you once we have finished\n analyzing your expenses.',
      primary: toWait,
    };
  }
  // The one case with a second choice; in the others `tertiary`, and with it the tertiary button
  // text, stays undefined.
  return {
    subText:
      'This institution is not responding at the moment. Please connect another institution.',
    primary: { title: 'Try another institution', run: options.onPlaid },
    tertiary: toWait,
  };
};

export const useWebhookDelayOverlay = (options: WebhookDelayOptions) => {
  const { subText, primary, tertiary } = choicesOf(options);
  const screen = delayScreenName(options.isUserBlocked);
  return {
    heading: headingOf(options),
    subText,
    primaryButtonText: primary.title,
    onPrimaryButtonPress: () => {
      logClickEvent({
        short_desc: 'WebhookPrimaryBtnClick',
        type: CLICK_EVENT_TYPE.PRIMARY,
        text: primary.title,
        screen,
      });
      primary.run();
    },
    tertiaryButtonText: tertiary?.title,
    onTertiaryButtonPress: () => {
      logClickEvent({
        short_desc: 'WebhookTertiaryBtnClick',
        type: CLICK_EVENT_TYPE.TERTIARY,
        text: tertiary?.title,
        screen,
      });
      tertiary?.run();
    },
  };
};
