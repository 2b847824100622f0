/*
 * Shows the privacy policy in the shared legal screen, under a bold title.
 */
import { LegalScreen } from './LegalScreen';
import { privacyPolicy } from './privacyText';

export const PrivacyPolicyFC = () => (
  <LegalScreen title="Privacy Policy" titleWeight="Bold" text={privacyPolicy} />
);
