/*
 * Holds the user in two forms: the app's profile, with null for what is not known, and the
 * backend's record, where everything but the id may also be absent.
 */
import type { UserType } from '@/constants/buckets';
import type { ReduxStatus } from '@/constants/loadStatus';

export type UserProfile = {
  /**
   * A text here but a number in the backend's record, so convert before comparing.
   */
  id: string | null;
  firstName: string | null;
  lastName: string | null;
  email: string | null;
  secondaryEmail: string | null;
  isSecondaryEmailVerified: boolean;
  status: ReduxStatus;
  userType: UserType;
  phoneNumber: string | null;
  /** Whole seconds since the epoch. */
  lastUpdatedAt: number;
  timeZoneName: string | null;
};

/** The user as the backend describes them. */
export type UserRecord = {
  id: number;
  first_name?: string | null;
  last_name?: string | null;
  email?: string | null;
  secondary_email?: string | null;
  is_secondary_email_verified?: boolean | null;
  phone_number?: string | null;
  timezone_name?: string | null;
};
