export const FEEDBACK = { HAPPY: 'HAPPY', SAD: 'SAD', NONE: 'NONE' } as const;
export type Feedback = keyof typeof FEEDBACK;

/** What made the app ask: the time that has passed, or the way back. */
export const FEEDBACK_TYPE = { DEFAULT: 'DEFAULT', BACK_PRESS: 'BACK_PRESS' } as const;
type FeedbackType = keyof typeof FEEDBACK_TYPE;

export type FeedbackDrawer = { open: (prompt: FeedbackType) => void };
