export { AwareViewWithEvent } from './AwareViewWithEvent';
export { getReferEarnCopies, isReferAndEarnEnabled, REFER_AND_EARN_FLOWS } from './copies';
export { GiftIconWithGlow } from './GiftIconWithGlow';
export { logReferEarnInterventionClick } from './logReferEarnInterventionClick';
