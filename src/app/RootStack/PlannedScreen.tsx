/*
 * Fills the place of a screen that is not built yet, without blocking whoever opened it. If the
 * caller passed onDone, it is called and nothing is drawn. Otherwise a frame appears whose back
 * button follows the onboarding machine when the machine opened the screen, and the navigation
 * history when it did not. Outside production the accepted events are offered as buttons too.
 */
import { useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, SecondaryButton } from '@/common/Buttons';
import { ComingSoonFrame } from '@/common/ComingSoonFrame';
import { useAppNavigation } from '@/common/navigation/useAppNavigation';
import { Text } from '@/common/Text';
import { themeColor } from '@/common/theme';
import { environmentConfig } from '@/constants/buildConfig';
import { ENVIRONMENTS } from '@/constants/environment';
import { goBackToHome } from '@/constants/helpers/swipe';
import { useLevelsSubscriber } from '@/flows/levels';
import { PREV } from '@/flows/levels/events';
import type { FlowEventName } from '@/flows/levels/types';
import { isOnboardingComplete } from '@/services/actions/levelsConditions';
import { getPrevScreenEvent, type Opener } from '@/services/actions/levelsNavigation';

/**
 * Governs the event buttons only; going back through the machine works in production as well.
 */
const isWalkable = () => environmentConfig.environment !== ENVIRONMENTS.PROD;

/**
 * Recursive because a nested navigator gets its target as { screen, params }, with the real
 * parameters one level down.
 */
type Params = { type?: string; screen?: Opener; params?: Params; onDone?: () => void } | undefined;

/** A step that is still to come does not hold up the flow that asked for it. */
const PassedStep = ({ onDone }: { onDone: () => void }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step is passed once
  useLayoutEffect(() => onDone(), []);
  return null;
};

const HomeButton = () => {
  const navigation = useAppNavigation();
  return <PrimaryButton title="Go to Home" onPress={() => goBackToHome(navigation)} />;
};

/** Stands for a screen to come. Outside production, onboarding can still be walked through here. */
export const PlannedScreen = ({ promise }: { promise?: string }) => {
  const navigation = useAppNavigation();
  const { name, params } = useRoute();
  const { currentLevelsState, send, service } = useLevelsSubscriber();

  // The inner type counts first: { type: 'A', params: { type: 'B' } } is compared as 'B'.
  const { type, screen, params: inner } = (params as Params) ?? {};
  // The machine gives each screen it opens the event that led there.
  const isOpenedByMachine = (inner?.type ?? type) === currentLevelsState.event.type;
  // Empty when the machine did not open this screen, which turns off both the event buttons and
  // the machine's way back.
  const events = isOpenedByMachine ? service.acceptedEvents() : [];

  const goBack = navigation.canGoBack() ? () => navigation.goBack() : undefined;
  // Some levels return to whoever opened them, by name.
  const backEvents: FlowEventName[] = screen ? [PREV, getPrevScreenEvent(screen)] : [PREV];
  // The first match wins, so PREV goes before the named return when both are accepted.
  const backEvent = backEvents.find((name) => events.includes(name));
  const onDone = inner?.onDone ?? (params as Params)?.onDone;
  // Comes after the hooks, whose order must not change between renders. The call itself waits for
  // a layout effect, because rendering should not cause navigation.
  if (onDone) return <PassedStep onDone={onDone} />;

  const sendBack = backEvent ? () => send(backEvent) : undefined;
  // With accepted events but none for going back, onBack is undefined on purpose of the condition:
  // falling back to the history would move the stack without telling the machine.
  return (
    <ComingSoonFrame onBack={events.length > 0 ? sendBack : goBack}>
      <Text center color={themeColor.silver}>
        {promise ?? 'We are still working on this part of the app.'}
      </Text>
      {isOnboardingComplete() ? <HomeButton /> : null}
      {isWalkable() && events.length > 0 ? (
        <View style={styles.events}>
          <Text type="S" center>
            {screen ? `${name}: ${screen}` : name}
          </Text>
          <Text type="S" center>
            Onboarding goes on from here with one of these events.
          </Text>
          {events.map((event) => (
            <SecondaryButton key={event} title={event} onPress={() => send(event)} />
          ))}
        </View>
      ) : null}
    </ComingSoonFrame>
  );
};

const styles = StyleSheet.create({
  events: { alignSelf: 'stretch', gap: 12 },
});
