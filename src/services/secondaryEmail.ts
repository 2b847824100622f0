import { checkIfAppleId } from '@/constants/helpers/formats';
import { getState } from '@/store/storeRef';

/** An address that Apple hides reaches nobody by itself: a second one has to be verified. */
export const isSecondaryEmailPending = (): boolean => {
  const { email, secondaryEmail, isSecondaryEmailVerified } = getState().profile;
  return checkIfAppleId(email) && !(secondaryEmail && isSecondaryEmailVerified);
};

export const isActionRequiredInProfileDetails = isSecondaryEmailPending;

/** The account details stand in the More tab. */
export const isActionRequiredInMoreTab = isActionRequiredInProfileDetails;
