/*
 * Lays out a finished estimate: the total, the federal and state parts, and a link to start again.
 * It fetches nothing; the figures come from the caller, and the link calls back to it. The
 * deadline is the one thing worked out here, from the current date.
 */
import { StyleSheet, View } from 'react-native';
import { wholeDollars } from '@/constants/helpers/money';
import { getNextQuarterlyDeadline } from '@/constants/helpers/taxDeadlines';
import type { Reply } from '@/contract/endpoints';
import { HyperLinkButton } from '@/kit/Buttons';
import { DriftAnimation } from '@/kit/DriftAnimation';
import { GradientText } from '@/kit/GradientText';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, ScreenScroll } from '@/kit/VelmorScreen';
import { TaxDue } from '@/shared/TaxDue';

type Props = {
  taxes: Reply<'POST /tax_engine/website/calculate_tax/'>;
  /**
   * Summed up by the caller. The two parts below are drawn from taxes instead, so both props have
   * to come from the same estimate.
   */
  totalTax: number;
  onRecalculate: () => void;
};

export const Estimate = ({ taxes, totalTax, onRecalculate }: Props) => {
  // Shown without cents, in the form of You owe $9,876.
  const owed = `You owe ${wholeDollars(totalTax)}`;
  // Both parts fall due on the same quarterly date, so one element is made and placed twice.
  const deadline = (
    <Text type="S" fontWeight="SemiBold">
      {getNextQuarterlyDeadline(new Date())}
    </Text>
  );
  // Card and link share one animation and so move in together, after a delay of 700. Without
  // bouncing, iOS does not pull the content past its ends.
  return (
    <ScreenScroll bounces={false} contentContainerStyle={estimateStyles.content}>
      <DriftAnimation withoutFade initialPosition={90} delay={700}>
        <View style={estimateStyles.card}>
          <View>
            <GradientText
              type="H6"
              fontWeight="Bold"
              accessibilityRole="header"
              gradientColors={[themeColor.velmorGreen, themeColor.velmorYellow]}
              alternateColor={themeColor.dashboardGreen}
            >
              {owed}
            </GradientText>
            <Text type="S" color={themeColor.silver}>
              Below is the tax breakdown
            </Text>
          </View>
          <TaxDue payee="federal" taxes={taxes} deadline={deadline} />
          <View style={estimateStyles.line} />
          <TaxDue payee="state" taxes={taxes} deadline={deadline} />
        </View>
        <View style={estimateStyles.again}>
          <Text>Want to try again? </Text>
          <HyperLinkButton title="Recalculate" onPress={onRecalculate} />
        </View>
      </DriftAnimation>
    </ScreenScroll>
  );
};

/**
 * The side margin sits on the content because the result screen has dropped its own. The 80 at the
 * bottom leaves free space below the link when scrolled to the end.
 */
const estimateStyles = StyleSheet.create({
  content: { paddingHorizontal: MARGIN_SIDE, paddingTop: 16, paddingBottom: 80 },
  card: { gap: 16, padding: 16, borderRadius: 12, backgroundColor: themeColor.black90 },
  line: { height: 1, backgroundColor: themeColor.black70 },
  again: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 24 },
});
