/*
 * Draws the categories as a scrolling list below a heading and marks the row whose id is the
 * selected one. It keeps no state of its own: a tap on a row or on its tip goes to the parent's
 * callbacks, and the mark moves once the parent passes a new `selectedCategory`.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import type { FormattedCategory } from '@/services/transactions/categories';
import { EditCategoryItem } from './EditCategoryItem';

type Props = {
  heading: string;
  categories: FormattedCategory[];
  /**
   * Holds an id, not a name, and is compared with `item.id`; null or undefined marks no row.
   */
  selectedCategory?: string | null;
  onSelectCategory: (category: FormattedCategory) => void;
  onOpenTip?: (category: FormattedCategory) => void;
};

/** The categories under their heading; a search that finds none leaves nothing. */
export const EditCategorySection = (props: Props) => {
  const { heading, categories, selectedCategory } = props;
  if (categories.length === 0) return null;
  // `extraData` tells the list that its rows also depend on the selection, which is not part of
  // `data`.
  return (
    <View style={styles.section}>
      <Text
        type="BASE"
        fontWeight="SemiBold"
        accessibilityRole="header"
        level={2}
        style={styles.heading}
      >
        {heading}
      </Text>
      <FlatList
        data={categories}
        extraData={selectedCategory}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <EditCategoryItem
            category={item}
            isSelected={item.id === selectedCategory}
            onSelect={props.onSelectCategory}
            onOpenTip={props.onOpenTip}
          />
        )}
        keyboardShouldPersistTaps="always"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </View>
  );
};

/**
 * The hidden overflow clips the heading's own background to the rounded corners of the section.
 */
const styles = StyleSheet.create({
  section: {
    flexShrink: 1,
    marginTop: 24,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: themeColor.black90,
  },
  heading: { padding: 16, backgroundColor: themeColor.black80 },
  list: { padding: 8 },
});
