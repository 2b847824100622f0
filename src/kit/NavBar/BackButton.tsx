/*
 * Draws the arrow that leads back, with an optional text beside it. A press is logged first if an
 * event was given, and then goes either to the handler of the owner or to goBack with the
 * navigation and the route name. Both of these are read from their contexts and may be undefined,
 * which is reported but does not stop the button from being drawn.
 */
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLICK_EVENT_TYPE } from '@/constants/events';
import { logClickEvent } from '@/services/analytics/events';
import { captureSentryEvent } from '@/services/analytics/sinks';
import { type ClickLogEvent, Touchable } from '../Buttons';
import { Icon } from '../Icon';
import { Text } from '../Text';
import { themeColor } from '../theme';
import { goBack } from './goBack';
import { navButton, navButtonHitSlop } from './navButton';

export type BackButtonProps = {
  backText?: string;
  /** Takes the place of going back. */
  onBackPress?: () => unknown;
  logEvent?: ClickLogEvent;
};

/**
 * Marks the event as a step back: a shortDesc of "profile" is sent as "profile_back". Fields
 * without a place of their own move into extraParams, where an explicit extraParams entry of the
 * same name wins.
 */
const logBack = ({ shortDesc, screen, extraParams, ...others }: ClickLogEvent) =>
  logClickEvent({
    short_desc: `${shortDesc}_back`,
    type: CLICK_EVENT_TYPE.BACK,
    screen,
    text: '',
    extraParams: { ...others, ...extraParams },
  });

const ignoreLongPress = () => {};

export const BackButton = (props: BackButtonProps) => {
  const { backText, onBackPress, logEvent } = props;
  // The hooks of the navigation throw outside of it, where this button still has to work.
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isNavigationUndefined = !navigation;
  const isRouteUndefined = !route;

  // One missing context is enough for a report, which tells which of the two it was. It is sent
  // from an effect, so that drawing itself has no side effects.
  useEffect(() => {
    if (!isNavigationUndefined && !isRouteUndefined) return;
    captureSentryEvent('UsedOutOfNavigationContext', { isNavigationUndefined, isRouteUndefined });
    console.warn('Component is used outside NavigationContainer context');
  });

  // Logs before leaving, while the screen is still there. The result of the handler is passed on,
  // so that Touchable receives a promise if the handler returns one.
  const press = () => {
    if (logEvent) logBack(logEvent);
    return onBackPress ? onBackPress() : goBack(navigation, route?.name);
  };

  // An empty backText counts as none: the label is then just "Back", and the touch area is not
  // stretched.
  return (
    <Touchable
      accessibilityLabel={backText ? `Back, ${backText}` : 'Back'}
      hitSlop={navButtonHitSlop}
      onPress={press}
      onLongPress={ignoreLongPress}
      style={[navButton.area, backText ? styles.stretched : null]}
    >
      <View style={navButton.iconBox}>
        <Icon type={Icon.TYPE.CHEVRON_LEFT} size={Icon.SIZES.M} color={themeColor.white} />
      </View>
      {backText ? (
        <Text fontSize={16} color={themeColor.white} numberOfLines={1} style={styles.text}>
          {backText}
        </Text>
      ) : null}
    </Touchable>
  );
};

/**
 * The area takes the free width of its row, and the text may shrink within it, so a long one is
 * cut to its single line instead of running out of the bar.
 */
const styles = StyleSheet.create({
  stretched: { flex: 1 },
  text: { flexShrink: 1 },
});
