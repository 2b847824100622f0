/*
 * Shows the step about further recommendations as an AnimatedExplainer with a delay, its negative
 * side margins cancelling the page's.
 */
import { animationIndex } from '@/assets/animations';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { AnimatedExplainer } from './AnimatedExplainer';

export const TaxRecommendationsOverview = () => (
  <AnimatedExplainer
    reportName="PlaidDropv3Lottie3"
    heading="Save more on taxes with A.I. recommendations for additional deductions"
    source={animationIndex.taxRecommendations}
    delay={2000}
    style={{ marginHorizontal: -MARGIN_SIDE }}
  />
);
