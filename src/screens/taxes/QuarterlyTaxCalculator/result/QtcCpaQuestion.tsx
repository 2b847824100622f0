import { APP_FLOWS } from '@/constants/routeNames';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { CPAQuestion } from '@/shared/CPAQuestion';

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
