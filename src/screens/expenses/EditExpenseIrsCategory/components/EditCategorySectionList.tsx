/*
 * Shows the category groups as folding sections and reports selections, tips and upward scrolling
 * to its owner. It keeps two separate fold states: outside a search it remembers the one open
 * group, and during a search it remembers which results were closed. A change of the search value
 * resets these and, when the search is empty, brings the group of the selected category into view.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { useEffectEvent } from '@/platform/effectEvent';
import { logClickEvent } from '@/services/analytics/events';
import type { FormattedCategory } from '@/services/transactions/categories';
import { getInitialGroupIndex, type IrsCategoryGroup } from '../data/categoryGroups';
import { EditCategoryItem } from './EditCategoryItem';

type Props = {
  groups: IrsCategoryGroup[];
  searchValue: string;
  selectedCategory?: string | null;
  onSelectCategory: (category: FormattedCategory) => void;
  onOpenTip: (category: FormattedCategory) => void;
  /** Told when the list moves back towards its top. */
  onScrollUp?: () => void;
};

/**
 * Together with the gap this gives the distance from one closed group to the next, 56 + 24 = 80.
 * Both the styles and the initial scroll position use these numbers, so they must describe the
 * real layout.
 */
const HEADER_HEIGHT = 56;
const GROUP_GAP = 24;
/**
 * With a last offset of 120, a move to 118 is ignored and a move to 116 counts as scrolling up.
 */
const SCROLLED_UP_BY = 3;

/**
 * Takes the state that the group is about to have, not the one it had before the press.
 */
const logChange = (title: string, isOpen: boolean, isInSearchMode: boolean) =>
  logClickEvent({
    short_desc: `EditCategoryListItem-${isOpen ? 'open' : 'close'}`,
    text: title,
    type: CLICK_EVENT_TYPE.TAB,
    extraParams: { isInSearchMode },
  });

const GroupHeader = (props: { title: string; isOpen: boolean; onPress: () => void }) => (
  <Touchable
    accessibilityLabel={props.title}
    aria-expanded={props.isOpen}
    onPress={props.onPress}
    style={[listStyles.header, props.isOpen && listStyles.openHeader]}
  >
    <Text type="BASE" fontWeight="SemiBold" numberOfLines={1} style={listStyles.title}>
      {props.title}
    </Text>
    <Icon
      type={props.isOpen ? Icon.TYPE.CHEVRON_UP : Icon.TYPE.CHEVRON_DOWN}
      color={themeColor.white}
    />
  </Touchable>
);

/** The categories in groups. One group is open at a time, except for what a search has found. */
export const EditCategorySectionList = (props: Props) => {
  const { groups, searchValue, selectedCategory, onScrollUp } = props;
  const isInSearchMode = searchValue !== '';
  // The index falls back to 0, so with no groups at all the lookup gives undefined and nothing is
  // open.
  const initialGroup = (): string | undefined =>
    groups[getInitialGroupIndex(groups, selectedCategory)]?.title;
  const [openGroup, setOpenGroup] = useState(initialGroup);
  // Results start open, so it is enough to remember the exceptions.
  const [closedResults, setClosedResults] = useState<readonly string[]>([]);
  const list = useRef<ScrollView>(null);
  // A ref, because a new offset needs no render.
  const lastOffset = useRef(0);

  const showResults = useEffectEvent(() => {
    setClosedResults([]);
    // Search results stay where they are; opening the initial group and scrolling to it belong to
    // the full list.
    if (isInSearchMode) return;
    setOpenGroup(initialGroup());
    // The target is the one open group and those before it are closed, so each of them takes 80: a
    // group at index 3 starts at 240.
    const y = (HEADER_HEIGHT + GROUP_GAP) * getInitialGroupIndex(groups, selectedCategory);
    // Waits for a frame so that the newly opened group can be laid out before the jump. The
    // returned cleanup cancels the jump if the search changes or the list unmounts first.
    const frame = requestAnimationFrame(() => list.current?.scrollTo({ y, animated: false }));
    return () => cancelAnimationFrame(frame);
  });
  // Depends on the search value alone, so picking a category does not refold or move the list. The
  // arrow returns the result of the call, which is how React gets the cleanup.
  useEffect(() => showResults(), [searchValue]);

  const isOpen = (title: string) =>
    isInSearchMode ? !closedResults.includes(title) : title === openGroup;

  // Outside a search, opening a group replaces the open one and closing it leaves none open.
  // During a search each group folds on its own.
  const toggle = (title: string) => {
    const opens = !isOpen(title);
    logChange(title, opens, isInSearchMode);
    if (!isInSearchMode) setOpenGroup(opens ? title : undefined);
    else if (opens) setClosedResults(closedResults.filter((closed) => closed !== title));
    else setClosedResults([...closedResults, title]);
  };

  // Compares with the previous event and not with a starting point, so a slow drift of 2 per event
  // does not count, however long it lasts.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (y < lastOffset.current - SCROLLED_UP_BY) onScrollUp?.();
    lastOffset.current = y;
  };

  return (
    <ScrollView
      ref={list}
      showsVerticalScrollIndicator={false}
      // A browser has no keyboard on the screen that a first tap would have to put away.
      keyboardShouldPersistTaps={Platform.OS === 'web' ? 'handled' : 'never'}
      onScroll={onScrollUp && onScroll}
      scrollEventThrottle={16}
      style={listStyles.list}
      contentContainerStyle={listStyles.content}
    >
      {groups.map(({ title, data }) => (
        <View key={title} style={listStyles.group}>
          <GroupHeader title={title} isOpen={isOpen(title)} onPress={() => toggle(title)} />
          {isOpen(title) ? (
            <View role="radiogroup" aria-label={title}>
              {data.map((category, index) => (
                <EditCategoryItem
                  key={category.id}
                  category={category}
                  isSelected={category.id === selectedCategory}
                  isLast={index === data.length - 1}
                  onSelect={props.onSelectCategory}
                  onOpenTip={props.onOpenTip}
                />
              ))}
            </View>
          ) : null}
        </View>
      ))}
    </ScrollView>
  );
};

const listStyles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: 24 },
  group: { marginTop: GROUP_GAP },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEADER_HEIGHT,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: themeColor.black80,
  },
  openHeader: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  title: { flex: 1 },
});
