import { stateDeductionsCategorySet } from '@/constants/categories';
import { itemizedDeductions } from '@/constants/taxProfileVocabulary';

const { CHARITABLE_CONTRIBUTION, MEDICAL_AND_DENTAL, MORTGAGE_INTEREST } = itemizedDeductions;

type TaxRule = { title: string; text: string };

export const getStateTaxRule = (appYear: number): TaxRule => ({
  title: 'State and local taxes',
  text: `You can deduct the state and local real estate, personal property and income tax you paid in ${appYear}, up to a combined total of $10,000 ($5,000 if married filing separately).`,
});

/** What limits the deduction; most categories have no such rule. */
export const getInfoText = (
  category: string,
  { appYear, isStandard }: { appYear: number; isStandard: boolean },
): Partial<TaxRule> => {
  if (stateDeductionsCategorySet.has(category)) return getStateTaxRule(appYear);
  switch (category) {
    case CHARITABLE_CONTRIBUTION:
      return {
        title: category,
        text: isStandard
          ? 'The maximum deduction for charitable contributions is $600 if married filing jointly and $300 for all other filing statuses, if you take the standard deduction.'
          : 'Only contributions to qualified organizations are tax-deductible, and there is no limit to the amount that can be deducted.',
      };
    case MEDICAL_AND_DENTAL:
      return {
        title: category,
        text: 'Only unreimbursed medical & dental expenses that are over 7.5% of your adjusted gross income is deductible.',
      };
    case MORTGAGE_INTEREST:
      return {
        title: 'Mortgage payment',
        text: '\nYou can deduct the interest you pay on your mortgage.\n\nMortgage interest can be deducted on loans up to $750,000 made after Dec. 15, 2017, or up to $1,000,000 on loans made before Dec. 15, 2017',
      };
    default:
      return {};
  }
};
