/*
 * Holds the state and actions behind the bank search, shared by its loader, error and list
 * screens. On mount it asks for the bank list and a link token; the list then comes back through
 * the store and is filtered by the search text. A chosen bank first needs a token of its own,
 * fetched under a loading overlay, before GO_TO_PLAID is sent. Scrolling and focus are kept in
 * useFoldingHeader, which needs to know how many banks are shown.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { FlatList, LayoutChangeEvent, TextInput } from 'react-native';
import {
  interpolate,
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { sortInputFirst } from '@/constants/helpers/texts';
import { sleep } from '@/constants/helpers/timing';
import { OVERLAY_TYPE, REDUX_STATUS } from '@/constants/loadStatus';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { Bank } from '@/contract/records/banks';
import { useLevelsSubscriber } from '@/flows/levels/context';
import { useBackHandler, useIfInFront } from '@/kit/hooks';
import type { ScreenOverlayProps } from '@/kit/VelmorScreen';
import { fetchPlaidLinkTokenIfNeeded } from '@/services/actions/linkToken';
import { logClickEvent, trackScreenOpen } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { getPlaidLinkToken } from '@/services/api/accounts';
import { dispatch, getState } from '@/store/storeRef';
import { useSelector } from '@/store/useSelector';
import { getBankListDataIfNeeded } from './bankListActions';
import { countVisibleRows, getExtraBottomPadding, HEADER_SCROLL_DISTANCE } from './layout';

const NAME = APP_ROUTE_NAMES.Levels.BankSearch;
const HIDDEN: ScreenOverlayProps = { overlayType: OVERLAY_TYPE.NONE, isVisible: false };

/**
 * The reason becomes part of the event name, as in getPlaidLinkTokenForNew_failed.
 */
const reportMissingToken = (reason: 'empty_link_token' | 'failed') =>
  captureSentryEvent(`getPlaidLinkTokenForNew_${reason}`, { screen: NAME });

/** The link token of one bank; none when it cannot be had. */
const fetchBankToken = async (plaid_customization_name: string): Promise<string | undefined> => {
  try {
    const { data } = await getPlaidLinkToken({ plaid_customization_name });
    // An answer without a token goes on to the report below and then ends in undefined like a
    // failed request, so the caller has one case to check.
    if (data.link_token) return data.link_token;
    reportMissingToken('empty_link_token');
  } catch {
    reportMissingToken('failed');
  }
};

/**
 * Ties the list's scroll position to the header and the screen's title. The title in the bar fades
 * in over the same 82 points in which the header folds up.
 */
const useFoldingHeader = (isSearchEmpty: boolean, shownBanks: number) => {
  const listRef = useRef<FlatList<Bank>>(null);
  const inputRef = useRef<TextInput>(null);
  const scrollY = useSharedValue(0);
  const titleOpacity = useDerivedValue(() =>
    interpolate(scrollY.value, [0, HEADER_SCROLL_DISTANCE], [0, 1], 'clamp'),
  );
  // Until the list has been measured this is 0, which gives no extra padding.
  const [visibleRows, setVisibleRows] = useState(0);
  const scrollTo = (offset: number) => listRef.current?.scrollToOffset({ offset, animated: true });

  return {
    listRef,
    inputRef,
    scrollY,
    titleOpacity,
    extraBottomPadding: getExtraBottomPadding(visibleRows, shownBanks),
    handleScroll: useAnimatedScrollHandler(({ contentOffset }) => {
      scrollY.value = contentOffset.y;
    }),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      // Keeps the first positive count, so a list that later shrinks, as when the keyboard opens,
      // does not change the padding. A list 680 points high gives (680 - 152) / 88 = 6 rows; with
      // 2 banks found, the padding is 4 * 88 = 352.
      if (visibleRows <= 0) setVisibleRows(countVisibleRows(nativeEvent.layout.height));
    },
    // Folds the header up so that the field sits at the top while the user types.
    onInputFocus: () => scrollTo(HEADER_SCROLL_DISTANCE),
    onInputBlur: () => {
      // Unfolds the header again, but not while a search is on or the list has moved past the
      // fold, where it would lose the user's place. From 82 it returns to 0; from 300 it stays.
      if (isSearchEmpty && scrollY.value <= HEADER_SCROLL_DISTANCE) scrollTo(0);
    },
    // A drag closes the keyboard, and that blur runs onInputBlur too.
    handleOnScrollBeginDrag: () => inputRef.current?.blur(),
  };
};

export const useBankSearch = () => {
  const ifInFront = useIfInFront();
  const { send } = useLevelsSubscriber();
  const { data: banks, status } = useSelector(({ bankList }) => bankList);
  const [searchText, setSearchText] = useState('');
  const [overlay, setOverlay] = useState(HIDDEN);
  // An empty search hands on the stored list in its own order, without sorting.
  const filteredList = useMemo(
    () => (searchText === '' ? banks : sortInputFirst(searchText, banks, 'display_name')),
    [banks, searchText],
  );
  const header = useFoldingHeader(searchText === '', filteredList.length);
  // The failed status also changes how clicks are logged below and whether a way back is sent
  // along.
  const hasFailed = status === REDUX_STATUS.FAILED;

  const fetchBankListData = () => void dispatch(getBankListDataIfNeeded());
  useEffect(() => {
    void dispatch(getBankListDataIfNeeded());
    dispatch(fetchPlaidLinkTokenIfNeeded());
  }, []);
  useFocusEffect(
    useCallback(() => {
      // The status is read from the store at the moment of focus, because this callback is made
      // once and would otherwise keep the status of the first render. After a failure the error
      // screen tracks its own opening.
      if (getState().bankList.status !== REDUX_STATUS.FAILED) trackScreenOpen('bankselection');
    }, []),
  );

  const onBackPress = () => {
    logClickEvent({
      short_desc: hasFailed ? 'bankapierrorscreen_back' : 'bankselection_back',
      text: '',
      type: CLICK_EVENT_TYPE.BACK,
    });
    send('PREV');
  };
  // The device's back button takes the same path as the one in the header, logging included.
  useBackHandler(onBackPress);

  // The time in the key makes a later opening differ from an earlier one. It is set after the
  // spread, so no field can replace it.
  const goToPlaid = (fields?: object) =>
    send('GO_TO_PLAID', { ...fields, invokeKey: `${NAME}${Date.now()}` });

  const openPlaidNormally = (title: string) => {
    const type = hasFailed ? CLICK_EVENT_TYPE.SECONDARY : CLICK_EVENT_TYPE.TERTIARY;
    logClickEvent({ short_desc: 'searchonplaid', text: title, type });
    // Naming this level lets a closed link come back here; a list that failed is nothing to return to.
    goToPlaid(hasFailed ? undefined : { prevState: NAME });
  };

  const openPlaidWithToken = async (plaid_customization_name: string, display_name: string) => {
    logClickEvent({
      short_desc: 'bankselect',
      text: searchText,
      type: CLICK_EVENT_TYPE.LIST_ITEM,
      extraParams: { selectedOption: display_name },
    });
    setOverlay({ overlayType: OVERLAY_TYPE.LOADING, isVisible: true });
    const newAccountLinkToken = await fetchBankToken(plaid_customization_name);
    setOverlay(HIDDEN);
    // The overlay has to be gone before the link's own window opens.
    await sleep(0);
    // The user may have left during the request, so the outcome goes through ifInFront instead of
    // being acted on directly.
    ifInFront(() => {
      if (newAccountLinkToken) goToPlaid({ newAccountLinkToken });
      else setOverlay({ overlayType: OVERLAY_TYPE.ERROR, isVisible: true });
    });
  };

  const hideOverlay = () => setOverlay(HIDDEN);

  // The overlay's button title and handler are put in here because the overlay states above hold
  // just a type and a visibility.
  return {
    ...header,
    send,
    filteredList,
    status,
    searchText,
    setSearchText,
    overlay: { buttonTitle: 'Go Back', onButtonPress: hideOverlay, ...overlay },
    hideOverlay,
    openPlaidNormally,
    openPlaidWithToken,
    onBackPress,
    fetchBankListData,
  };
};

/**
 * Derived from the hook, so a field added to its result reaches the screens without a second
 * declaration.
 */
export type BankSearchState = ReturnType<typeof useBankSearch>;
