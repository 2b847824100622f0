/*
 * Draws the top bar of the home: the profile ring, the first name with the tax year, and the
 * button to the CPA center with its badge. All figures come in as props, and nothing is loaded or
 * kept here. Presses on the ring and the CPA button are logged and then navigate, while a press on
 * the year goes back to the parent, which owns the year sheet.
 */
import { StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { useAppNavigation } from '@/kit/navigation/useAppNavigation';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';
import { ProfileLogo } from './ProfileLogo';

export type HeaderProps = {
  /** Undefined until it is known. */
  taxProfileCompletePercentage: number | undefined;
  firstName: string;
  nameInitials: string;
  onPressYear: () => void;
  currentYear: number;
  cpaCenterActionQueriesCount: number;
  /**
   * Set by the screen. The header cuts off what goes beyond it, so it has to hold the ring with
   * its pill: at size 0.8 that is 72 * 0.8 + 9 * 0.8 = 64.8, within the 74 that HomeScreen passes.
   */
  height: number;
};

export const Header = (props: HeaderProps) => {
  const { taxProfileCompletePercentage, currentYear, cpaCenterActionQueriesCount: count } = props;
  const navigation = useAppNavigation();
  // Taken out under a capitalised name because JSX treats lower-case tags as built-in elements.
  const { DownArrowGreen } = assetIndex;

  // An unknown percentage is logged as 0%, the same as an empty profile. A known one is logged
  // unrounded, while the ring shows it rounded.
  const openTaxProfile = () => {
    logClickEvent({
      short_desc: 'tax_profile_start',
      text: '',
      type: CLICK_EVENT_TYPE.IMAGE,
      screen: 'HomeScreen',
      extraParams: { profile_completion: `${taxProfileCompletePercentage ?? 0}%` },
    });
    navigation.navigate('TaxProfile');
  };

  const openCpaCenter = () => {
    logClickEvent({
      short_desc: 'cpa-center-entry-home',
      text: '',
      type: CLICK_EVENT_TYPE.ICON,
      extraParams: { 'cpa-queries': count },
    });
    navigation.navigate('CPACenter', { screen: 'CpaMessageCenter' });
  };

  // The ring wants a fraction, so 66.6 becomes 67 and then 0.67. An undefined percentage draws no
  // arc and sets isLoading, which keeps "not known" apart from a real 0. The badge shows only
  // above zero, and the same count is spoken in the button's label, so both have to change
  // together.
  return (
    <View style={[styles.header, { height: props.height }]}>
      <ProfileLogo
        size={0.8}
        progress={Math.round(taxProfileCompletePercentage ?? 0) / 100}
        isLoading={taxProfileCompletePercentage === undefined}
        middleText={props.nameInitials}
        progressColor={themeColor.offWhite}
        onPress={openTaxProfile}
      />
      <View style={styles.name}>
        <Text type="H6" fontWeight="SemiBold" numberOfLines={1} accessibilityRole="header">
          {props.firstName}
        </Text>
        <View style={styles.year}>
          <Text type="S" color={themeColor.silver}>
            {'Tax year '}
          </Text>
          <Touchable
            onPress={props.onPressYear}
            accessibilityLabel={`Tax year ${currentYear}, change`}
            hitSlop={{ top: 8, bottom: 12, left: 8, right: 16 }}
            style={styles.year}
          >
            <Text type="S" fontWeight="SemiBold" color={themeColor.velmorGreen}>
              {currentYear}
            </Text>
            <DownArrowGreen />
          </Touchable>
        </View>
      </View>
      <Touchable
        onPress={openCpaCenter}
        accessibilityLabel={count > 0 ? `CPA center, ${count} waiting` : 'CPA center'}
        style={styles.cpa}
      >
        <Icon type={Icon.TYPE.CPA} color={themeColor.velmorYellow} />
        {count > 0 ? (
          <View style={styles.badge}>
            <Text fontWeight="Bold" style={styles.count}>
              {count}
            </Text>
          </View>
        ) : null}
      </Touchable>
    </View>
  );
};

/**
 * The badge is 20 high with a radius of 10, so one digit sits in a circle; minWidth with padding
 * lets it widen into a pill for longer counts. It hangs 4 over the corner of the 44-wide button.
 */
const styles = StyleSheet.create({
  header: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    paddingHorizontal: 16,
  },
  name: { flex: 1, marginHorizontal: 12 },
  year: { flexDirection: 'row', alignItems: 'center' },
  cpa: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.black80,
  },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColor.errorRed,
  },
  count: { fontSize: 10, lineHeight: 14 },
});
