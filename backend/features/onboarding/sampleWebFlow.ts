import type { DynamicWebFlowDefinition } from '../../../src/contract/records/dynamicWebFlow';

/** Screens that the backend composes, shown before the sign-up. */
export const sampleWebFlow = (icon: (name: string) => string): DynamicWebFlowDefinition => ({
  dynamicScreens: ['DynamicWebFlow', 'HowDeductionsWork'],
  screensData: {
    DynamicWebFlow: {
      templateType: 'TEMPLATE_1',
      firstView: {
        h1: 'Your work has more deductions than you think',
        h2: 'We look for them in your expenses.',
        illustrationType: 'IMAGE',
        illustration: icon('search-check'),
        withBack: true,
        buttonGroup: 'ONLY_PRIMARY',
        primaryButtonTitle: 'Next',
        primaryButtonOnPress: 'MOVE_NEXT',
      },
    },
    HowDeductionsWork: {
      templateType: 'TEMPLATE_2',
      firstView: {
        h1: 'You decide, we add it up',
        illustrationType: 'IMAGE',
        illustration: icon('calculator'),
        textBoxData: { position: 'BOTTOM', text: 'Nothing is claimed without you.' },
        withBack: true,
        buttonGroup: 'ONLY_PRIMARY',
        primaryButtonTitle: 'Continue',
        primaryButtonOnPress: 'MOVE_NEXT',
      },
    },
  },
});
