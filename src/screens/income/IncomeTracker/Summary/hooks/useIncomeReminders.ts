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

/** The user's reminders, once they are known: without an answer nobody knows whether there are any. */
export const useIncomeReminders = () => {
  const { data, error, reFetch } = useQuery({ queryFn: askForReminders });
  useOnReturn(reFetch);
  return error ? undefined : data?.reminders;
};
