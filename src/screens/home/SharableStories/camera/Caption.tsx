/*
 * Draws the words of a story over the picture in one of two layouts, a card on tablets and an
 * ellipse on phones. The choice is made once, as the module loads; both layouts hand the parts to
 * Words, which sets them as one running text.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';
import { themeColor, themefonts, themeObject } from '@/kit/theme';
import { isTablet } from '@/platform/device';
import type { CaptionPart } from './caption';

const { Ellipse } = assetIndex;

type Props = { parts: CaptionPart[] };

/**
 * Later styles win, so on a tablet onCard turns both kinds of words black, and only the weight,
 * 400 against 300, still tells them apart.
 */
const Words = ({ parts }: Props) => (
  <Text center accessibilityRole="header" style={styles.words}>
    {parts.map(({ text, isEmphasised }, place) => (
      <Text
        key={place}
        fontFamily={themeObject.fontKalam}
        fontSize={themefonts.font22}
        style={[isEmphasised ? styles.emphasised : styles.plain, isTablet && styles.onCard]}
      >
        {text}
      </Text>
    ))}
  </Text>
);

/**
 * The card is placed absolutely and adds no height, so the band alone makes the place 120 high; a
 * taller card grows upwards from 24 above the edge.
 */
const OnTablet = ({ parts }: Props) => (
  <View style={styles.place}>
    <View style={[styles.band, styles.shadow]} />
    <View style={[styles.card, styles.shadow]}>
      <Words parts={parts} />
    </View>
  </View>
);

/**
 * The content sets the height, and the ellipse stretches to fill it, whatever its own proportions.
 */
const OnPhone = ({ parts }: Props) => (
  <View style={styles.place}>
    <View style={StyleSheet.absoluteFill}>
      <Ellipse width="100%" height="100%" preserveAspectRatio="none" />
    </View>
    <View style={styles.content}>
      <Image source={assetIndex.velmorStories} style={styles.logo} />
      <Words parts={parts} />
    </View>
  </View>
);

/** What the story says, along the lower edge of the picture. */
export const Caption = isTablet ? OnTablet : OnPhone;

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  content: {
    alignItems: 'center',
    gap: 8,
    paddingTop: 40,
    paddingBottom: 16,
    paddingHorizontal: 24,
  },
  logo: { width: 140, height: 24 },
  words: { fontSize: themefonts.font22, lineHeight: 26 },
  plain: { color: themeColor.silver, fontWeight: '300' },
  emphasised: { color: themeColor.white, fontWeight: '400' },
  onCard: { color: themeColor.black },
  band: { height: 120, backgroundColor: themeColor.white },
  card: {
    position: 'absolute',
    left: 24,
    bottom: 24,
    maxWidth: '80%',
    padding: 16,
    borderRadius: 16,
    backgroundColor: themeColor.white,
  },
  shadow: { boxShadow: '0px 2px 12px rgba(0, 0, 0, 0.25)' },
});
