import { useSelector } from 'react-redux';
import type { RootState } from '@/store/rootState';
import { useLevelsSubscriber } from '../../levels';
import { SendToCpa } from './SendToCpa';

export const SendToCpaContFC = () => {
  const { send } = useLevelsSubscriber();
  const deductionCategoriesCount = useSelector(
    (state: RootState) => state.initialOnboardingQuestions.deductionCategoriesCount,
  );
  return <SendToCpa send={send} deductionCategoriesCount={deductionCategoriesCount} />;
};

export default SendToCpaContFC;
