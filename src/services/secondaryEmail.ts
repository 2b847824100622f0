import { checkIfAppleId } from '@/constants/helpers/shared';
import { getState } from '@/store/storeRef';

/** An address that Apple hides reaches nobody by itself: a second one has to be verified. */
export const isActionRequiredInProfileDetails = (): boolean => {
  const { email, secondaryEmail, isSecondaryEmailVerified } = getState().profile;
  return checkIfAppleId(email) && !(secondaryEmail && isSecondaryEmailVerified);
};

/** The account details stand in the More tab. */
export const isActionRequiredInMoreTab = isActionRequiredInProfileDetails;
