/*
 * Renders one tappable card per IRS category that lacks details, with the summed amount of its
 * deductions. The map supplies keys and amounts, while a card looks up its own name and image in
 * the taxonomy. A tap is logged and then handed to the parent, which does the navigating.
 */
import { Image, StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { useSelector } from '@/store/useSelector';
import { SCREEN_VIEWS } from '../screenViews';

type CardProps = { category: string; amount: number; onPress: () => void };

const CategoryCard = ({ category, amount, onPress }: CardProps) => {
  // The key has to exist in the taxonomy: an unknown one gives undefined, and the destructuring
  // would throw.
  const { name, image } = useSelector(
    (state) => state.categoryTaxonomy.deduction_categories[category],
  );
  // The image is optional and decorative, so it is no accessibility element of its own.
  return (
    <Touchable onPress={onPress} style={cardStyles.card}>
      {image ? <Image source={{ uri: image }} accessible={false} style={cardStyles.image} /> : null}
      <View style={cardStyles.texts}>
        <Text fontWeight="SemiBold">{name}</Text>
        <Text type="S" color={themeColor.silver}>
          {CurrencyNumberFormatNoDec(amount)}
        </Text>
      </View>
      <Text type="S" fontWeight="SemiBold" color={themeColor.velmorGreen}>
        Add Details
      </Text>
    </Touchable>
  );
};

type Props = {
  /** By IRS category, with the amount of its deductions. */
  missing: ReadonlyMap<string, number>;
  onBackPress: () => void;
  onChoose: (category: string) => void;
};

export const CategoryCards = ({ missing, onBackPress, onChoose }: Props) => {
  // Logged before `onChoose`, as that leaves for another screen.
  const choose = (category: string) => {
    logClickEvent({
      short_desc: '',
      text: '',
      type: '',
      screen: SCREEN_VIEWS.DetailsNeeded,
      extraParams: { category },
    });
    onChoose(category);
  };
  // A map iterates in insertion order, so the cards stand in the order in which the expenses first
  // mention their categories, not by name or amount.
  return (
    <VelmorScreen withBack withoutLogo onBackPress={onBackPress} scrollableChildren>
      <Text type="H6" fontWeight="Bold" accessibilityRole="header">
        Details needed
      </Text>
      <Text color={themeColor.silver} style={cardStyles.explanation}>
        Additional information is needed for your deductions in these IRS categories.
      </Text>
      {[...missing].map(([category, amount]) => (
        <CategoryCard
          key={category}
          category={category}
          amount={amount}
          onPress={() => choose(category)}
        />
      ))}
    </VelmorScreen>
  );
};

/**
 * `texts` takes the free width, which pushes 'Add Details' to the right edge.
 */
const cardStyles = StyleSheet.create({
  explanation: { marginTop: 4, marginBottom: 24 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  image: { width: 30, height: 30, resizeMode: 'contain' },
  texts: { flex: 1 },
});
