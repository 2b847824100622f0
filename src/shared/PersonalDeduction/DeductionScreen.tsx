import { LoadingOverlay } from '@/kit/StatusOverlay';
import { VelmorScreen, type VelmorScreenProps } from '@/kit/VelmorScreen';
import type { ExpenseSummaryValue } from '../ExpenseSummary';
import { SummaryFailure } from '../ExpenseSummary';

type Props = VelmorScreenProps & {
  summary: Pick<ExpenseSummaryValue, 'loader' | 'hasFailed' | 'loadData'>;
  /** Names the screen in what is logged of long waits. */
  logName: string;
};

/** Shows deductions once they are known: a zero in their place would be wrong. */
export const DeductionScreen = ({ summary, logName, children, ...frame }: Props) => {
  const { loader, hasFailed, loadData } = summary;
  const isKnown = !loader && !hasFailed;
  return (
    <VelmorScreen
      withBack
      withoutLogo
      scrollableChildren
      {...frame}
      buttonCase={isKnown ? frame.buttonCase : undefined}
    >
      <LoadingOverlay isVisible={loader} screen={logName} />
      {hasFailed ? <SummaryFailure onRetry={loadData} /> : null}
      {isKnown ? children : null}
    </VelmorScreen>
  );
};
