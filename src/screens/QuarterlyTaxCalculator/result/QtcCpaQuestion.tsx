/*
 * Opens the shared question screen on behalf of this flow, with a prepared text and a close action
 * that goes back.
 */
import { CPAQuestion } from '@/common/CPAQuestion';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { APP_FLOWS } from '@/constants/routeNames';

/**
 * Kept outside the component so that its identity does not change between renders.
 */
const getDefaultQueryText = () => 'I have a question regarding my quarterly taxes';

export const QtcCpaQuestion = () => {
  const navigation = useAppNavigation();
  return (
    <CPAQuestion
      appFlow={APP_FLOWS.QtcFlow}
      getDefaultQueryText={getDefaultQueryText}
      close={() => navigation.goBack()}
    />
  );
};
