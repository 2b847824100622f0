/*
 * Lets the user type, pick a suggestion and so narrow both lists. What is typed stays local, while
 * the chosen term lives in the shared review state, where the lists are filtered by it. Typing
 * alone therefore filters nothing: only a pick sets the term, and any further typing clears it.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetter } from '@/constants/helpers/texts';
import type { TransactionRecord } from '@/contract/records/transactions';
import { Touchable } from '@/kit/Buttons';
import { CheckBoxWithTitle } from '@/kit/CheckBox';
import { MatchedText } from '@/kit/MatchedText';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VirtualList } from '@/kit/VirtualList';
import { TransactionSearchInput } from '@/shared/TransactionSearchInput';
import { getSuggestions, type SearchBy } from '../data/reviewLists';
import type { ReviewState } from '../hooks/useReviewTransactions';

const OPTIONS: SearchBy[] = ['merchant', 'category'];

type Props = { review: ReviewState; expenses: readonly TransactionRecord[] };

/** Narrows both lists to one merchant or one category, which is chosen among the suggestions. */
export const SearchBar = ({ review, expenses }: Props) => {
  const { searchBy, searchTerm, setSearchTerm } = review;
  const [typed, setTyped] = useState('');
  // Suggestions are worked out again only when the text, the kind of search or the expenses
  // change. They are drawn from the expenses prop, not from the narrowed lists.
  const suggestions = useMemo(
    () => getSuggestions(typed, searchBy, expenses),
    [typed, searchBy, expenses],
  );
  // Editing drops the earlier choice. If "Bakery" was chosen and one letter is deleted, typed
  // becomes "Baker" and the term becomes empty, so both lists are whole again and the suggestions
  // return.
  const change = (text: string) => {
    setTyped(text);
    setSearchTerm('');
  };
  // Both values must be set: typed puts the full name in the input, and searchTerm filters the
  // lists by exact match and hides the suggestions.
  const choose = (name: string) => {
    setTyped(name);
    setSearchTerm(name);
  };
  // Without a chosen term the bar fills the free height to make room for suggestions. With one it
  // shrinks to the input and the options, leaving the space to other content.
  return (
    <View style={searchTerm ? undefined : searchStyles.fill}>
      <TransactionSearchInput
        autoFocus
        placeholder={`Search by ${searchBy}...`}
        value={typed}
        onChangeText={change}
      />
      <View role="radiogroup" style={searchStyles.options}>
        {OPTIONS.map((option) => (
          <CheckBoxWithTitle
            key={option}
            isRadio
            isBordered={false}
            title={`by ${option}`}
            textStyle={searchStyles.optionText}
            checked={option === searchBy}
            onPress={() => review.setSearchBy(option)}
            containerStyle={searchStyles.option}
          />
        ))}
      </View>
      {searchTerm ? null : (
        <View style={searchStyles.fill}>
          <VirtualList
            data={suggestions}
            keyExtractor={(name) => name}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) => (
              <Touchable onPress={() => choose(item)} style={searchStyles.row}>
                <MatchedText text={item} searched={typed.trim()} />
              </Touchable>
            )}
            ListEmptyComponent={
              <Text center color={themeColor.silver} style={searchStyles.none}>
                {capitalizeFirstLetter(searchBy)}
                {searchBy === 'merchant' ? ' name' : ''} not found
              </Text>
            }
          />
        </View>
      )}
    </View>
  );
};

const searchStyles = StyleSheet.create({
  fill: { flex: 1 },
  options: { flexDirection: 'row', gap: 12, marginTop: 12 },
  option: { flex: 1, backgroundColor: 'transparent', paddingVertical: 4, paddingHorizontal: 0 },
  optionText: { fontSize: 16 },
  row: {
    justifyContent: 'center',
    minHeight: 52,
    borderBottomWidth: 1,
    borderBottomColor: themeColor.cardBlack,
  },
  none: { marginTop: 32 },
});
