/*
 * Draws one card of the deduction carousel: a gradient behind a panel with a heading and count, a
 * strip of merchant logos and a scrolling list of category labels. The question id of the item
 * picks heading, logos and colours from a fixed map, while count and labels come from the item
 * itself. The plural helper is exported because the overlay's title uses the same wording.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { CATEGORY_DETAILS_MAP } from './carouselItems';
import type { CategoriesOfQuestion } from './deductionCategories';

/**
 * Only exactly 1 takes the singular, so 0 gives "deduction categories". The number itself is left
 * to the caller.
 */
export const deductionCategoriesText = (count: number) =>
  `deduction ${count === 1 ? 'category' : 'categories'}`;

/**
 * The caller sets the size. The panel and the list inside it flex, so they need this fixed height
 * to fill.
 */
type Props = { item: CategoriesOfQuestion; width: number; height: number };

export const CategoryCard = ({ item, width, height }: Props) => {
  // There is no fallback: an item whose question id is not in the map would fail on this
  // destructuring.
  const { heading, images, colors } = CATEGORY_DETAILS_MAP[item.questionID];
  // Each label is also the React key of its chip, so labels must not repeat within an item. Every
  // chip but the last gets a comma.
  const { categories } = item;
  return (
    <LinearGradient colors={colors} style={[styles.card, { width, height }]}>
      <View style={styles.panel}>
        <View style={styles.head}>
          <Text fontSize={20} fontWeight="SemiBold" color={themeColor.offBlack} center>
            {heading}
          </Text>
          <Text fontSize={16} fontWeight="Medium" color={themeColor.black80} center>
            {`${categories.length} ${deductionCategoriesText(categories.length)}`}
          </Text>
        </View>
        <View style={styles.merchants}>
          <Text fontSize={12} fontWeight="Medium" center>
            Top merchants in this category
          </Text>
          <View style={styles.logos} aria-hidden>
            {images.map((source, index) => (
              <Image key={`${index + 1}`} source={source} style={styles.logo} />
            ))}
          </View>
        </View>
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={styles.labels}
          showsVerticalScrollIndicator
          persistentScrollbar
          nestedScrollEnabled
        >
          {categories.map((label, index) => (
            <View key={label} style={styles.chip}>
              <Text fontSize={14} color={themeColor.offBlack}>
                {index < categories.length - 1 ? `${label},` : label}
              </Text>
            </View>
          ))}
        </ScrollView>
      </View>
    </LinearGradient>
  );
};

/**
 * The last two digits of the eight-digit colours are opacity: 99 is 60%, so the gradient shows
 * through the panel.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 20, padding: 12 },
  panel: { flex: 1, borderRadius: 14, overflow: 'hidden', backgroundColor: '#FFFFFF99' },
  head: { paddingHorizontal: 12, paddingVertical: 16, gap: 4 },
  merchants: { gap: 10, paddingHorizontal: 8, paddingVertical: 12, backgroundColor: '#121212E6' },
  logos: { flexDirection: 'row', justifyContent: 'space-evenly' },
  logo: { width: 32, height: 32, borderRadius: 8 },
  scroll: { flex: 1 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, padding: 12 },
  chip: {
    borderRadius: 12,
    paddingHorizontal: 10,
    paddingVertical: 4,
    backgroundColor: '#FFFFFFA6',
  },
});
