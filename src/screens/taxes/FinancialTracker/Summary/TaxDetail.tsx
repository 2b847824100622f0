/*
 * Lists the federal, self employment and state tax with their total, and closes the sheet with its
 * button. The amounts are shown as they come in `ytd`; the total is not added up here. Only the
 * state's row leads further: adding and editing a state call the same `onUpdateState` and differ
 * in the event they log. It must be rendered inside a bottom sheet, whose context supplies
 * `close`.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import type { FinTrackerDetails } from '@/contract/records/finTracker';
import { BottomSheetContext } from '@/kit/BottomSheet';
import { PrimaryButton, Touchable } from '@/kit/Buttons';
import { Card } from '@/kit/GraphCard';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';

type Props = {
  ytd: FinTrackerDetails['ytd'];
  /**
   * Takes precedence over `state`: while it is true neither a state's name nor its tax is shown.
   */
  isStateMissing: boolean;
  /**
   * May be undefined even when no state is reported missing; the label then goes without a name.
   */
  state?: string;
  onUpdateState: () => unknown;
};

const SCREEN = 'FinancialTracker';
const GOT_IT = { shortDesc: 'EstTaxYTD_Gotit', screen: SCREEN };
const EDIT_STATE = { shortDesc: 'EstTaxYTD_edit_state', screen: SCREEN };
const ADD_STATE = { shortDesc: 'EstTaxYTD_add_state', screen: SCREEN };
/**
 * Adds 4 points above and below the touch area, which stays within the row's vertical padding of
 * 8.
 */
const HIT_SLOP = { top: 4, bottom: 4 };
/**
 * The line break inside the template is part of the text and puts the second remark on its own
 * line.
 */
const NOTE = `*This amount doesn’t include any taxes withheld or quarterly taxes paid by you.
*State tax is calculated based on state of residence.`;

/**
 * Shared by the plain rows and the state's row so that their figures look alike; the total has a
 * bolder text of its own.
 */
const Amount = ({ value }: { value: number }) => (
  <Text type="BASE" color={themeColor.silver}>
    {CurrencyNumberFormatNoDec(value)}
  </Text>
);

const Row = ({ label, value }: { label: string; value: number }) => (
  <View style={styles.row}>
    <Text type="BASE" color={themeColor.silver}>
      {label}
    </Text>
    <Amount value={value} />
  </View>
);

/**
 * With the state missing, the row offers "Add state" in place of an amount. With 'Colorado' it
 * reads "State tax - Colorado", followed by a chevron and the tax. The no-break space keeps the
 * dash beside "tax", so a long label wraps after the dash; the test looks for the same character.
 */
const StateRow = ({ ytd, isStateMissing, state, onUpdateState }: Props) => (
  <View style={styles.row}>
    <Touchable
      title="State tax"
      logEvent={EDIT_STATE}
      hitSlop={HIT_SLOP}
      onPress={onUpdateState}
      style={styles.state}
    >
      <Text type="BASE" color={themeColor.silver}>
        {isStateMissing || !state ? 'State tax' : `State tax\u00A0- ${state}`}
      </Text>
      {isStateMissing ? null : (
        <Icon type={Icon.TYPE.CHEVRON_RIGHT} size="XS" color={themeColor.silver} />
      )}
    </Touchable>
    {isStateMissing ? (
      <Touchable title="Add state" logEvent={ADD_STATE} hitSlop={HIT_SLOP} onPress={onUpdateState}>
        <Text type="BASE" fontWeight="SemiBold" color={themeColor.velmorGreen}>
          Add state
        </Text>
      </Touchable>
    ) : (
      <Amount value={ytd.state_tax} />
    )}
  </View>
);

export const TaxDetail = (props: Props) => {
  const { ytd } = props;
  const { close } = useContext(BottomSheetContext);
  return (
    <View style={styles.page}>
      <Card>
        <Text
          type="XS"
          fontWeight="SemiBold"
          accessibilityRole="header"
          level={2}
          style={styles.title}
        >
          ESTIMATED TAX LIABILITY - YEAR TO DATE
        </Text>
        <Row label="Federal income tax" value={ytd.federal_income_tax} />
        <Row label="Self employment tax" value={ytd.se_tax} />
        <StateRow {...props} />
        <View style={styles.row}>
          <Text type="BASE" fontWeight="SemiBold">
            Total tax owed
          </Text>
          <Text type="BASE" fontWeight="SemiBold">
            {CurrencyNumberFormatNoDec(ytd.total_tax)}
          </Text>
        </View>
      </Card>
      <View style={styles.foot}>
        <Text type="S" color={themeColor.silver}>
          {NOTE}
        </Text>
        <PrimaryButton title="Got it" logEvent={GOT_IT} onPress={close} />
      </View>
    </View>
  );
};

/**
 * `space-between` holds the note and the button at the lower end of the sheet. The state's label
 * may shrink, so a long name gives way to the amount beside it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  title: { marginBottom: 8, letterSpacing: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 8,
  },
  state: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  foot: { gap: 16 },
});
