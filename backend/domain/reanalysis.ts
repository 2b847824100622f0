import { happening } from '../time';
import { touchTransactions } from './transactions';

/** Goes through the expenses again after what somebody said of their work has changed. */
export const reanalysis = happening('reanalysis', (backend, user) =>
  touchTransactions(user, backend.now()),
);
