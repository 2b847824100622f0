/*
 * Lays out a learning card in one scrolling column: picture, name, tip and then the example
 * slides. Spacing and text width depend on the window's height.
 */
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { LearningCard } from '@/contract/records/categoryTaxonomy';
import { Text } from '@/kit/Text';
import { themefonts } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { ExampleCards } from './ExampleCards';

const LOW_WINDOW = 800;
/**
 * One shared array, so that a card without examples passes on the same value at each render.
 */
const NONE: string[] = [];

/** A learning card in full: what to know about a kind of expense, with examples. */
export const TaxTip = ({ cardDetails }: { cardDetails: LearningCard }) => {
  const { name, tax_tip, image, deductibles = NONE, non_deductibles = NONE } = cardDetails;
  const { width, height } = useWindowDimensions();
  // A height of 799 is low and 800 is not. A low window gets the full text width and a gap of 20
  // instead of 28, which saves height.
  const isLow = height < LOW_WINDOW;
  // An `undefined` image takes no space, while another empty value such as null keeps the box
  // blank. At a width of 400 the box is about 227 high.
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
      {image === undefined ? null : (
        <View style={{ width, height: width * 0.567 }}>
          {image ? (
            <Image source={{ uri: image }} resizeMode="contain" style={styles.picture} />
          ) : null}
        </View>
      )}
      <Text
        fontSize={themefonts.font24}
        fontWeight="SemiBold"
        center
        accessibilityRole="header"
        level={2}
        style={styles.name}
      >
        {name}
      </Text>
      <Text type="BASE" center style={[styles.tip, !isLow && styles.narrow]}>
        {tax_tip}
      </Text>
      <View style={{ height: isLow ? 20 : 28 }} />
      <ExampleCards {...{ name, deductibles, non_deductibles }} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  picture: { flex: 1 },
  name: { marginTop: 8 },
  tip: { marginTop: 8, marginHorizontal: MARGIN_SIDE },
  narrow: { width: '85%' },
});
