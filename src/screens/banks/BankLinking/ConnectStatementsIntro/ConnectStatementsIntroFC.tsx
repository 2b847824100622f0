/*
 * Picks one of three introductions from the experiment bucket, the web signup flow and the
 * platform, and gives it the user's email and the shared moves. All three therefore act through
 * the same useIntroMoves. On mount it also asks for a link token ahead of any press.
 */
import { useEffect } from 'react';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { isIOS } from '@/platform/device';
import { isSignUpAsFirstScreenConnectStatementExperiment } from '@/services/actions/levelsConditions';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { annualIncomeRangeMarketingEvent } from '@/services/analytics/userMoments';
import { getCurrentAppYearPostSignUpQuestionsTaxProfileDetails } from '@/store/slices/taxProfile';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { ConnectStatementsIntroVariant } from './ConnectStatementsIntroVariant';
import { ConnectStatementsIntroVariant2 } from './ConnectStatementsIntroVariant2';
import { ConnectStatementsIntroWeb } from './ConnectStatementsIntroWeb';
import { chooseVariant } from './options';
import { useIntroMoves } from './useIntroMoves';

const variants = {
  web: ConnectStatementsIntroWeb,
  radio: ConnectStatementsIntroVariant,
  buttons: ConnectStatementsIntroVariant2,
};

/** Where a new user chooses how the expenses get into the app. */
export const ConnectStatementsIntroFC = () => {
  const { send } = useLevelsSubscriber();
  const moves = useIntroMoves(send);
  const email = useSelector(({ profile }) => profile.email);
  const webSignupFlow = useSelector(({ webBucketInfo }) => webBucketInfo.webSignupFlow);
  const bucketId = useSelector(({ bucketInfo }) => bucketInfo.connectStatementBucketId);

  useEffect(() => {
    // Comes before the early return, so the token is asked for whether or not the experiment
    // applies; the marketing event depends on it.
    dispatch(fetchPlaidLinkTokenIfNeeded());
    if (!isSignUpAsFirstScreenConnectStatementExperiment()) return;
    annualIncomeRangeMarketingEvent(
      getCurrentAppYearPostSignUpQuestionsTaxProfileDetails(getState()),
    );
  }, []);

  // Bucket 10 gives buttons on iOS and radio on Android, while the flow AUTOMATE_TAXES_CALC_1099
  // gives web on both. Should the result change while the screen is open, React mounts the new
  // variant with fresh state.
  const Variant = variants[chooseVariant(bucketId, webSignupFlow, isIOS)];
  return <Variant email={email} moves={moves} />;
};
