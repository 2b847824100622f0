import { useContext } from 'react';
import { APP_FLOWS } from '@/constants/routeNames';
import type { EditorHostProps } from '@/shared/TaxProfile';
import type { TaxProfileSection } from '@/taxProfile/sections';
import { TaxProfileContext } from './TaxProfileContext';

/** Their answers decide which expenses are deductible. */
const ANALYSED: readonly TaxProfileSection[] = ['PROFESSION', 'EXPENSES_DEDUCTIONS'];

/** An editor opened from the tax profile, to which a save leads back. */
export const ProfileEditor = ({ navigation, section, Editor }: EditorHostProps) => {
  const { setShouldFetchReanalysingExpenseStatus } = useContext(TaxProfileContext);
  return (
    <Editor
      navigation={navigation}
      appFlow={APP_FLOWS.TaxProfile}
      onPressPrimaryButton={() => navigation.goBack()}
      onReanalysingExpense={
        ANALYSED.includes(section) ? () => setShouldFetchReanalysingExpenseStatus(true) : undefined
      }
    />
  );
};
