export { AwareViewWithEvent } from './AwareViewWithEvent';
export { isReferAndEarnEnabled, REFER_AND_EARN_FLOWS } from './copies';
