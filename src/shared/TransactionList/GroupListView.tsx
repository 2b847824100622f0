/*
 * Shows the expenses by merchant in a virtual list. The context's expenses are grouped, the open
 * groups add their rows and perhaps a suggestion, and the resulting flat entries are drawn by
 * kind. Only the names of open groups are kept as state.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStable } from '@/kit/hooks/useStable';
import { themeColor } from '@/kit/theme';
import { useTransactionListContext } from './context';
import { FirstSuggestion } from './FirstSuggestion';
import {
  type GroupEntry,
  getGroupEntries,
  groupByMerchant,
  isSameEntry,
  keyOfEntry,
} from './groups';
import { MerchantRow } from './MerchantRow';
import { SingleTransactionItem } from './SingleTransactionItem';
import { useSameList } from './useSameList';
import { VirtualRows } from './VirtualRows';

const NONE_OPEN: ReadonlySet<string> = new Set();

const MerchantSuggestion = ({ name }: { name: string }) => {
  // Looks the merchant up by name in the current expenses; if the group is gone, the row is
  // undefined and no badge is drawn.
  const { expenses } = useTransactionListContext();
  return (
    <View style={groupStyles.suggestion}>
      <FirstSuggestion row={groupByMerchant(expenses).get(name)?.rows[0]} />
    </View>
  );
};

const kindOf = ({ kind }: GroupEntry) => kind;

/** One row for each merchant, which opens into the merchant's transactions. */
export const GroupListView = () => {
  const { expenses, showSuggestion } = useTransactionListContext();
  const [openGroups, setOpenGroups] = useState(NONE_OPEN);
  const { toggle } = useStable({
    toggle: (name: string) => {
      // A copy, since the initial set is shared and the memo below notices only a new object.
      const next = new Set(openGroups);
      // delete returns true if the name was there. With A open, toggling A leaves none open, and
      // toggling B leaves A and B open.
      if (!next.delete(name)) next.add(name);
      setOpenGroups(next);
    },
  });
  const groups = groupByMerchant(expenses);
  const entries = useMemo(
    () => getGroupEntries(groups, openGroups, showSuggestion),
    [groups, openGroups, showSuggestion],
  );

  // Created once, so the list gets the same function at each render. It keeps the toggle of the
  // first render, which works only because useStable lets that one reach the current openGroups.
  const [renderEntry] = useState(() => ({ item }: { item: GroupEntry }) => {
    if (item.kind === 'row') return <SingleTransactionItem id={item.id} isInGroup />;
    if (item.kind === 'suggestion') return <MerchantSuggestion name={item.name} />;
    return <MerchantRow {...item} onToggle={toggle} />;
  });

  return (
    <VirtualRows
      entries={useSameList(entries, isSameEntry)}
      keyOf={keyOfEntry}
      kindOf={kindOf}
      renderEntry={renderEntry}
    />
  );
};

const groupStyles = StyleSheet.create({
  suggestion: { backgroundColor: themeColor.defaultBGColor },
});
