export { AuthorLine } from './AuthorLine';
export { CpaCallBanner } from './CpaCallBanner';
export { CpaCenterChatBox } from './CpaCenterChatBox';
export { CpaHelpInputBox } from './CpaHelpInputBox';
export { MessageBubble } from './MessageBubble';
export { ReOpenQuery } from './ReOpenQuery';
export { type ReadyAnswer, ReviewEsignQueryOptions } from './ReviewEsignQueryOptions';
