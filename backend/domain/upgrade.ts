/** What version 1 kept otherwise: the times at which something was due stood beside each thing. */
interface FirstVersion {
  version: 1;
  users: {
    accounts: { historical_txns_synced: boolean; linkedAt: number; syncDueAt: number }[];
    statements: { id: number; status: string; parseDueAt?: number }[];
    csvDueAt: number | null;
    cpaQuestions: { id: number; status: string; created_at: string }[];
  }[];
}

const isFirstVersion = (value: unknown): value is FirstVersion => {
  const state = value as Partial<FirstVersion> | null;
  return state?.version === 1 && Array.isArray(state.users);
};

/** Turns the state that an earlier backend saved into today's. */
export const upgrade = (state: unknown): unknown => {
  if (!isFirstVersion(state)) return state;
  const users = state.users.map(({ csvDueAt, ...user }) => {
    const at = (name: string, dueAt: number, data: unknown) => ({ name, data, since: 0, dueAt });
    const fetching = user.accounts.filter(({ historical_txns_synced }) => !historical_txns_synced);
    const unread = user.statements.filter(({ status }) => status === 'SUBMITTED');
    const unanswered = user.cpaQuestions.filter(({ status }) => status === 'AWAITING_RESPONSE');
    return {
      ...user,
      accounts: user.accounts.map(({ linkedAt, syncDueAt, ...account }) => account),
      statements: user.statements.map(({ parseDueAt, ...statement }) => statement),
      upcoming: [
        ...fetching.slice(0, 1).map(({ syncDueAt }) => at('accountFetched', syncDueAt, null)),
        ...unread.map(({ id, parseDueAt = 0 }) => at('statementRead', parseDueAt, { id })),
        ...(csvDueAt ? [at('csvRead', csvDueAt, null)] : []),
        ...unanswered.map(({ id, created_at }) =>
          at('questionAnswered', Date.parse(created_at), { id }),
        ),
      ],
    };
  });
  return { ...state, version: 2, users };
};
