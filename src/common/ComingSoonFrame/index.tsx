/*
 * Fills a whole screen with a "Coming Soon!" heading, a picture and whatever the caller puts
 * beneath them. One callback serves both the header's arrow and the back handler.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { useBackHandler } from '@/common/hooks';
import { Text } from '@/common/Text';
import { VelmorScreen } from '@/common/VelmorScreen';

type Props = {
  /** Without a way back there is no arrow. */
  onBack?: () => void;
  /** Stands beside the way back. */
  title?: string;
  children: ReactNode;
};

/**
 * The logo is switched off by any title other than undefined, so an empty string does it too.
 */
export const ComingSoonFrame = ({ onBack, title, children }: Props) => {
  // Called without onBack as well, because hooks must run in the same order on every render.
  useBackHandler(onBack);
  return (
    <VelmorScreen
      useNewBackground
      withBack={Boolean(onBack)}
      onBackPress={onBack}
      withoutLogo={title !== undefined}
      middleTitle={title}
      scrollableChildren
    >
      <View style={styles.centred}>
        <Text type="H5" fontWeight="SemiBold" center>
          Coming Soon!
        </Text>
        <Image source={assetIndex.comingSoon} style={styles.picture} resizeMode="contain" />
        {children}
      </View>
    </VelmorScreen>
  );
};

const styles = StyleSheet.create({
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 16 },
  picture: { width: 200, height: 200 },
});
