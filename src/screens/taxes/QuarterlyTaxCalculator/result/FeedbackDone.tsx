import { useContext, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { BottomSheetContext } from '@/kit/BottomSheet';
import { Text } from '@/kit/Text';
import { feedbackStyles } from './feedbackStyles';

const SHOWN_MS = 2000;

export const FeedbackDone = () => {
  const { close } = useContext(BottomSheetContext);
  useEffect(() => {
    const timer = setTimeout(() => close?.(), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [close]);
  return (
    <View style={feedbackStyles.view}>
      <Image source={assetIndex.newThumbsUp} style={doneStyles.picture} />
      <Text fontWeight="SemiBold" center accessibilityLiveRegion="polite">
        Thank you for your feedback!
      </Text>
    </View>
  );
};

const doneStyles = StyleSheet.create({ picture: { width: 36, height: 36 } });
