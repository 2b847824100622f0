/*
 * Turns an itemized summary into two rows, the business deductions and the larger of the standard
 * and personal ones, and draws them in a box joined by an ampersand. getDeductionRows is pure and
 * decides wording, event fields and target route together. DeductionRows then draws both rows the
 * same way, either as plain text or as buttons that log the press and hand the route to the
 * caller.
 */
import { Image, StyleSheet, View } from 'react-native';
import { assetIndex } from '@/assets/images';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { isTaxFilingSeason } from '@/constants/helpers/attribution';
import { CurrencyNumberFormatNoDec } from '@/constants/helpers/money';
import { APP_ROUTE_NAMES } from '@/constants/routeNames';
import type { ItemizedDeductionSummary } from '@/contract/records/summaries';
import { Touchable } from '@/kit/Buttons';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { logClickEvent } from '@/services/analytics/events';

const ROUTES = APP_ROUTE_NAMES.PostPossibleFlow;
/**
 * The union of the route names held in ROUTES, so a row can't point outside the detail screens of
 * this flow.
 */
type DetailRoute = (typeof ROUTES)[keyof typeof ROUTES];

/**
 * One row in full: title and subtitle are shown and spoken, short_desc and text go into the click
 * event, and route is where a press leads.
 */
type RowText = {
  title: string;
  subtitle: string;
  short_desc: string;
  text: string;
  route: DetailRoute;
};

/** Of the standard and the personal deductions only the larger ones count. */
export const getDeductionRows = (
  deduction: ItemizedDeductionSummary,
  filingStatus?: string,
): RowText[] => {
  // A missing amount counts as 0. A summary without any figures therefore compares 0 with 0 below
  // and gets the personal row with a zero amount.
  const { business_deductions = 0, standard_deductions = 0, charity_cap = 0 } = deduction;
  const personal = deduction.sch_a_deductions ?? 0;
  const business = {
    title: `Business deductions: ${CurrencyNumberFormatNoDec(business_deductions)}`,
    subtitle: 'Schedule C',
    short_desc: 'bussiness_ded',
    text: 'Business deductions',
    route: ROUTES.BusinessDeductionSummary,
  };
  // A tie goes to the personal deductions: 900 against 900 shows Schedule A, while 901 against 900
  // shows the standard deduction.
  if (standard_deductions <= personal)
    return [
      business,
      {
        title: `Personal deductions: ${CurrencyNumberFormatNoDec(personal)}`,
        subtitle: 'Schedule A (itemized)',
        short_desc: 'personal_ded',
        text: 'Personal deductions',
        route: ROUTES.ItemizedScreen,
      },
    ];
  // The charity amount is shown beside the standard deduction and takes no part in the comparison
  // above. With 901 and 300 the title ends in "$901 + $300"; with 0 the plus sign is left out too.
  const charity = charity_cap > 0 ? ` + ${CurrencyNumberFormatNoDec(charity_cap)}` : '';
  return [
    business,
    {
      title: `Standard deduction: ${CurrencyNumberFormatNoDec(standard_deductions)}${charity}`,
      subtitle: filingStatus ? `Your tax filing status: ${filingStatus}` : '',
      short_desc: 'std_ded',
      text: 'Standard deductions',
      route: ROUTES.StandardDeduction,
    },
  ];
};

/**
 * An empty subtitle, as for a standard deduction without a filing status, draws no second line, so
 * the gap between the lines goes as well.
 */
const Texts = ({ title, subtitle }: RowText) => (
  <View style={rowStyles.texts}>
    <Text fontWeight="SemiBold" style={rowStyles.title}>
      {title}
    </Text>
    {subtitle ? (
      <Text type="S" color={themeColor.silver}>
        {subtitle}
      </Text>
    ) : null}
  </View>
);

type Props = {
  screen: string;
  deduction: ItemizedDeductionSummary;
  filingStatus?: string;
  navigate: (route: DetailRoute) => void;
};

export const DeductionRows = ({ screen, deduction, filingStatus, navigate }: Props) => {
  // Both branches of getDeductionRows return exactly two rows with the business one first, and
  // this destructuring relies on that order. The second may be the standard deduction despite the
  // name used here.
  const [business, personal] = getDeductionRows(deduction, filingStatus);
  // In the season the figures still move with the tax return.
  const isFixed = isTaxFilingSeason();
  // A fixed row has no arrow, no press and no event. A pressable one is labelled with title and
  // subtitle, trimmed because an empty subtitle would leave a space at the end.
  const draw = (row: RowText) =>
    isFixed ? (
      <View style={rowStyles.row}>
        <Texts {...row} />
      </View>
    ) : (
      <Touchable
        accessibilityLabel={`${row.title} ${row.subtitle}`.trim()}
        onPress={() => {
          const { short_desc, text } = row;
          // Logged before navigating, with the screen name given by the parent, so the event names
          // the screen on which the press happened.
          logClickEvent({ short_desc, text, type: CLICK_EVENT_TYPE.IMAGE, screen });
          navigate(row.route);
        }}
        style={rowStyles.row}
      >
        <Texts {...row} />
        <Image source={assetIndex.rightHollowArrow} style={rowStyles.arrow} />
      </Touchable>
    );
  return (
    <View style={rowStyles.box}>
      {draw(business)}
      <View style={rowStyles.divider}>
        <View style={rowStyles.line} />
        <Text color={themeColor.silver}>&</Text>
        <View style={rowStyles.line} />
      </View>
      {draw(personal)}
    </View>
  );
};

const rowStyles = StyleSheet.create({
  box: {
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: themeColor.black80,
    backgroundColor: themeColor.black90,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 80, paddingVertical: 16 },
  texts: { flex: 1, gap: 4 },
  // Two amounts fit beside each other on a narrow phone.
  title: { fontSize: 14, lineHeight: 22 },
  arrow: { width: 24, height: 24, marginRight: -8 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: themeColor.black70 },
});
