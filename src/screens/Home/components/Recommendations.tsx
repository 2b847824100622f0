/*
 * Puts a heading over the preview of tax recommendations and passes its props through unchanged.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '@/common/navigation/types';
import { TaxRecommendationPreview } from '@/common/TaxRecommendations';
import { MARGIN_SIDE } from '@/common/VelmorScreen';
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
 * The negative margin cancels the side margin of the screen, so the preview reaches both edges
 * while the heading stays indented.
 */
const styles = StyleSheet.create({ acrossScreen: { marginHorizontal: -MARGIN_SIDE } });
