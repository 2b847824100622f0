// Every folder that has screens: one line each, its `routes.ts` says the rest.
export * as onboardingSteps from '@/flows/screens/routes';
export * as accountLinking from '@/screens/AccountLinking/routes';
export * as allowNotifications from '@/screens/AllowNotifications/routes';
export * as bankLinking from '@/screens/BankLinking/routes';
export * as irsCategoryPicker from '@/screens/EditExpenseIrsCategory/routes';
export * as expenseAnalysis from '@/screens/ExpenseAnalysis/routes';
export * as home from '@/screens/Home/routes';
export * as incomeCategory from '@/screens/IncomeCategory/routes';
export * as legal from '@/screens/Legal/routes';
export * as login from '@/screens/Login/routes';
export * as placeholder from '@/screens/Placeholder/routes';
export * as possibleExpenses from '@/screens/PossibleExpenses/routes';
export * as questions from '@/screens/Questions/routes';
export * as statements from '@/screens/Statements/routes';
export * as swipeTutorial from '@/screens/SwipeTutorial/routes';
export * as welcome from '@/screens/Welcome/routes';
export * as shell from '../shell/routes';
