import { useState } from 'react';
import type { PlaidDropErrorParams } from '@/screens/banks/BankLinking/types';
import { DuplicateBankLink } from './DuplicateBankLink';
import { InvalidBankCredentials } from './InvalidBankCredentials';
import { LinkErrorExplanation } from './LinkErrorExplanation';

/** Whoever returns from handing in statements brings no error along: the last one still holds. */
const useFailure = (params: PlaidDropErrorParams = {}) => {
  const [failure, setFailure] = useState(params);
  if (!params.errorCode || params === failure) return failure;
  setFailure(params);
  return params;
};

/** A bank could not be linked: why, and what to do now. */
export const PlaidDropOffErrorScreen = ({
  route,
}: {
  route: { params?: PlaidDropErrorParams };
}) => {
  const failure = useFailure(route.params);
  switch (failure.errorCode) {
    case 'DuplicateLink':
      return <DuplicateBankLink failure={failure} />;
    case 'INVALID_CREDENTIALS':
      return <InvalidBankCredentials failure={failure} />;
    default:
      return <LinkErrorExplanation failure={failure} />;
  }
};
