import { CLICK_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { logClickEvent } from '@/services/analytics/events';

export const OAUTH_CTA_TYPE = {
  ONLY_UNLINKED: 'ONLY_UNLINKED',
  ONLY_LINKED: 'ONLY_LINKED',
  BOTH_UNLINKED_AND_LINKED: 'BOTH_UNLINKED_AND_LINKED',
} as const;
export type OAuthCTAType = keyof typeof OAUTH_CTA_TYPE;

export type CTATypeData = {
  buttonCase: BUTTON_GROUP;
  primaryButtonTitle: string;
  primaryButtonOnPress: () => unknown;
  secondaryButtonTitle?: string;
  secondaryButtonOnPress?: () => unknown;
};

type Choice = { text: string; eventName: string; run: () => unknown };

const { PRIMARY, SECONDARY } = CLICK_EVENT_TYPE;

const press =
  ({ text, eventName, run }: Choice, type: typeof PRIMARY | typeof SECONDARY) =>
  () => {
    logClickEvent({ short_desc: `${eventName}_${type.toLowerCase()}`, text, type });
    return run();
  };

const inOrder = (first: Choice, second: Choice): CTATypeData => ({
  buttonCase: BUTTON_GROUP.PRIMARY_SECONDARY,
  primaryButtonTitle: first.text,
  primaryButtonOnPress: press(first, PRIMARY),
  secondaryButtonTitle: second.text,
  secondaryButtonOnPress: press(second, SECONDARY),
});

export const getCTATypeData = (
  relinkAccounts: () => unknown,
  connectMoreAccounts: () => unknown,
): Record<OAuthCTAType, CTATypeData> => {
  const relink = {
    text: 'Relink my unlinked accounts',
    eventName: 'relinkaccounts',
    run: relinkAccounts,
  };
  const connect = {
    text: 'Connect more accounts',
    eventName: 'connectaccounts',
    run: connectMoreAccounts,
  };
  return {
    ONLY_LINKED: {
      buttonCase: BUTTON_GROUP.ONLY_PRIMARY,
      primaryButtonTitle: connect.text,
      primaryButtonOnPress: press(connect, PRIMARY),
    },
    ONLY_UNLINKED: inOrder(relink, connect),
    BOTH_UNLINKED_AND_LINKED: inOrder(connect, relink),
  };
};
