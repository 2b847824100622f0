/*
 * Keeps the user's profile, fed either by a full backend record or by a few fields at a time. A
 * full record goes through fromRecord, which rebuilds the whole profile; withFields lays single
 * fields over the existing one. Both turn the id into text, mark the profile as loaded and derive
 * the user type from the e-mail address. The remaining actions set one field each and leave the
 * rest alone.
 */
import { USER_TYPE, type UserType } from '@/constants/buckets';
import { REDUX_STATUS } from '@/constants/loadStatus';
import type { UserProfile, UserRecord } from '@/contract/records/userProfile';
import {
  SET_IS_SECONDARY_EMAIL_VERIFIED,
  SET_PROFILE_FULFILLED,
  SET_PROFILE_IDLE,
  SET_PROFILE_MULTIPLE_FIELDS,
  SET_PROFILE_PENDING,
  SET_PROFILE_PHONE_NUMBER,
  SET_PROFILE_REJECTED,
  SET_SECONDARY_EMAIL,
  SET_USER_TYPE_DUMMY,
} from '../actionTypes';

export const initialState: UserProfile = {
  id: null,
  firstName: null,
  lastName: null,
  email: null,
  secondaryEmail: null,
  isSecondaryEmailVerified: false,
  status: REDUX_STATUS.IDLE,
  userType: USER_TYPE.NONE,
  phoneNumber: null,
  lastUpdatedAt: 0,
  timeZoneName: null,
};

/**
 * Only the first character changes: 'anna' becomes 'Anna' and 'mcKay' becomes 'McKay'. The check
 * on `name` sends null and undefined to null, so the state never holds undefined for a name.
 */
const withFirstLetterUpper = (name?: string | null) =>
  name ? name.charAt(0).toUpperCase() + name.slice(1) : (name ?? null);

/** Once an e-mail address has been seen, the user stays real until logout. */
const nextUserType = (userType: UserType, email?: string | null): UserType =>
  email ? USER_TYPE.REAL : userType;

/**
 * Builds the profile without spreading the state, so a field missing from the record becomes null,
 * or false for the verified mark, instead of keeping its old value. Only the user type looks back
 * at the previous state.
 */
const fromRecord = (state: UserProfile, record: UserRecord): UserProfile => ({
  id: String(record.id),
  firstName: withFirstLetterUpper(record.first_name),
  lastName: withFirstLetterUpper(record.last_name),
  email: record.email ?? null,
  secondaryEmail: record.secondary_email ?? null,
  isSecondaryEmailVerified: record.is_secondary_email_verified ?? false,
  phoneNumber: record.phone_number ?? null,
  timeZoneName: record.timezone_name ?? null,
  userType: nextUserType(state.userType, record.email),
  lastUpdatedAt: Math.floor(Date.now() / 1000),
  status: REDUX_STATUS.SUCCEEDED,
});

/**
 * Allows a numeric id, as backend records may have one; withFields turns it into the text that the
 * profile holds.
 */
type ProfileFields = Partial<Omit<UserProfile, 'id'>> & { id?: string | number | null };

export type ProfileAction =
  | { type: typeof SET_PROFILE_PENDING }
  | { type: typeof SET_PROFILE_FULFILLED; payload: UserRecord }
  | { type: typeof SET_PROFILE_REJECTED; payload?: unknown }
  | { type: typeof SET_PROFILE_IDLE }
  | { type: typeof SET_USER_TYPE_DUMMY }
  | { type: typeof SET_PROFILE_PHONE_NUMBER; payload: UserProfile['phoneNumber'] }
  | { type: typeof SET_SECONDARY_EMAIL; payload: UserProfile['secondaryEmail'] }
  | { type: typeof SET_IS_SECONDARY_EMAIL_VERIFIED; payload: boolean }
  | { type: typeof SET_PROFILE_MULTIPLE_FIELDS; payload: ProfileFields };

/**
 * The id is taken out first because its three cases differ: absent leaves the stored id, null
 * clears it, and 42 becomes '42'. The user type comes after the spread, so it follows from the
 * stored type and the e-mail address. Without an address among the fields the type stays as it
 * was. `lastUpdatedAt` moves only if the caller passes it.
 */
const withFields = (state: UserProfile, { id, ...fields }: ProfileFields): UserProfile => ({
  ...state,
  ...fields,
  ...(id !== undefined && { id: id === null ? null : String(id) }),
  userType: nextUserType(state.userType, fields.email),
  status: REDUX_STATUS.SUCCEEDED,
});

export const profile = (state = initialState, action: ProfileAction): UserProfile => {
  switch (action.type) {
    case SET_PROFILE_PENDING:
      return { ...state, status: REDUX_STATUS.PENDING };
    case SET_PROFILE_FULFILLED:
      return fromRecord(state, action.payload);
    case SET_PROFILE_REJECTED:
      // Profile data from an earlier load is kept, and the error in the payload is not stored.
      return { ...state, status: REDUX_STATUS.FAILED };
    case SET_PROFILE_IDLE:
      return { ...state, status: REDUX_STATUS.IDLE };
    case SET_USER_TYPE_DUMMY:
      return { ...state, userType: USER_TYPE.DUMMY };
    case SET_PROFILE_PHONE_NUMBER:
      return { ...state, phoneNumber: action.payload };
    case SET_SECONDARY_EMAIL:
      return { ...state, secondaryEmail: action.payload };
    case SET_IS_SECONDARY_EMAIL_VERIFIED:
      return { ...state, isSecondaryEmailVerified: action.payload };
    case SET_PROFILE_MULTIPLE_FIELDS:
      return withFields(state, action.payload);
    default:
      return state;
  }
};
