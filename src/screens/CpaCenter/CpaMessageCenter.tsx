/*
 * Shows a placeholder for writing with the CPA.
 */
import { ScreenToCome } from './components/ScreenToCome';

export const CpaMessageCenter = () => <ScreenToCome promise="You will write with your CPA here." />;
