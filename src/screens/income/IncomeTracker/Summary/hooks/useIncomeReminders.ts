import { useQuery } from '@/kit/hooks';
import { captureSentryException } from '@/services/analytics/sinks';
import { getIncomeReminders } from '@/services/api/reminders';
import { useOnReturn } from '../../hooks/useOnReturn';

const askForReminders = async () => {
  try {
    return await getIncomeReminders();
  } catch (error) {
    captureSentryException(error, 'getIncomeReminders');
    throw error;
  }
};

/** The user's reminders; none where they could not be asked for, which is not the same as an empty list. */
export const useIncomeReminders = () => {
  const { data, error, isLoading, reFetch } = useQuery({ queryFn: askForReminders });
  useOnReturn(reFetch);
  return { incomeReminders: error ? undefined : data?.reminders, isLoading };
};
