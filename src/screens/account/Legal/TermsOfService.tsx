/*
 * Shows the terms of service in the shared legal screen, under a semi-bold title.
 */
import { LegalScreen } from './LegalScreen';
import { termsOfService } from './termsText';

export const TOSFC = () => (
  <LegalScreen title="Terms Of Service" titleWeight="SemiBold" text={termsOfService} />
);
