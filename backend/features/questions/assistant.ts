/*
 * Plays the assistant with fixed answers, chosen by patterns in the last message alone; earlier
 * messages have no influence. The route for /users/ask_ai/ passes the thread on as it came and
 * turns a missing answer into an error.
 */
import { text } from '../../http';

/**
 * The first match wins, so "Thanks, was that lunch ok?" is answered about meals, not thanks. The
 * first two patterns are open at the end and match "meals" too; the next two need whole words.
 */
const ANSWERS: [question: RegExp, answer: string][] = [
  [
    /\b(meal|lunch|dinner|restaurant|coffee|food)/i,
    'A meal counts at half its price when you ate with a client or were travelling for work. Meals on your own near home are personal.',
  ],
  [
    /\b(car|gas|fuel|mileage|uber|lyft|taxi|parking)/i,
    'Trips to clients, suppliers and job sites are deductible, the way from home to your regular office is not. Did you make this trip for work?',
  ],
  [
    /\b(phone|internet|software|subscription|app)\b/i,
    'You can deduct the part that you use for work. If you also use it privately, estimate the share honestly and keep to it all year.',
  ],
  [
    /\b(thanks|thank you|great|ok)\b/i,
    'You are welcome! Swipe the card right to accept it as a deduction, or left to reject it.',
  ],
  [
    /take (.+) as (a )?deduction/i,
    'You can if it was ordinary and necessary for your business. What did you buy, and what did you use it for?',
  ],
];

const OTHERWISE =
  'An expense is a deduction when it is common in your line of work and helps you do it. Tell me how you used it, and I can be more exact.';

/** Answers the last message of a conversation. The word "outage" is one that it fails at. */
export const answerAsAssistant = (thread: unknown): string | undefined => {
  // An empty thread has no last item, which the optional chaining lets pass.
  const last = Array.isArray(thread) ? text(thread.at(-1)?.content) : '';
  // Tested before the answers, so "phone outage" fails as well.
  if (/\boutage\b/i.test(last)) return undefined;
  return ANSWERS.find(([question]) => question.test(last))?.[1] ?? OTHERWISE;
};
