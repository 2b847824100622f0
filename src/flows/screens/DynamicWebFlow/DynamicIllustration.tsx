import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { TextDecorator } from '@/common/TextDecorator';
import { Animation } from '@/platform/animation';
import { ILLUSTRATION_TYPE } from '@/store/slices/user/dynamicWebFlow';
import type { DynamicWebScreenView, LottieData } from './types';

type Props = Pick<DynamicWebScreenView, 'illustrationType' | 'illustration'> & {
  lottieData?: LottieData;
  cachedFiles: Record<string, unknown>;
};

export const DynamicIllustration = (props: Props) => {
  const { illustrationType, illustration, lottieData, cachedFiles } = props;
  if (!illustration) return null;
  if (illustrationType !== ILLUSTRATION_TYPE.LOTTIE)
    return <Image source={illustration} contentFit="contain" style={styles.picture} aria-hidden />;
  const file = Object.hasOwn(cachedFiles, illustration) ? cachedFiles[illustration] : undefined;
  return (
    <View style={styles.picture}>
      <Animation
        source={(file as object | undefined) ?? illustration}
        loop={lottieData?.loop !== false}
        style={styles.picture}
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
  // It gives way on small phones, so that the texts stay in view.
  picture: { width: '100%', height: 424, flexShrink: 1 },
  texts: {
    ...StyleSheet.absoluteFill,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
