/*
 * Tells how much to set aside for a month and what the amount is made of, with a footer that leads
 * on. useSetAsideResult delivers the rounded figures along with the overlay props for the screen
 * frame; until there are figures, the frame stays empty inside. A total of 0 gets a picture in
 * place of the graph. The exported component is wrapped so that a visit is recorded under the name
 * known to the backend.
 */
import { Image, StyleSheet } from 'react-native';
import { assetIndex } from '@/assets/images';
import { VISITED_SCREEN_NAMES_IN_BACKEND } from '@/constants/events';
import { getMonthName } from '@/constants/helpers/dates';
import { wholeDollars } from '@/constants/helpers/money';
import { DriftAnimation } from '@/kit/DriftAnimation';
import { GradientText } from '@/kit/GradientText';
import { NoticeFooter } from '@/kit/NoticeFooter';
import { leaveForHome } from '@/kit/navigation/leaveForHome';
import type { ScreenProps } from '@/kit/navigation/types';
import { Text } from '@/kit/Text';
import { themeColor } from '@/kit/theme';
import { MARGIN_SIDE, ScreenScroll, VelmorScreen } from '@/kit/VelmorScreen';
import { withPostScreenVisited } from '@/shared/navigation/withPostScreenVisited';
import { SetAsideBreakdownGraph } from './SetAsideBreakdownGraph';
import { useSetAsideResult } from './useSetAsideResult';

/**
 * Logged as it is for Back and with _continue added for the button, so a change here renames both
 * events.
 */
const EVENT = 'setaside_re_engagement_result_post_activation';

const SetAsideResultCont = ({ navigation }: ScreenProps<'SetAsideResultOngoing'>) => {
  const { data, overlayProps } = useSetAsideResult();
  // Computed before data is known to exist, but drawn in the branch that has it.
  const amount = wholeDollars(data?.total_amount);
  // Both checks of total_amount see the rounded value, so 0.4 counts as nothing too. Skipping the
  // graph then also spares it a division by 0. The month is written out in the heading, as in
  // September 2026, while the graph shortens it. The logged extraParams carry the same whole
  // numbers that are on the screen.
  return (
    <VelmorScreen
      withBack
      withoutLogo
      logEvent={{ shortDesc: EVENT, text: 'Back' }}
      screen="SetAsideResultOngoing"
      overlayProps={overlayProps}
      containerStyle={resultStyles.edgeToEdge}
    >
      {data ? (
        <>
          <ScreenScroll bounces={false} contentContainerStyle={resultStyles.scrolled}>
            <DriftAnimation
              withoutFade
              initialPosition={50}
              delay={700}
              style={resultStyles.content}
            >
              {data.total_amount === 0 ? (
                <Image
                  source={assetIndex.FinancialTrackerUpdated}
                  accessible={false}
                  style={resultStyles.picture}
                />
              ) : null}
              <GradientText
                type="H6"
                fontWeight="Bold"
                center
                accessibilityRole="header"
                gradientColors={[themeColor.velmorGreen, themeColor.velmorYellow]}
                alternateColor={themeColor.velmorYellow}
                textBeforeGradient="You need to set aside "
                textAfterGradient={` for ${getMonthName(data.month)} ${data.year}`}
              >
                {amount}
              </GradientText>
              {data.total_amount === 0 ? null : <SetAsideBreakdownGraph {...data} />}
            </DriftAnimation>
          </ScreenScroll>
          <NoticeFooter
            icon="AI_STAR"
            iconColor={themeColor.velmorGreen}
            ground={themeColor.velmorGreen20}
            background={themeColor.defaultBGColor}
            buttonTitle="Continue"
            logEvent={{ shortDesc: `${EVENT}_continue`, extraParams: data }}
            onPress={() => leaveForHome(navigation)}
          >
            <Text type="S">
              {'A.I. has reduced your set aside amount\nby '}
              <Text type="S" fontWeight="SemiBold">
                {`~${data.percent_amount_changed}%`}
              </Text>
              {' with actual deductions'}
            </Text>
          </NoticeFooter>
        </>
      ) : null}
    </VelmorScreen>
  );
};

/**
 * The test finds this name in userVisitedScreens after the screen has been opened.
 */
export const SetAsideResult = withPostScreenVisited(
  SetAsideResultCont,
  VISITED_SCREEN_NAMES_IN_BACKEND.SET_ASIDE_RESULT_ONGOING,
);

/**
 * The frame gives up its side margins so that the footer can span the full width; the scrolled
 * content gets them back through MARGIN_SIDE.
 */
const resultStyles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: 0 },
  scrolled: { paddingHorizontal: MARGIN_SIDE, paddingTop: 16, paddingBottom: 80 },
  content: { alignItems: 'center', gap: 24 },
  picture: { width: 180, height: 180 },
});
