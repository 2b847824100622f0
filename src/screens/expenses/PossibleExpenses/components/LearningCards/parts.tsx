/*
 * Supplies the pieces from which both learning pages are built: the covering frame, the top bar
 * and the blocks of content. They hold no state and draw from their props and the window size. A
 * page asks hasExamples before it mounts Examples, because Examples itself does not check for
 * empty lists.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { assetIndex } from '@/assets/images';
import type { LearningCard } from '@/contract/records/categoryTaxonomy';
import { BUTTON_TO_EDGE } from '@/kit/BottomContainer';
import { Touchable } from '@/kit/Buttons';
import { ScreenCover } from '@/kit/Layers';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { SafeArea } from '@/kit/VelmorScreen/SafeArea';
import { ExampleCards } from '@/shared/LearningTaxTip';

const { DownArrow } = assetIndex;

/**
 * Height as a share of the width: a window 400 wide gives 226.8, of which the vertical padding of
 * 40 on each side leaves 146.8 for the image.
 */
const PICTURE_SHAPE = 0.567;
const TALL_WINDOW = 800;
/**
 * Stands in for a list that is undefined; a null list would not get this default and would fail on
 * length.
 */
const NONE: string[] = [];

export type IntroProps = {
  cardDetails: LearningCard;
  onClose: () => void;
  onBackPress: () => unknown;
};

export const hasExamples = ({ deductibles = NONE, non_deductibles = NONE }: LearningCard) =>
  deductibles.length + non_deductibles.length > 0;

/** A page over the whole review. */
export const IntroPage = ({ children }: { children: ReactNode }) => (
  <ScreenCover>
    <SafeArea style={partStyles.page}>{children}</SafeArea>
  </ScreenCover>
);

/**
 * The title's right margin of 32 equals the back button's width, so the text is centred in the
 * whole bar. The down arrow is turned by 90 degrees to point left.
 */
export const TopBar = ({ title, onBackPress }: { title?: string; onBackPress: () => unknown }) => (
  <View style={partStyles.top}>
    <Touchable accessibilityLabel="Back" onPress={onBackPress} style={partStyles.back}>
      <DownArrow width={32} height={32} />
    </Touchable>
    <Text fontWeight="SemiBold" center style={partStyles.title}>
      {title}
    </Text>
  </View>
);

/**
 * Takes the full window width, not the parent's, and takes no space at all when there is no image.
 */
export const Picture = ({ image }: Pick<LearningCard, 'image'>) => {
  const { width } = useWindowDimensions();
  if (!image) return null;
  return (
    <View style={[partStyles.picture, { width, height: width * PICTURE_SHAPE }]}>
      <Image source={{ uri: image }} resizeMode="contain" style={partStyles.image} />
    </View>
  );
};

export const Name = ({ name, style }: { name: string; style?: StyleProp<TextStyle> }) => (
  <Text
    fontSize={themefonts.font24}
    fontWeight="SemiBold"
    center
    accessibilityRole="header"
    style={style}
  >
    {name}
  </Text>
);

export const Tip = ({ text }: { text: string }) => (
  <Text center color={themeColor.silver} style={partStyles.tip}>
    {text}
  </Text>
);

/**
 * A window exactly 800 high counts as tall and gets the margin of 56.
 */
export const Examples = ({ cardDetails }: Pick<IntroProps, 'cardDetails'>) => {
  const { height } = useWindowDimensions();
  const { name, deductibles = NONE, non_deductibles = NONE } = cardDetails;
  return (
    <View style={{ marginTop: height < TALL_WINDOW ? 40 : 56 }}>
      <ExampleCards {...{ name, deductibles, non_deductibles }} />
    </View>
  );
};

export const LetsLearn = () => (
  <Text center color={themeColor.offWhite}>
    Let’s learn how to classify
  </Text>
);

const partStyles = StyleSheet.create({
  page: { flex: 1, paddingBottom: BUTTON_TO_EDGE, backgroundColor: themeColor.black120 },
  top: { flexDirection: 'row', alignItems: 'center', padding: 14 },
  back: { width: 32, height: 32, transform: [{ rotate: '90deg' }] },
  title: { flex: 1, marginRight: 32 },
  // Above it stands a heading, below it the name, both on its margins.
  picture: { paddingVertical: 40 },
  image: { flex: 1 },
  tip: { marginTop: 8, marginHorizontal: 16, lineHeight: 24 },
});
