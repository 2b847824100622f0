import { useState } from 'react';

const optionsFor = (formattedMedicalIncome: string) =>
  [
    {
      title: `Yes, it can exceed $${formattedMedicalIncome}`,
      nextScreen: 'MedicalManualQuestion',
    },
    { title: 'No, it will be much lower', nextScreen: 'MedicalNonDeductionList' },
    { title: 'Maybe, not sure', nextScreen: 'MedicalManualQuestion' },
  ] as const;
export type MedicalOption = ReturnType<typeof optionsFor>[number];

/** The question on the flow's first screen: its answers, and whether the examples are open. */
export const useMedicalExpenses = (formattedMedicalIncome: string) => {
  // By its place: the first answer's text changes with the income.
  const [selected, setSelected] = useState<number>();
  const [medicalOverlay, showMedicalOverlay] = useState(false);
  const optionsList = optionsFor(formattedMedicalIncome);
  return {
    optionsList,
    selectedOption: selected === undefined ? undefined : optionsList[selected],
    selectOption: (option: MedicalOption) => setSelected(optionsList.indexOf(option)),
    medicalOverlay,
    showMedicalOverlay,
  };
};
