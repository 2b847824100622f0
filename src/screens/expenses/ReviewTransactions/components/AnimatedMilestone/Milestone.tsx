/*
 * Draws one stop of the way: a tick or a coloured ring, with the name of the bucket beneath it.
 * Marker and label have separate opacities, so they can fade independently.
 */
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { capitalizeFirstLetter } from '@/constants/helpers/texts';
import { OpacityView } from '@/kit/OpacityView';
import { Text } from '@/kit/Text';
import { themefonts } from '@/kit/theme';
import { getHumanRedableBucketName } from '../../data/reviewBuckets';
import type { Stop } from './stops';

/**
 * Shared with the card, which subtracts three markers from its width to place the lines.
 */
export const MARKER_SIZE = 30;

/**
 * Breaks the name after its first hyphen, so 'Non-deductions' takes two lines, the most that the
 * label allows.
 */
const getDisplayeableBucketName = (bucket?: string) =>
  capitalizeFirstLetter(getHumanRedableBucketName(bucket)).replace('-', '-\n');

export const Milestone = (stop: Stop) => {
  const { bucket, marker, markerOpacity = 1, labelColor, labelOpacity = 1 } = stop;
  const { width } = useWindowDimensions();
  // At a window width of 390 this is 117, and from 400 on it stays 120. The label is wider than
  // its marker, so it is shifted left by half the difference: (30 - 117) / 2 = -43.5.
  const labelWidth = Math.min(120, width * 0.3);
  return (
    <View style={stopStyles.stop}>
      <OpacityView opacity={markerOpacity}>
        {marker === 'tick' ? (
          <Image source={assetIndex.solidChecked} style={stopStyles.tick} />
        ) : (
          <View style={[stopStyles.ring, { borderColor: marker }]} />
        )}
      </OpacityView>
      <OpacityView
        opacity={labelOpacity}
        style={[stopStyles.label, { width: labelWidth, left: (MARKER_SIZE - labelWidth) / 2 }]}
      >
        <Text center numberOfLines={2} color={labelColor} style={stopStyles.name}>
          {getDisplayeableBucketName(bucket)}
        </Text>
      </OpacityView>
    </View>
  );
};

/**
 * The label is positioned absolutely, so that its width does not push the lines away from the
 * marker.
 */
const stopStyles = StyleSheet.create({
  stop: { width: MARKER_SIZE, height: MARKER_SIZE },
  tick: { width: MARKER_SIZE, height: MARKER_SIZE },
  ring: { width: MARKER_SIZE, height: MARKER_SIZE, borderRadius: MARKER_SIZE / 2, borderWidth: 2 },
  label: { position: 'absolute', top: 36 },
  name: { fontSize: themefonts.font12, lineHeight: 15 },
});
