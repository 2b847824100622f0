/*
 * Announces how many expenses were found and warns that the A.I. can be mistaken, on a page whose
 * button calls onStart. It keeps no state of its own: the caller decides when the page is shown
 * and what follows the press.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { Text } from '@/kit/Text';
import { PageWithButton } from './PageWithButton';

type Props = { count: number; isDeduction: boolean; onStart: () => void };

/** Asks people to look closely, before they see the list for the first time. */
export const SetupListBucket = ({ count, isDeduction, onStart }: Props) => (
  <PageWithButton buttonTitle="Let’s review" onPress={onStart}>
    <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header" level={2}>
      {count} {isDeduction ? 'Deductions' : 'Non-deductions'} found!
    </Text>
    <Image source={assetIndex.aiWork} style={setupStyles.picture} />
    <Text center>
      {
        'Sparse bank data prevents A.I. \n  to get everything correct.\n  \n  So please review carefully.'
      }
    </Text>
  </PageWithButton>
);

const setupStyles = StyleSheet.create({
  picture: { width: 160, height: 160, resizeMode: 'contain' },
});
