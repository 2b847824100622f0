/*
 * Gives the slides a common heading and side margin, and chooses the container that their content
 * needs.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareView } from '@/kit/KeyboardView';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';

type Props = {
  title: string;
  subTitle?: string;
  /** Its fields have to stay above the keyboard. */
  hasFields?: boolean;
  children: ReactNode;
};

export const SlideFrame = ({ title, subTitle, hasFields = false, children }: Props) => {
  // Built before the choice of container, so the heading is the same in both.
  const content = (
    <>
      <View style={slideStyles.heading}>
        <Text type="H6" fontWeight="SemiBold" accessibilityRole="header" level={2}>
          {title}
        </Text>
        {subTitle ? <Text color={themeColor.silver}>{subTitle}</Text> : null}
      </View>
      {children}
    </>
  );
  // Slides with fields get a scrolling container. The others get a plain view that fills the
  // height, which lets a list inside scroll by itself. The two are different components, so
  // changing hasFields on a mounted slide would mount its children anew and lose their local
  // state.
  return hasFields ? (
    <KeyboardAwareView
      showsVerticalScrollIndicator={false}
      extraScrollHeightIOS={-50}
      extraScrollHeightAndroid={0}
      contentContainerStyle={slideStyles.slide}
    >
      {content}
    </KeyboardAwareView>
  ) : (
    <View style={[slideStyles.slide, slideStyles.filling]}>{content}</View>
  );
};

const slideStyles = StyleSheet.create({
  slide: { paddingHorizontal: MARGIN_SIDE, paddingTop: 24 },
  filling: { flex: 1 },
  heading: { gap: 4, marginBottom: 24 },
});
