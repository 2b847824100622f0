import type { Feature } from '../feature';
import { accounts } from './accounts';
import { actionCenter } from './actionCenter';
import { analysis } from './analysis';
import { calls } from './calls';
import { expenses } from './expenses';
import { exportData } from './exportData';
import { filing } from './filing';
import { mortgages } from './mortgages';
import { onboarding } from './onboarding';
import { questions } from './questions';
import { recommendations } from './recommendations';
import { reminders } from './reminders';
import { signIn } from './signIn';
import { statements } from './statements';
import { stories } from './stories';
import { support } from './support';
import { taxes } from './taxes';
import { taxProfile } from './taxProfile';
import { users } from './users';

/** Scenarios are made in this order: what is decided about expenses needs the accounts first. */
export const FEATURES: Feature[] = [
  signIn,
  users,
  onboarding,
  taxProfile,
  accounts,
  mortgages,
  statements,
  analysis,
  expenses,
  taxes,
  questions,
  calls,
  actionCenter,
  recommendations,
  reminders,
  filing,
  exportData,
  support,
  stories,
];
