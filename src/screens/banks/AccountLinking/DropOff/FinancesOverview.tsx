import { animationIndex } from '@/assets/animations';
import { AnimatedExplainer } from './AnimatedExplainer';

export const FinancesOverview = () => (
  <AnimatedExplainer
    reportName="PlaidDropv3Lottie2"
    heading="We’ll make sure you have set aside enough for your taxes"
    source={animationIndex.setAsideTaxes}
    playsOnce
  />
);
