/*
 * Confirms that one category has no deductions left without a detail. It replaces the list inside
 * the same route, so going back once leaves that route and lands on the cards, which work out anew
 * what is missing.
 */
import { useEffect } from 'react';
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logInfoEvent } from '@/services/analytics/events';

export const WellDone = ({ category }: { category: string }) => {
  const navigation = useAppNavigation();
  // Logs once per category; a render with the same one adds nothing.
  useEffect(() => {
    logInfoEvent({ short_desc: '', screen: 'L2_details_added', extraParams: { category } });
  }, [category]);
  // The message prints the category key as given, while the list's title uses the name looked up
  // for it.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      containerStyle={doneStyles.content}
      buttonCase={BUTTON_GROUP.ONLY_PRIMARY}
      primaryButtonTitle="Done"
      primaryButtonOnPress={() => navigation.goBack()}
    >
      <Image source={assetIndex.thumbsUpShine} accessible={false} style={doneStyles.picture} />
      <Text type="H6" fontWeight="Bold" center accessibilityRole="header">
        Well Done
      </Text>
      <Text center color={themeColor.silver}>
        {`Details successfully added for all deductions in ${category}.`}
      </Text>
    </VelmorScreen>
  );
};

const doneStyles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  picture: { width: 140, height: 140, resizeMode: 'contain' },
});
