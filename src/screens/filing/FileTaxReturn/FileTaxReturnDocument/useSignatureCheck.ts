/*
 * After people come back from signing, asks the backend repeatedly whether the return is accepted.
 * On success it refreshes the filing data, logs the figures and turns the returned flag to true;
 * on a timeout or an error it leads to the progress screen instead. Leaving the screen stops
 * further asking through a flag shared by the loop and the cleanup.
 */
import { useEffect, useState } from 'react';
import { sleep } from '@/constants/helpers/timing';
import type { TaxFilingStatusData } from '@/contract/records/taxFiling';
import { useWhenInFront } from '@/kit/hooks';
import { removeRoutesFromStack } from '@/kit/navigation/removeRoutesFromStack';
import { useEffectEvent } from '@/platform/effectEvent';
import { logInfoEvent } from '@/services/analytics/events';
import { captureSentryException } from '@/services/analytics/sinks';
import { postEsignTaxDocsStatus } from '@/services/api/taxEngine';
import { notifyError } from '@/services/notices';
import { navigateToTaxProgressScreen } from '../data/navigateToTaxProgressScreen';
import { getTaxReturnData } from '../data/statusData';
import { useFileTaxReturnContext } from '../FileTaxReturnContext';
import type { FileTaxScreen, FilingNavigation } from '../flow';

/**
 * Both values are in milliseconds. If replies took no time, about ten checks would fit; slow
 * replies make them fewer.
 */
const LONGEST_CHECK = 10_000;
const BETWEEN_CHECKS = 1000;
const SIGNING: FileTaxScreen[] = [
  'FileTaxReturnSummary',
  'ReviewAndEsignViewDoc',
  'FileTaxEsignReturn',
];

/** The signing service may tell the backend a moment after it has sent people back. */
const isAccepted = async (appYear: number, isOpen: () => boolean) => {
  // The deadline is tested before each pause, not during it, so the last check may end somewhat
  // after it. A failing request is not caught here and ends the whole check.
  const end = Date.now() + LONGEST_CHECK;
  while (isOpen() && Date.now() < end) {
    await sleep(BETWEEN_CHECKS);
    if ((await postEsignTaxDocsStatus(appYear)).data === 'ACCEPTED') return true;
  }
  return false;
};

/**
 * The total is a plain sum with signs kept: amounts of 1200 and -300 give 900.
 */
const logCompletion = ({ file_tax_return_data }: TaxFilingStatusData) => {
  const rows = getTaxReturnData(file_tax_return_data);
  logInfoEvent({
    short_desc: 'review_esign_complete',
    screen: 'FileTaxEsignSuccess',
    extraParams: {
      ...Object.fromEntries(
        rows.map(({ taxTitle, amount }) => [taxTitle.replace(' ', '_'), amount]),
      ),
      totalTaxAmount: rows.reduce((sum, { amount }) => sum + amount, 0),
    },
    platformsInfo: { uxcam: true },
  });
};

/** True once the backend says that the return is signed; without that the filing shows its status. */
export const useSignatureCheck = (navigation: FilingNavigation) => {
  const { appYear, fetchAndSaveFileTaxFlowData } = useFileTaxReturnContext();
  const whenInFront = useWhenInFront();
  const [isConfirmed, setIsConfirmed] = useState(false);
  const checkSignature = useEffectEvent(() => {
    let isOpen = true;
    const check = async () => {
      // Happens before the waiting starts, so that going back from here does not lead into the
      // steps of a signing that may be done.
      removeRoutesFromStack(navigation, SIGNING);
      try {
        if (await isAccepted(appYear, () => isOpen)) {
          const data = await fetchAndSaveFileTaxFlowData();
          // Missing data skips only the log entry; the signature still counts as confirmed.
          if (data) logCompletion(data);
          return setIsConfirmed(true);
        }
        // Someone who has left while the loop was running gets no notice.
        if (isOpen) notifyError('Your signature is not confirmed yet. Please check again later.');
      } catch (error) {
        captureSentryException(error, 'EsignStatusFetchFailed');
      }
      whenInFront(() => navigateToTaxProgressScreen(navigation));
    };
    void check();
    return () => {
      isOpen = false;
    };
  });
  // The empty list makes this one check per mount, and the function returned by checkSignature
  // becomes the cleanup that ends the loop.
  useEffect(() => checkSignature(), []);
  return isConfirmed;
};
