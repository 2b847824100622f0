export const QUERY_TYPE = { TXN_RELATED: 'TXN_RELATED' } as const;
export const ROLE_TYPES = { USER: 'user', ASSISTANT: 'assistant' } as const;

/** The diameter of the round chat button. */
export const CHAT_ICON_SIZE = 56;
/** Above and below that button. */
export const CHAT_ICON_MARGIN = 8;

export type AskAiMessage = {
  content: string;
  role: (typeof ROLE_TYPES)[keyof typeof ROLE_TYPES];
};

/** Shown first in every conversation, and never sent. */
export const GREETING: AskAiMessage = {
  content:
    'Hi 👋 I am your CPA certified tax assistant who can help you decide if this expense is a deduction.',
  role: ROLE_TYPES.ASSISTANT,
};
