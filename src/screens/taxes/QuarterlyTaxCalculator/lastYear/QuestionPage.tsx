/*
 * Frames the content of a question with a Next button that stays disabled until the page reports
 * an answer; the button lies outside the keyboard-aware view, so it is not part of the content
 * that view holds.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/kit/Buttons';
import { KeyboardAwareView } from '@/kit/KeyboardView';

type Props = { children: ReactNode; isAnswered: boolean; onNext: () => unknown };

export const QuestionPage = ({ children, isAnswered, onNext }: Props) => (
  <View style={pageStyles.page}>
    <KeyboardAwareView extraScrollHeightIOS={5} contentContainerStyle={pageStyles.question}>
      {children}
    </KeyboardAwareView>
    <PrimaryButton title="Next" disabled={!isAnswered} onPress={onNext} />
  </View>
);

const pageStyles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, paddingBottom: 16 },
  question: { paddingTop: 24 },
});
