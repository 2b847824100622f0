/*
 * Lists the suggestions for the typed text, each with its name, the matched part handled by
 * MatchedText, and its entity at the right. A press hands the whole suggestion back to the parent,
 * which runs the search.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kit/Buttons';
import { MatchedText } from '@/kit/MatchedText';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { SearchSuggestion } from '../filters/suggestions';

type Props = {
  suggestions: readonly SearchSuggestion[];
  searchQuery: string;
  onChoose: (suggestion: SearchSuggestion) => void;
};

/** Merchants and categories that the typed text may mean. */
export const SuggestionList = ({ suggestions, searchQuery, onChoose }: Props) => {
  if (suggestions.length === 0)
    return (
      <Text center color={themeColor.silver} style={listStyles.none}>
        No results found
      </Text>
    );
  // With "handled", a tap on a row counts even while the keyboard is open; by default the first
  // tap would only close the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={listStyles.list}>
      {suggestions.map((suggestion) => {
        // The key joins entity and name, since the same name may appear under two entities and
        // would then not be unique alone.
        const { entity, name } = suggestion;
        return (
          <Touchable
            key={`${entity} ${name}`}
            onPress={() => onChoose(suggestion)}
            style={listStyles.row}
          >
            <View style={listStyles.name}>
              <MatchedText text={name} searched={searchQuery} />
            </View>
            <Text type="S" isItalic color={themeColor.silver}>
              {entity}
            </Text>
          </Touchable>
        );
      })}
    </ScrollView>
  );
};

const listStyles = StyleSheet.create({
  none: { marginTop: 32 },
  list: { marginTop: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    borderBottomWidth: 1,
    borderBottomColor: themeColor.cardBlack,
  },
  name: { flex: 1 },
});
