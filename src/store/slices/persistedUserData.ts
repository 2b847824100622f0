/*
 * Keeps small facts under flat keys and lets two generic actions, save and reset, write to them by
 * path. The reducer turns a path into steps, looks these up in the defaults, and then copies the
 * state along the path with the new or default value in place. A path the defaults do not know
 * leaves the state untouched. A new fact therefore needs both a key in PERSIST_REDUX_PATHS and a
 * default in initialState; `blacklistIntervention` shows the usual way to extend a stored map, by
 * reading it, adding to it and saving it whole.
 */
import type { LoginMethod, UserAuthenticationFlow } from '@/constants/buckets';
import { FinishAccountLinkBottomSheetStatus } from '@/constants/categories';
import type { LearningCardFeedbackState } from '@/constants/classification';
import { createAppYearMap } from '@/constants/years';
import { RESET_PERSISTED_DATA, SAVE_NEW_PERSISTED_DATA } from '../actionTypes';
import type { Thunk } from '../storeRef';

/** Where features keep the small facts that must outlive a restart of the app. */
export const PERSIST_REDUX_PATHS = {
  userSelectedHomeOfficeIdsPath: 'homeOffice_userSelectedHomeOfficeIds',
  finalUserListSelectedIdsPath: 'homeOffice_finalUserListSelectedIds',
  isAppFirstOpened: 'isAppFirstOpened',
  userDidReLogin: 'userDidReLogin',
  userAuthenticatedFrom: 'userAuthenticatedFrom',
  lastRatingDatePath: 'userRatingAndFeedback_lastRatingDate',
  isRatingScreenShownInPossible: 'userRatingAndFeedback_isRatingScreenShownInPossible',
  lastInAppReviewRequestedDate: 'userRatingAndFeedback_lastInAppReviewRequestedDate',
  learningCard: 'learningCardCategoriesShown',
  persistedLastTaxFilingStatusIndex: 'taxFileReturn_persistedLastTaxFilingStatusIndex',
  finalTaxFilingStatusIndex: 'taxFileReturn_finalTaxFilingStatusIndex',
  taxFilingInitiated: 'taxFileReturn_taxFilingInitiated',
  formSubmissionDate: 'taxFileReturn_formSubmissionDate',
  taxFormOpenedOnce: 'taxFileReturn_taxFormOpenedOnce',
  skipLessExpenseScreen: 'skipLessExpenseScreen',
  fileExtensionAnswers: 'taxFileReturn_fileExtensionAnswers',
  fileExtensionFormSubmitted: 'taxFileReturn_fileExtensionFormSubmitted',
  fileTaxHomeScreenIntroShownCount: 'taxFileReturn_fileTaxHomeScreenIntroShownCount',
  linkLaterRecommendationFirstTimeOverlayShown: 'linkLaterRecommendationFirstTimeOverlayShown',
  reviewCompleteEntryPointSeenOnce: 'reviewCompleteEntryPointSeenOnce',
  deductionIntroScreenCount: 'deductionIntroScreenCount',
  learningCardFeedback: 'learningCardFeedback',
  showNativeRatingsOnAppLaunch: 'showNativeRatingsOnAppLaunch',
  isImageRewardRateFlowActive: 'isImageRewardRateFlowActive',
  selectedRatingStar: 'selectedRatingStar',
  newPossibleIntro: 'newPossibleIntro',
  taxonomyMedicalBottomSheet: 'taxonomyMedicalBottomSheet',
  referralLink: 'referralLink',
  reviewEsignPinchAnimationSeenOnce: 'reviewEsignPinchAnimationSeenOnce',
  reviewEsignIntroSeenOnce: 'reviewEsignIntroSeenOnce',
  loginMethod: 'loginMethod',
  merchantWithBlacklistedAISuggestions: 'merchantWithBlacklistedAISuggestions',
  whiteListMortgagePaymentBottomSheet: 'whiteListMortgagePaymentBottomSheet',
  isNewUserAskHelpShown: 'isNewUserAskHelpShown',
  isAskHelpTipShown: 'isAskHelpTipShown',
  isFTInterventionShown: 'isFTInterventionShown',
  finishAccountLinkBottomSheetStatus: 'finishAccountLinkBottomSheetStatus',
  dynamicDeeplinkWebViewPopUpVersion: 'dynamicDeeplinkWebViewPopUpVersion',
  isQtcReengagementPopupShown: 'isQtcReengagementPopupShown',
  pendingDeeplinkPath: 'pendingDeeplinkPath',
  isIRSCategoryUpdatedShown: 'isIRSCategoryUpdatedShown',
  blacklistedBusinessInterventions: 'blacklistedBusinessInterventions',
  hasUserQualityEventTriggered: 'hasUserQualityEventTriggered',
  hasSeenHowItWorks: 'hasSeenHowItWorks',
  lookedAtYear: 'lookedAtYear',
} as const;
/**
 * The union is made of the stored key texts, not of the property names:
 * 'homeOffice_userSelectedHomeOfficeIds' belongs to it, 'userSelectedHomeOfficeIdsPath' does not.
 * It depends on `as const` above; without that it would widen to string.
 */
export type PersistedDataKey = (typeof PERSIST_REDUX_PATHS)[keyof typeof PERSIST_REDUX_PATHS];

/**
 * Used as a set: a key that is present is marked, and unmarking means leaving the key out, since
 * false is not allowed as a value.
 */
type Marked = Record<string, true>;

/**
 * Serves as the starting state, as the source of reset values and as the list of paths that may be
 * written. Maps that start as {} have no inner keys here, so a path into them is refused and such
 * a map must be saved whole. `satisfies` demands a default for each key yet keeps the exact type
 * of each value; the casts widen defaults such as null or [] that would otherwise be inferred too
 * narrowly.
 */
export const initialState = {
  homeOffice_userSelectedHomeOfficeIds: createAppYearMap<number[]>(() => []),
  homeOffice_finalUserListSelectedIds: createAppYearMap<number[]>(() => []),
  /** The app has been opened before. */
  isAppFirstOpened: false,
  userDidReLogin: false,
  userAuthenticatedFrom: '' as UserAuthenticationFlow | '',
  userRatingAndFeedback_lastRatingDate: null as string | null,
  userRatingAndFeedback_isRatingScreenShownInPossible: false,
  userRatingAndFeedback_lastInAppReviewRequestedDate: null as string | null,
  learningCardCategoriesShown: [] as string[],
  taxFileReturn_persistedLastTaxFilingStatusIndex: 0,
  taxFileReturn_finalTaxFilingStatusIndex: 0,
  taxFileReturn_taxFilingInitiated: false,
  taxFileReturn_formSubmissionDate: null as string | null,
  taxFileReturn_taxFormOpenedOnce: false,
  skipLessExpenseScreen: false,
  taxFileReturn_fileExtensionAnswers: ['', '', '', '', '', '', ''],
  taxFileReturn_fileExtensionFormSubmitted: false,
  taxFileReturn_fileTaxHomeScreenIntroShownCount: 0,
  linkLaterRecommendationFirstTimeOverlayShown: false,
  reviewCompleteEntryPointSeenOnce: false,
  deductionIntroScreenCount: 0,
  learningCardFeedback: {} as Record<string, LearningCardFeedbackState>,
  showNativeRatingsOnAppLaunch: false,
  isImageRewardRateFlowActive: false,
  selectedRatingStar: 0,
  newPossibleIntro: false,
  taxonomyMedicalBottomSheet: false,
  referralLink: '',
  reviewEsignPinchAnimationSeenOnce: false,
  reviewEsignIntroSeenOnce: false,
  loginMethod: '' as LoginMethod | '',
  merchantWithBlacklistedAISuggestions: {} as Marked,
  whiteListMortgagePaymentBottomSheet: {} as Marked,
  isNewUserAskHelpShown: false,
  isAskHelpTipShown: false,
  isFTInterventionShown: false,
  finishAccountLinkBottomSheetStatus:
    FinishAccountLinkBottomSheetStatus.IDLE as FinishAccountLinkBottomSheetStatus,
  dynamicDeeplinkWebViewPopUpVersion: 0,
  isQtcReengagementPopupShown: false,
  pendingDeeplinkPath: null as string | null,
  isIRSCategoryUpdatedShown: false,
  blacklistedBusinessInterventions: {} as Marked,
  hasUserQualityEventTriggered: false,
  /** Somebody who had left the bank link went through its explanation. */
  hasSeenHowItWorks: false,
  /** Who only looks at which filed year; otherwise empty. */
  lookedAtYear: '',
} satisfies Record<PersistedDataKey, unknown>;
/**
 * Derived from the defaults, so the type of a default, including its cast, decides what may be
 * saved under its key.
 */
export type PersistedUserDataState = typeof initialState;

/** A key, a key with one index in brackets such as "ids[2025]", or the list of steps to a value. */
export type PersistedDataPath =
  | PersistedDataKey
  | `${PersistedDataKey}[${string}]`
  | readonly [PersistedDataKey, ...(string | number)[]];

/**
 * Only a bare key has its data checked by the compiler. For a bracket path or a list of steps the
 * type is `unknown`, so the caller must make sure that the value fits.
 */
type ValueAt<Path> = Path extends PersistedDataKey ? PersistedUserDataState[Path] : unknown;

/**
 * A bracket path is split in two: 'homeOffice_userSelectedHomeOfficeIds[2025]' gives
 * ['homeOffice_userSelectedHomeOfficeIds', '2025']. The index stays text, which works because
 * property access treats '2025' and 2025 alike. A list of steps is passed through unchanged.
 */
const stepsOf = (path: PersistedDataPath): readonly (string | number)[] => {
  if (typeof path !== 'string') return path;
  // The pattern must match the whole text and allows one pair of brackets. When it does not match,
  // `exec` gives null and the empty list leaves `key` undefined, so the path counts as a single
  // step. A text with two indexes, such as 'key[1][2]', ends up that way and is then not found
  // among the defaults.
  const [, key, index] = /^([^[\]]+)\[([^[\]]+)\]$/.exec(path) ?? [];
  return key ? [key, index] : [path];
};

/**
 * The null check is needed because `typeof null` is also 'object'. Arrays pass as well, which lets
 * a path lead to one slot of a list.
 */
const isContainer = (value: unknown): value is Record<string | number, unknown> =>
  typeof value === 'object' && value !== null;

/** The default at the path. Only what the defaults know may be written, so that typing errors stay out. */
const findDefault = (steps: readonly (string | number)[]): { value: unknown } | undefined => {
  // Walks the defaults and not the current state, so what may be written does not depend on what
  // was saved before. The list of extension answers has seven entries, so index 6 is found and
  // index 7 is refused.
  let value: unknown = initialState;
  for (const step of steps) {
    // `hasOwn` looks at own properties only, so inherited names such as 'toString' are not taken
    // for known paths. The container check comes first, because `hasOwn` throws on null and
    // undefined.
    if (!isContainer(value) || !Object.hasOwn(value, step)) return undefined;
    value = value[step];
  }
  // The value is wrapped so that a known path whose default is null or false can be told from an
  // unknown path. An empty list of steps is refused, since withValueAt needs at least one step to
  // write to.
  return steps.length > 0 ? { value } : undefined;
};

/**
 * Copies just the containers along the path and shares the rest. For
 * ['taxFileReturn_fileExtensionAnswers', 2] the state and the answers list are new, slot 2 holds
 * the value, and the other slots and keys keep their old references. Selectors on untouched keys
 * therefore see no change.
 */
const withValueAt = (
  container: unknown,
  [step, ...rest]: readonly (string | number)[],
  value: unknown,
): unknown => {
  // Lists must be copied as lists, since an object spread would turn them into plain objects with
  // numeric keys. Spreading null or undefined gives {}, so a container that is missing from the
  // state is created instead of causing an error.
  const copy = (Array.isArray(container) ? [...container] : { ...(container as object) }) as Record<
    string | number,
    unknown
  >;
  // The last step takes the value itself; any earlier one recurses into the copy, whose inner
  // container is still the old one and is copied in its turn.
  copy[step] = rest.length > 0 ? withValueAt(copy[step], rest, value) : value;
  return copy;
};

export type PersistedUserDataAction =
  | { type: typeof SAVE_NEW_PERSISTED_DATA; path: PersistedDataPath; data: unknown }
  | { type: typeof RESET_PERSISTED_DATA; path: PersistedDataPath };

export const persistedUserData = (
  state = initialState,
  action: PersistedUserDataAction,
): PersistedUserDataState => {
  // This must come before the path is read: a reducer also receives actions of other slices, which
  // may have no `path`, and walking undefined steps would throw.
  if (action.type !== SAVE_NEW_PERSISTED_DATA && action.type !== RESET_PERSISTED_DATA) return state;
  const steps = stepsOf(action.path);
  const known = findDefault(steps);
  // Unknown paths are dropped without an error, and returning the same state means that nothing is
  // notified.
  if (!known) return state;
  // A reset puts in the very object held by the defaults, not a copy. Code that reads a list or
  // map from this state must not change it in place, or it would change the default as well.
  const value = action.type === RESET_PERSISTED_DATA ? known.value : action.data;
  return withValueAt(state, steps, value) as PersistedUserDataState;
};

/**
 * `Path` is inferred from the literal argument, which ties the data to the key:
 * 'skipLessExpenseScreen' accepts a boolean and a text does not compile. This only builds the
 * action; whether the path is known is decided in the reducer.
 */
export const savePersistedData = <Path extends PersistedDataPath>(
  path: Path,
  data: ValueAt<Path>,
): PersistedUserDataAction => ({ type: SAVE_NEW_PERSISTED_DATA, path, data });

/** The intervention for this kind of business use is not offered again. */
export const blacklistIntervention =
  (interventionKey: string): Thunk<void> =>
  (dispatch, getState) => {
    // The default of this map is {}, so a path to a single intervention would be refused by
    // findDefault. That is why the current map is read and saved back whole.
    const path = PERSIST_REDUX_PATHS.blacklistedBusinessInterventions;
    const blacklisted = getState().persistedUserData[path];
    // Earlier marks are kept by the spread, and marking the same key twice leaves the contents as
    // they were.
    dispatch(savePersistedData(path, { ...blacklisted, [interventionKey]: true }));
  };
