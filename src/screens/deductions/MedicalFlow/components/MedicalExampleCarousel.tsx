/*
 * Walks through two worked examples, one slide at a time, with a close button above and a button
 * below that leads on. The active index is the one state: both the button and a settled swipe set
 * it, and it drives the row, the button's title and the logged event. Closing is left to the
 * parent through closeMedicalExample.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { SlideRow } from '@/kit/SnapCarousel';
import { Text } from '@/kit/Text';
import { tappableArea, themeColor } from '@/kit/theme';
import { logInfoEvent } from '@/services/analytics/events';
import { type MedicalExample, MedicalExampleContent } from './MedicalExampleContent';

/**
 * Each index has to equal the entry's place in the list, since it serves as the slide's key and
 * decides which dot is lit. The amounts carry no dollar sign, because the slide puts one in front.
 */
const EXAMPLES: readonly MedicalExample[] = [
  {
    index: 0,
    amount: '0',
    picture: assetIndex.medicalExample1,
    explanation: 'as his unreimbursed medical expenses are less than 7.5% of his total income',
  },
  {
    index: 1,
    amount: '700',
    picture: assetIndex.medicalExample2,
    explanation: 'as his unreimbursed medical expenses exceed 7.5% of his total income by $700',
  },
];

/** A freelancer below and above what medical expenses have to exceed. */
export const MedicalExampleCarousel = (props: { closeMedicalExample: () => void }) => {
  const { closeMedicalExample } = props;
  // The row and the view around it share this width, so that one slide fills the view exactly: a
  // window of 400 gives 380.
  const slideWidth = useWindowDimensions().width * 0.95;
  const [activeIndex, setActiveIndex] = useState(0);
  // On the last slide the button closes the examples instead of advancing, which also keeps the
  // index from running past the end.
  const isLast = activeIndex === EXAMPLES.length - 1;
  // Logs on opening and on each change of slide, counted from one: index 0 gives
  // SeeMedicalExamples1. Swiping back logs the earlier slide again.
  useEffect(() => {
    logInfoEvent({ short_desc: `SeeMedicalExamples${activeIndex + 1}` });
  }, [activeIndex]);
  return (
    <>
      <Touchable
        accessibilityLabel="Close"
        onPress={closeMedicalExample}
        hitSlop={tappableArea.imgIcon}
        style={carouselStyles.close}
      >
        <Icon type="CROSS_FILLED" color={themeColor.white} />
      </Touchable>
      <Text type="L" fontWeight="SemiBold" center accessibilityRole="header">
        Meet Arlo, a freelancer like you
      </Text>
      <View style={[carouselStyles.slides, { width: slideWidth }]}>
        <SlideRow
          items={EXAMPLES}
          keyOf={({ index }) => index}
          renderItem={(example) => <MedicalExampleContent example={example} />}
          slideWidth={slideWidth}
          index={activeIndex}
          onSettle={setActiveIndex}
        />
      </View>
      <View style={carouselStyles.button}>
        <PrimaryButton
          title={isLast ? 'Understood' : 'Next'}
          onPress={isLast ? closeMedicalExample : () => setActiveIndex(activeIndex + 1)}
        />
      </View>
    </>
  );
};

const carouselStyles = StyleSheet.create({
  close: { alignSelf: 'flex-end', marginRight: 16 },
  slides: { alignSelf: 'center' },
  button: { marginTop: 24, marginHorizontal: 16 },
});
