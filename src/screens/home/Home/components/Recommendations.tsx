/*
 * Puts a caption above the tax recommendation preview and passes its props straight through to it.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/kit/navigation/types';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import { TaxRecommendationPreview } from '@/shared/TaxRecommendations';
import { SmallText } from './SmallText';

type Props = { navigation: AppNavigation; totalPossibleAmount: number };

export const Recommendations = (props: Props) => (
  <View>
    <SmallText text="TAX RECOMMENDATIONS" />
    <View style={styles.acrossScreen}>
      <TaxRecommendationPreview {...props} />
    </View>
  </View>
);

/**
 * The negative margin lets the preview reach out over the side padding of the scroll content.
 */
const styles = StyleSheet.create({ acrossScreen: { marginHorizontal: -MARGIN_SIDE } });
