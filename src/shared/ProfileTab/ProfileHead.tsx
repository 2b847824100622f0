/*
 * Shows the picture passed as children, with the user's name and professions under it. Both texts
 * come from the store, the professions from the tax profile of the current app year.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { listOf } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { getName } from '@/services/userName';
import type { RootState } from '@/store/rootState';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/taxProfile';
import { useSelector } from '@/store/useSelector';

/**
 * Joins inside the selector, so that the result is a string and compares by value; a new array
 * would differ at each run. No answers give an empty string, which hides the line.
 */
const selectProfessions = (state: RootState) =>
  listOf(
    getCurrentAppYearTaxProfileQuestionDetails(state, TAX_PROFILE_QUESTIONS.PROFESSION).answer,
  ).join(', ');

/** Who the user is, under a picture of them. */
export const ProfileHead = ({ children }: { children: ReactNode }) => {
  // The name is trimmed after joining: "Ada" with an empty last name gives "Ada" without a
  // trailing space.
  const { firstName, lastName } = useSelector(getName);
  const professions = useSelector(selectProfessions);
  return (
    <View style={styles.head}>
      {children}
      <Text
        fontWeight="SemiBold"
        center
        numberOfLines={1}
        accessibilityRole="header"
        style={styles.name}
      >
        {`${firstName} ${lastName}`.trim()}
      </Text>
      {professions ? (
        <Text type="S" color={themeColor.silver} numberOfLines={1}>
          {professions}
        </Text>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  head: { alignItems: 'center', marginTop: 16 },
  name: { marginTop: 16, fontSize: 20, lineHeight: 28 },
});
