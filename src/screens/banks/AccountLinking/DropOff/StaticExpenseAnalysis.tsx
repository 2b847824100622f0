/*
 * Shows the step about analysing expenses as an AnimatedExplainer of fixed height, asked to start
 * by itself.
 */
import { animationIndex } from '@/assets/animations';
import { AnimatedExplainer } from './AnimatedExplainer';

export const StaticExpenseAnalysis = () => (
  <AnimatedExplainer
    reportName="PlaidDropv3Intro"
    heading="A.I. analyzes your expenses to find possible deductions"
    source={animationIndex.analysisRevamp}
    startsByItself
    style={{ height: 250, marginBottom: 40 }}
  />
);
