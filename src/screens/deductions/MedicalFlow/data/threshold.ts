import { CurrencyNumberFormatNoDecNoSym, toCents } from '@/constants/helpers/money';
import { medicalDeductedPercentage } from '@/constants/years';
import { getKnownIncome } from '@/contract/knownIncome';
import type { RootState } from '@/store/rootState';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';

const USUAL_PERCENTAGE = 7.5;

/** The income that the tax profile knows of, in dollars. */
export const getTotalIncome = (state: RootState) =>
  getKnownIncome((id) => getCurrentAppYearTaxProfileQuestionDetails(state, id).answer);

/** What medical expenses have to exceed before any of them is deductible. */
export const getThreshold = (totalIncome: number, year: number) => {
  const medicalPercentage = medicalDeductedPercentage[year] ?? USUAL_PERCENTAGE;
  const threshold = Math.round((medicalPercentage * totalIncome) / 100);
  return {
    medicalPercentage,
    medicalIncome: String(threshold),
    formattedMedicalIncome: CurrencyNumberFormatNoDecNoSym(threshold),
    formattedTotalIncome: CurrencyNumberFormatNoDecNoSym(Math.round(totalIncome)),
  };
};

export const isBelow = (amount: number, threshold: number) => toCents(amount) < toCents(threshold);
