import { useOnReturn, useQuery } from '@/kit/hooks';
import { captureSentryException } from '@/services/analytics/sinks';
import { getIncomeReminders } from '@/services/api/reminders';

const askForReminders = async () => {
  try {
    return await getIncomeReminders();
  } catch (error) {
    captureSentryException(error, 'getIncomeReminders');
    throw error;
  }
};

/** Without an answer nobody knows whether there are any; the first one may still be on its way. */
export const useIncomeReminders = () => {
  const { data, error, isLoading, reFetch } = useQuery({ queryFn: askForReminders });
  useOnReturn(reFetch);
  return { incomeReminders: error ? undefined : data?.reminders, isLoading };
};

export type KnownReminders = ReturnType<typeof useIncomeReminders>;
