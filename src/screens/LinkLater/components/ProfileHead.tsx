/*
 * Shows who the user is at the top of the profile: initials in a circle, the full name as a
 * heading and, if known, the profession. All three come from the store through selectors.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { listOf } from '@/constants/helpers/answers';
import { TAX_PROFILE_QUESTIONS } from '@/constants/taxProfileVocabulary';
import { getInitiails, getName } from '@/services/userName';
import type { RootState } from '@/store/rootState';
import { getCurrentAppYearTaxProfileQuestionDetails } from '@/store/slices/shell/taxProfile';
import { useSelector } from '@/store/useSelector';

/**
 * Turns the answer for the current app year into one line, so several professions are joined with
 * commas. No entries give an empty string, for which the line is left out. As the result is a
 * string, an equal one causes no new render.
 */
const selectProfession = (state: RootState) =>
  listOf(
    getCurrentAppYearTaxProfileQuestionDetails(state, TAX_PROFILE_QUESTIONS.PROFESSION).answer,
  ).join(', ');

export const ProfileHead = () => {
  // Joined with a space and trimmed, so an empty first or last name leaves no stray space.
  const { firstName, lastName } = useSelector(getName);
  const initials = useSelector(getInitiails);
  const profession = useSelector(selectProfession);
  return (
    <View style={styles.head}>
      <View aria-hidden style={styles.avatar}>
        <Text style={styles.initials}>{initials}</Text>
      </View>
      <Text
        fontWeight="SemiBold"
        center
        numberOfLines={1}
        accessibilityRole="header"
        style={styles.name}
      >
        {`${firstName} ${lastName}`.trim()}
      </Text>
      {profession ? (
        <Text type="S" color={themeColor.silver} numberOfLines={1}>
          {profession}
        </Text>
      ) : null}
    </View>
  );
};

/**
 * The avatar's radius of 44 is half its side of 88, which makes it a circle.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', marginTop: 16 },
  avatar: {
    width: 88,
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 16,
    borderRadius: 44,
    backgroundColor: themeColor.black70,
  },
  initials: { fontFamily: 'Inter-SemiBold', fontSize: 28, lineHeight: 36 },
  name: { fontSize: 20, lineHeight: 28 },
});
