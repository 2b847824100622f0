import { useLevelsSubscriber } from '@/flows/levels/context';

/** Leads to all the ways to add expenses, of which a bank is only one. */
export const useConnectStatements = () => {
  const { send } = useLevelsSubscriber();
  return () => send('GO_TO_SECURELY_LINK_EXPENSES');
};
