/*
 * Lays out the sales part of the tax planning screen: a picture, a row of three aims, a heading
 * between two lines and a card of bullet points. The content sits in constant arrays that are
 * mapped to views, so wording can change without touching the layout. The component has no props
 * or state, and its gradient is exported for the screen's title to share.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { GradientText } from '@/kit/GradientText';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

/**
 * `as const` keeps the orientation as the literal 'VERTICAL' and the colours as a fixed pair,
 * instead of widening them to string and array types when the object is spread into
 * `GradientText`.
 */
export const GRADIENT = {
  gradientColors: [themeColor.velmorGreen, themeColor.velmorYellow],
  alternateColor: themeColor.velmorGreen,
  gradientOrientation: 'VERTICAL',
} as const;

/**
 * Kept in sentence case; the `capitals` style turns it into upper case on display.
 */
const HEADING = 'You’ll be able to';

/**
 * `Drawing` is capitalised because JSX takes lower-case tags for built-in elements. Each title is
 * also the React key and must stay unique in this list; its line break forces two lines under the
 * drawing.
 */
const AIMS = [
  { Drawing: assetIndex.MinimizeTaxes, title: 'Save on\n taxes' },
  { Drawing: assetIndex.Retirement, title: 'Retirement\n Planning' },
  { Drawing: assetIndex.AvoidPenalties, title: 'Avoid\n Penalties' },
];

/**
 * Titles serve as keys here as well, so two points must not share one.
 */
const POINTS = [
  {
    title: 'Reduce your tax liability',
    text: 'Discover more deductions and credits to\nreduce your tax liability and save more.',
  },
  {
    title: 'Avoid penalties from IRS',
    text: "Ensure you're adhering to tax laws and\nregulations to avoid penalties.",
  },
  {
    title: 'Retirement planning',
    text: 'Put your money in 401k/IRAs instead of paying the IRS.',
  },
  {
    title: 'Get personalized suggestions',
    text: 'Receive suggestions specific to your tax\nsituation & answers to your questions.',
  },
];

/** What a session with a CPA brings. */
export const Benefits = () => (
  <>
    <Image source={assetIndex.CPAChat} resizeMode="contain" style={styles.picture} />
    <View style={styles.aims}>
      {AIMS.map(({ Drawing, title }) => (
        <View key={title} style={styles.aim}>
          <Drawing width={48} height={48} />
          <Text type="S" fontWeight="Bold" center>
            {title}
          </Text>
        </View>
      ))}
    </View>
    <View style={styles.heading}>
      <View style={styles.line} />
      <GradientText
        {...GRADIENT}
        type="S"
        fontWeight="Bold"
        accessibilityRole="header"
        level={2}
        style={styles.capitals}
      >
        {HEADING}
      </GradientText>
      <View style={styles.line} />
    </View>
    <View style={styles.card}>
      {POINTS.map(({ title, text }) => (
        <View key={title} style={styles.point}>
          <Icon type="BULLET_POINT" size="XS" color={themeColor.velmorGreen} />
          <View style={styles.text}>
            <Text fontWeight="Bold">{title}</Text>
            <Text type="S" color={themeColor.silver}>
              {text}
            </Text>
          </View>
        </View>
      ))}
    </View>
  </>
);

/**
 * The picture is 400 wide but never wider than its parent: in a parent of 350 it becomes 350,
 * while the height stays 220 and `contain` preserves the proportions. `flex: 1` gives the aims
 * equal shares of the row and makes a point's text wrap beside its bullet.
 */
const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 400, maxWidth: '100%', height: 220, marginVertical: 16 },
  aims: { flexDirection: 'row', justifyContent: 'space-around' },
  aim: { flex: 1, alignItems: 'center', gap: 8 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    marginTop: 40,
    marginBottom: 16,
  },
  capitals: { textTransform: 'uppercase' },
  line: { width: 40, height: 1, backgroundColor: themeColor.velmorGreen },
  card: { gap: 32, padding: 20, borderRadius: 16, backgroundColor: themeColor.black90 },
  point: { flexDirection: 'row', gap: 12 },
  text: { flex: 1, gap: 4 },
});
