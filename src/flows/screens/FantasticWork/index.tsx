/*
 * Connects the animated counter to navigation, analytics and the store. The wrapper takes the
 * navigation sender and the category count from their hooks and hands them to the screen as plain
 * props. The screen turns a back press into PREV and the primary button into NEXT, and logs each
 * one before it sends it.
 */
import { StyleSheet } from 'react-native';
import { CLICK_EVENT_TYPE, FIREBASE_EVENT_TYPE } from '@/constants/events';
import { BUTTON_GROUP } from '@/kit/BottomContainer';
import { useBackHandler } from '@/kit/hooks';
import type { ScreenProps } from '@/kit/navigation/types';
import { themeColor } from '@/kit/theme';
import { VelmorScreen } from '@/kit/VelmorScreen';
import { logClickEvent } from '@/services/analytics/events';
import { webengageTrackEvent } from '@/services/analytics/sinks';
import { useSelector } from '@/store/useSelector';
import { useLevelsSubscriber } from '../../levels';
import type { Send } from '../../levels/service';
import { CounterV3Content } from './CounterV3Content';

const nextTitle = 'Find my deductions';
const nextEvent = 'FantasticWorkOnClickNext';

/**
 * The screen serves two routes. Their params may be missing, and the strict comparison with true
 * below then makes isPostSignUp false.
 */
type Route = Pick<ScreenProps<'FantasticWork' | 'PostSignUpFantasticWork'>, 'route'>;

export const FantasticWork = ({
  send,
  categoryCount,
  route,
}: Route & { send: Send; categoryCount: number }) => {
  // Shared by the header's back control and useBackHandler, so both ways back log the same event
  // and send the same PREV.
  const handleBackButtonClick = () => {
    logClickEvent({ short_desc: 'FantasticWorkOnClickBack', type: CLICK_EVENT_TYPE.BACK });
    send('PREV');
  };
  useBackHandler(handleBackButtonClick);

  // One press is reported to two analytics services under the same event name, each with the
  // category count, so the two can be compared.
  const handlePrimaryClick = () => {
    const type = CLICK_EVENT_TYPE.PRIMARY;
    logClickEvent({ short_desc: nextEvent, text: nextTitle, type, extraParams: { categoryCount } });
    webengageTrackEvent(nextEvent, {
      screen: 'FantasticWork',
      categoryCount,
      eventType: FIREBASE_EVENT_TYPE.BUTTON_PRESS,
    });
    // Sent last, so the reports are made before the navigation moves on.
    send('NEXT');
  };
  return (
    <VelmorScreen
      outerMostStyles={styles.background}
      headerContainerStyle={styles.header}
      withoutLogo
      withBack
      onBackPress={handleBackButtonClick}
      screen="FantasticWork"
      buttonCase={BUTTON_GROUP.NO_BUTTONS}
    >
      <CounterV3Content
        categoryCount={categoryCount}
        primaryButtonTitle={nextTitle}
        primaryButtonOnPress={handlePrimaryClick}
        isPostSignUp={route.params?.isPostSignUp === true}
      />
    </VelmorScreen>
  );
};

export const FantasticWorkWrapper = (props: Route) => {
  const { send } = useLevelsSubscriber();
  const categoryCount = useSelector(
    (state) => state.initialOnboardingQuestions.deductionCategoriesCount,
  );
  return <FantasticWork {...props} send={send} categoryCount={categoryCount} />;
};

// On small phones the rings and the heading reach up beside the back control.
const styles = StyleSheet.create({
  background: { backgroundColor: themeColor.onbRevampBgColor },
  header: { backgroundColor: 'transparent' },
});
