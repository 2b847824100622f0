export { ExampleCards, type ExampleCardsProps } from './ExampleCards';
export { LearningTaxTip, type LearningTaxTipProps } from './LearningTaxTip';
