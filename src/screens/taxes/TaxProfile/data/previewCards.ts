/*
 * Lists the cards that invite someone to fill in a section, in a fixed order with texts and a
 * picture. PERS_EXP_DEDUCTION is a section without a card, so a lookup by section can find
 * nothing.
 */
import type { AssetName } from '@/assets/images';
import type { TaxProfileSection } from '@/taxProfile/sections';

type PreviewCard = {
  section: TaxProfileSection;
  title: string;
  subTitle: string;
  picture: AssetName;
};

/**
 * The satisfies check rejects an unknown section or picture, while as const keeps the literal
 * values in the type, so code can depend on exactly these sections.
 */
export const PREVIEW_CARDS = [
  {
    section: 'BASIC_DETAILS',
    title: 'Add your details',
    subTitle: 'This is the info the IRS requires to file your taxes.',
    picture: 'personalDetails',
  },
  {
    section: 'PROFESSION',
    title: 'Add professional information',
    subTitle: 'What kind of work do you do?',
    picture: 'professionalDetails',
  },
  {
    section: 'TAX_FILING_INFO',
    title: 'Add filing information',
    subTitle: 'How are you filing?',
    picture: 'taxFilingDetails',
  },
  {
    section: 'INCOME',
    title: 'Add income details',
    subTitle: 'You need to report all income sources on tax return.',
    picture: 'incomeDetails',
  },
  {
    section: 'EXPENSES_DEDUCTIONS',
    title: 'Add expense & deduction details',
    subTitle: 'These will save you on taxes.',
    picture: 'taxCut',
  },
  {
    section: 'TAX_PAYMENTS',
    title: 'Add tax payments',
    subTitle: 'Include quarterly taxes, etc.',
    picture: 'taxPayment',
  },
] as const satisfies readonly PreviewCard[];
