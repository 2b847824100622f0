/*
 * Frames both interventions: a heading on black with an optional description and bank chip, and
 * below it a scrolling area for the lists passed as children. Everything else, such as buttons,
 * back handling and the overlay, goes through to VelmorScreen unchanged. The lists fade into the
 * background at their lower end.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { LinkedInstitution } from '@/contract/records/linkedAccount';
import { Text } from '@/kit/Text';
import { themeColor, themefonts } from '@/kit/theme';
import { VelmorScreen, type VelmorScreenProps } from '@/kit/VelmorScreen';
import { BankLogo } from '@/shared/BankLogo';

/**
 * The chip is at most as wide as the header, and the name may shrink to one line, so a long name
 * is cut short and does not push the logo out.
 */
const BankChip = ({ institution }: { institution: LinkedInstitution }) => (
  <View style={styles.chip}>
    <BankLogo
      bankName={institution.name}
      base64Uri={institution.logo_base64_encoded}
      customFontSize={10}
      style={styles.logo}
    />
    <Text
      fontSize={themefonts.font12}
      fontWeight="SemiBold"
      numberOfLines={1}
      style={styles.bankName}
    >
      {institution.name}
    </Text>
  </View>
);

/**
 * The frame sets the omitted props itself, after spreading the others, so its own values would
 * win. Leaving them out of the type turns passing them into a compile error.
 */
type Props = Omit<VelmorScreenProps, 'outerMostStyles' | 'containerStyle' | 'withoutLogo'> & {
  /**
   * The chip is left out as long as no institution is given.
   */
  institution?: LinkedInstitution;
  description?: string;
};

/** The frame of a screen that stops a link because its bank is known, with lists of accounts. */
export const ConnectedBankScreen = ({ institution, description, children, ...frame }: Props) => (
  <VelmorScreen
    {...frame}
    withoutLogo
    outerMostStyles={styles.screen}
    containerStyle={styles.fullWidth}
    runsToLowerEdge
  >
    <View style={styles.header}>
      <Text type="H6" fontWeight="SemiBold" center accessibilityRole="header">
        {'This bank is already\nconnected'}
      </Text>
      {description ? (
        <Text center fontSize={themefonts.font14} color={themeColor.silver} style={styles.text}>
          {description}
        </Text>
      ) : null}
      {institution ? <BankChip institution={institution} /> : null}
    </View>
    <View style={styles.lists}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scrolled}>
        {children}
      </ScrollView>
      <LinearGradient
        colors={[`${themeColor.onbRevampBgColor}00`, themeColor.onbRevampBgColor]}
        style={styles.fade}
      />
    </View>
  </VelmorScreen>
);

/**
 * `lists` takes the remaining height, so the scroll view scrolls within it. The fade lies over its
 * last 50 and ignores touches, which therefore still reach the cards, and the bottom padding lets
 * the last card scroll up out of most of it. The gradient appends "00" as alpha to the background
 * colour, so that colour has to be a six-digit hex value.
 */
const styles = StyleSheet.create({
  // Only this: the bar above stays black like the heading below it, and both look like one.
  screen: { backgroundColor: themeColor.onbRevampBgColor },
  fullWidth: { marginHorizontal: 0 },
  header: {
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingBottom: 20,
    backgroundColor: themeColor.black,
  },
  text: { marginTop: 10, lineHeight: 21 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    marginTop: 16,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: themeColor.black80,
  },
  logo: { width: 16, height: 16, borderRadius: 8 },
  bankName: { flexShrink: 1, textTransform: 'uppercase' },
  lists: { flex: 1 },
  scrolled: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 30 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 50, pointerEvents: 'none' },
});
