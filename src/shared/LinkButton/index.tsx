import { type NavigationAction, useLinkBuilder, useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { logDebugEvent } from '@/services/analytics/events';
import { notifyError } from '@/services/notices';

type Link = { navigateToDeeplink: () => void };

type Props<Look extends object> = Omit<Look, 'onPress'> & {
  /** A path of the app, such as "EXPORT_DATA". */
  to: string;
  /** Takes the place of the path. */
  action?: NavigationAction;
  Component: ComponentType<Look>;
  /** Decides when the link is followed, if at all. */
  onPress?: (link: Link) => unknown;
};

/** Makes a link within the app of any button. */
export const LinkButton = <Look extends object>(props: Props<Look>) => {
  const { to, action, Component, onPress, ...others } = props;
  const navigation = useNavigation();
  const { buildAction } = useLinkBuilder();

  const actionOfPath = () => {
    try {
      return buildAction(`/${to.replace(/^\/+/, '')}`);
    } catch {
      // The backend may know of screens that this version of the app lacks.
      logDebugEvent({ short_desc: 'UnsupportedDeeplinkPath', extraParams: { path: to } });
      notifyError('Please update the app to open this page.');
      return undefined;
    }
  };
  const navigateToDeeplink = () => {
    const target = action ?? actionOfPath();
    if (target) navigation.dispatch(target);
  };
  const press = () => (onPress ? onPress({ navigateToDeeplink }) : navigateToDeeplink());

  return <Component accessibilityRole="link" {...(others as unknown as Look)} onPress={press} />;
};
