import { type LookupTable, lookupTable } from '../lookupTable';

const UNKNOWN_ERROR = 'error: <unknown>';

type RequestFailure = { response?: { data?: unknown } | null; request?: unknown };

/**
 * What may be written about an error: the answer's body or the error's own properties, never the
 * request, whose headers hold the session token.
 */
export const getNonSensitiveErrStringForLogging = (error?: unknown): string | undefined => {
  if (!error) return UNKNOWN_ERROR;
  const { response, request } = error as RequestFailure;
  try {
    if (response) return JSON.stringify(response.data);
    if (!request) return JSON.stringify(error, Object.getOwnPropertyNames(error));
  } catch {
    // Logging must not fail because a value refers to itself.
    return UNKNOWN_ERROR;
  }
  return 'no response and not logging request';
};

const QTC_FAILURE_EVENTS: LookupTable<string> = lookupTable({
  "Spouse's freelance income for married filing jointly is not yet supported.":
    'QTCErrorSpouseFreelanceincome',
  'Multiple states is not yet supported.': 'QTCErrorMultipleStates',
  'Freelance income of more than $142,800 is not yet supported.':
    'QTCErrorFreelanceIncomeAbove142K',
  'Total income of more than $200,000 is not yet supported.': 'QTCErrorTotalIcomeAbove200K',
});

export const getQTCFailCaseEvents = (message: string): string => QTC_FAILURE_EVENTS[message] ?? '';
