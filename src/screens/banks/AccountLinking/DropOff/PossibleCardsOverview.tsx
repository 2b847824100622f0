import { animationIndex } from '@/assets/animations';
import { AnimatedExplainer } from './AnimatedExplainer';

export const PossibleCardsOverview = () => (
  <AnimatedExplainer
    reportName="PlaidDropv3Lottie1"
    heading="A.I. finds deductions daily from your linked accounts"
    source={animationIndex.swapCards}
  />
);
