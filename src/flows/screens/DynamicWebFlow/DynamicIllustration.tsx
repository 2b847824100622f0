/*
 * Draws the picture of a server-described screen, either as a still image or as an animation with
 * texts laid over it. Its height follows the window within fixed limits. An animation comes from
 * the cached files if they hold it, and otherwise from the illustration source itself.
 */
import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { DynamicWebScreenView, LottieData } from '@/contract/records/dynamicWebFlow';
import { TextDecorator } from '@/kit/TextDecorator';
import { Animation } from '@/platform/animation';
import { ILLUSTRATION_TYPE } from '@/store/slices/dynamicWebFlow';

type Props = Pick<DynamicWebScreenView, 'illustrationType' | 'illustration'> & {
  lottieData?: LottieData;
  cachedFiles: Record<string, unknown>;
};

const FULL_HEIGHT = 424;
const LEAST_HEIGHT = 200;
/** What a screen has beside its picture: the nav bar, some lines of text and two buttons. */
const REST_OF_SCREEN = 385;

export const DynamicIllustration = (props: Props) => {
  const { illustrationType, illustration, lottieData, cachedFiles } = props;
  const free = useWindowDimensions().height - REST_OF_SCREEN;
  // A window 700 high leaves 315, which is used as it is; 1000 leaves 615 and is capped at 424;
  // 500 leaves 115 and is lifted to 200.
  const size = { height: Math.min(FULL_HEIGHT, Math.max(LEAST_HEIGHT, free)) };
  if (!illustration) return null;
  if (illustrationType !== ILLUSTRATION_TYPE.LOTTIE)
    return (
      <Image
        source={illustration}
        contentFit="contain"
        style={[styles.picture, size]}
        aria-hidden
      />
    );
  // The own-property check keeps an illustration named like an inherited object member from being
  // taken for a cached file.
  const file = Object.hasOwn(cachedFiles, illustration) ? cachedFiles[illustration] : undefined;
  // The animation loops unless the data says false outright, so missing data loops too. The texts
  // lie over it but let touches through, and each text serves as its own key, so no two may be
  // equal.
  return (
    <View style={[styles.picture, size]}>
      <Animation
        source={(file as object | undefined) ?? illustration}
        loop={lottieData?.loop !== false}
        style={[styles.picture, size]}
      />
      <View style={styles.texts}>
        {lottieData?.texts?.map(({ text, type }) => (
          <TextDecorator key={text} value={text} type={type} center />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { width: '100%' },
  texts: {
    ...StyleSheet.absoluteFill,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
