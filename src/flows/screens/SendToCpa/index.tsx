/*
 * Feeds the sending screen with the navigation sender and the category count from the store, so
 * the screen itself needs neither hook.
 */
import { useSelector } from '@/store/useSelector';
import { useLevelsSubscriber } from '../../levels';
import { SendToCpa } from './SendToCpa';

export const SendToCpaContFC = () => {
  const { send } = useLevelsSubscriber();
  const deductionCategoriesCount = useSelector(
    (state) => state.initialOnboardingQuestions.deductionCategoriesCount,
  );
  return <SendToCpa send={send} deductionCategoriesCount={deductionCategoriesCount} />;
};
