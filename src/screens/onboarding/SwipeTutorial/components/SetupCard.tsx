/*
 * Draws one card of the journey: an image, a heading, a thin rule that fades at both ends, and
 * ticked bullets. The card's index decides its outer margins, so it has to agree with the card's
 * place in the row. Bullets are keyed by their text, which must therefore be unique within a card.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import type { JourneyCard } from '../data/journeyCards';

/**
 * Matches the third entry of defaultCardConfig; a longer list needs a higher value here, or the
 * wrong card loses its right margin.
 */
const LAST_INDEX = 2;
/**
 * The appended 60 is a hex alpha, 96 of 255 or about 38%, which works only on a six-digit hex
 * colour.
 */
const RULE = [themeColor.offBlack, `${themeColor.white}60`, themeColor.offBlack] as const;

export const SetupCard = ({ item }: { item: JourneyCard }) => (
  <View
    style={[
      cardStyles.card,
      item.index === 0 && cardStyles.first,
      item.index === LAST_INDEX && cardStyles.last,
    ]}
  >
    <Image source={item.image} resizeMode="cover" style={cardStyles.image} />
    <Text center fontWeight="SemiBold" style={cardStyles.heading}>
      {item.heading}
    </Text>
    <LinearGradient
      colors={RULE}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={cardStyles.rule}
    />
    {item.bullets.map((bullet) => (
      <View key={bullet} style={cardStyles.bullet}>
        <Icon type="TICK_COLORED" size="XS" color={themeColor.velmorGreen} />
        <Text style={cardStyles.bulletText}>{bullet}</Text>
      </View>
    ))}
  </View>
);

/**
 * Hidden overflow clips the image to the rounded corners, and flex on the bullet text makes long
 * lines wrap beside the tick.
 */
const cardStyles = StyleSheet.create({
  card: {
    flex: 1,
    marginVertical: 34,
    marginHorizontal: 10,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: themeColor.black70,
    backgroundColor: themeColor.offBlack,
    overflow: 'hidden',
  },
  first: { marginLeft: 0 },
  last: { marginRight: 0 },
  image: { width: '100%', height: 184 },
  heading: { marginTop: 10, marginHorizontal: 16, fontSize: themefonts.font20, lineHeight: 28 },
  rule: { height: 1, marginVertical: 12, marginHorizontal: 16 },
  bullet: { flexDirection: 'row', gap: 12, marginHorizontal: 20, marginBottom: 10 },
  bulletText: { flex: 1, fontSize: themefonts.font14, lineHeight: 20 },
});
