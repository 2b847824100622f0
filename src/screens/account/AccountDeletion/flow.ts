/** The screens of the deletion, with their parameters. */
export type AccountDeletionScreens = {
  AccountDeleteScreen: undefined;
  UnsubscribeReason: undefined;
};
