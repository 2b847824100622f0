/*
 * Draws a pressable warning strip that names the bank if there is just one and speaks of some
 * banks otherwise. It keeps no state: the owner decides when it is shown and what a press does.
 */
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { Touchable } from '@/kit/Buttons';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE } from '@/kit/VelmorScreen';
import type { ProblematicBank } from '../data/problematicBanks';

type Props = { bankData: readonly ProblematicBank[]; onPress: () => void };

/** The bar at the top of the home while a linked bank is hard to reach. */
export const PlaidConnectivityIssueWidget = ({ bankData, onPress }: Props) => {
  // Chooses the wording and is logged as the string "true" or "false" with the press. Two banks,
  // or none, give the general sentence, so bankData[0] is read only when it exists.
  const isSingle = bankData.length === 1;
  return (
    <Touchable
      variant={CLICK_EVENT_TYPE.TAB}
      logEvent={{
        shortDesc: 'plaid_error_tab_click',
        extraParams: { is_single_bank_case: String(isSingle) },
      }}
      onPress={onPress}
      style={styles.bar}
    >
      <Icon type={Icon.TYPE.WARNING_FILLED} size="XS" color={themeColor.velmorYellow} />
      <Text type="S" numberOfLines={2} style={styles.text}>
        {isSingle ? (
          <>
            Plaid is currently facing connection issues with{' '}
            <Text type="S" fontWeight="SemiBold">
              {bankData[0].name}
            </Text>
          </>
        ) : (
          'Plaid is currently facing connection issues for some of your banks'
        )}
      </Text>
      <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.offWhite} />
    </Touchable>
  );
};

/**
 * The negative margin cancels the side margin of the surrounding screen, so the strip reaches both
 * edges; the equal padding puts its content back in line with the rest.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: -MARGIN_SIDE,
    paddingHorizontal: MARGIN_SIDE,
    paddingVertical: 12,
    backgroundColor: themeColor.velmorYellow05,
    borderBottomWidth: 1,
    borderBottomColor: themeColor.velmorYellow15,
    outlineOffset: -2,
  },
  text: { flex: 1 },
});
