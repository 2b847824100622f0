/*
 * Asks for the recommended action cards of one or two tax years, drops what the app cannot draw
 * and stores the rest under their year. The thunk takes the status from pending to succeeded or
 * failed, and a flag set before the first request decides how many years are asked for. Icons are
 * loaded alongside, and the cards do not wait for them.
 */
import { getNonSensitiveErrStringForLogging } from '@/constants/helpers/errors';
import { REDUX_STATUS, type ReduxStatus } from '@/constants/loadStatus';
import { APP_CURR_YEAR, APP_PREV_YEAR } from '@/constants/years';
import type { ActionCardRecord } from '@/contract/records/actionCards';
import { preloadImages } from '@/platform/images';
import { captureSentryException } from '@/services/analytics/sinks';
import { getRecommendedActionCards } from '@/services/api/recommendations';
import {
  SET_RECOMMENDED_ACTIONS_CARD_SEQUENCE,
  UPDATE_ACTION_CENTER_REDUX_STATUS,
  UPDATE_ACTION_CENTER_STATE_INIT,
  UPDATE_CANCELLED_CARDS_LIST,
} from '@/store/actionTypes';
import type { ActionCenterState } from '@/store/slices/actionCenter';
import type { Action, Thunk } from '@/store/storeRef';
import { ACTION_CARD_TYPE, isKnownType, isValidActionCard } from './actionCardRules';

const setRecommendedActionCards = (
  payload: Pick<ActionCenterState, 'recommendedActionCardSequence' | 'loadedYears'>,
): Action => ({ type: SET_RECOMMENDED_ACTIONS_CARD_SEQUENCE, payload });

export const updateCancelledCardsList = (
  payload: Pick<ActionCenterState, 'cancelledCardsList'>,
): Action => ({ type: UPDATE_CANCELLED_CARDS_LIST, payload });

const setStatus = (reduxStatus: ReduxStatus): Action => ({
  type: UPDATE_ACTION_CENTER_REDUX_STATUS,
  payload: { reduxStatus },
});

const validCards = (cards: ActionCardRecord[]): ActionCardRecord[] =>
  cards.flatMap((card) => {
    // The list itself stays even if none of its entries pass, so card_list can be empty but not
    // missing afterwards. Its entries are checked by id alone, not by type.
    if (card.type === ACTION_CARD_TYPE.SECONDARY_MULTIPLE)
      return [{ ...card, card_list: (card.card_list ?? []).filter(isValidActionCard) }];
    return isKnownType(card) && isValidActionCard(card) ? [card] : [];
  });

const iconsOf = (cards: ActionCardRecord[]): string[] =>
  cards
    .flatMap((card) =>
      card.type === ACTION_CARD_TYPE.SECONDARY_MULTIPLE ? (card.card_list ?? []) : [card],
    )
    .flatMap(({ icon }) => icon || []);

const loadYear = async (app_year: number) => {
  const { data } = await getRecommendedActionCards({ app_year });
  return { app_year, cards: data };
};

/** The first load of a process brings both years, later ones the selected year. */
export const fetchRecommendedActionCards =
  (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { actionCenter, appYear } = getState();
    const { isStateInitialized, loadedYears, reduxStatus } = actionCenter;
    // The first load already covers both years, so a second call during it would only repeat the
    // requests. Once a year has been loaded, calls go through even while another is pending.
    const isFirstUnderWay =
      isStateInitialized && loadedYears.length === 0 && reduxStatus === REDUX_STATUS.PENDING;
    if (isFirstUnderWay) return;
    const years = [appYear];
    dispatch(setStatus(REDUX_STATUS.PENDING));
    if (!isStateInitialized) {
      // Set before the answers are in and not taken back on failure, so a retry after a failed
      // first load asks for the selected year alone.
      dispatch({ type: UPDATE_ACTION_CENTER_STATE_INIT, payload: { isStateInitialized: true } });
      years.push(appYear === APP_CURR_YEAR ? APP_PREV_YEAR : APP_CURR_YEAR);
    }
    try {
      // If one of two years fails, neither is stored.
      const answers = await Promise.all(years.map(loadYear));
      // The rejection is swallowed here, so a broken icon cannot turn the status to failed.
      void preloadImages(answers.flatMap(({ cards }) => iconsOf(cards))).catch(() => undefined);
      // Read again after the wait, so that years stored meanwhile by another call are merged
      // instead of overwritten.
      const known = getState().actionCenter;
      const recommendedActionCardSequence = {
        ...known.recommendedActionCardSequence,
        ...Object.fromEntries(answers.map(({ app_year, cards }) => [app_year, validCards(cards)])),
      };
      dispatch(
        setRecommendedActionCards({
          recommendedActionCardSequence,
          loadedYears: [...new Set([...known.loadedYears, ...years])],
        }),
      );
      dispatch(setStatus(REDUX_STATUS.SUCCEEDED));
    } catch (error) {
      const e = getNonSensitiveErrStringForLogging(error);
      captureSentryException(error, 'Error_Fetch_Recommended_Action_Cards', { e });
      dispatch(setStatus(REDUX_STATUS.FAILED));
    }
  };
