/*
 * Puts the Freshchat package behind the app's `SupportChat`. The package is started once, either
 * after the tracking question is answered or when a conversation is opened, whichever comes first.
 * Calls that need it earlier wait in a list and run in their order right after the start.
 */
import {
  ConversationOptions,
  Freshchat,
  FreshchatConfig,
  FreshchatNotificationConfig,
  FreshchatUser,
} from 'react-native-freshchat-sdk';
import { afterTrackingAnswer } from '../trackingPermission';
import type { SupportChat, SupportChatSettings, SupportUser } from './types';

const start = ({ appId, appKey, notifications, ...options }: SupportChatSettings) => {
  const { PRIORITY_HIGH, PRIORITY_LOW } = FreshchatNotificationConfig.NotificationPriority;
  const shown = Object.assign(new FreshchatNotificationConfig(), {
    priority: notifications.priority === 'high' ? PRIORITY_HIGH : PRIORITY_LOW,
    notificationSoundEnabled: notifications.sound,
    smallIcon: 'notification_icon',
  });
  Freshchat.setNotificationConfig(shown);
  const config = Object.assign(new FreshchatConfig(appId, appKey), {
    teamMemberInfoVisible: options.teamMemberInfo,
    cameraCaptureEnabled: options.cameraCapture,
    gallerySelectionEnabled: options.gallerySelection,
    responseExpectationEnabled: options.responseExpectation,
    showNotificationBanner: options.inAppBanner,
    notificationSoundEnabled: notifications.sound,
  });
  Freshchat.init(config);
};

const setUser = (user: SupportUser) => {
  // What is missing must be null: the package reads every field.
  const complete = Object.assign(new FreshchatUser(), {
    firstName: user.firstName ?? null,
    lastName: user.lastName ?? null,
    email: user.email ?? null,
    phone: user.phone ?? null,
  });
  // When this fails, the conversation opens all the same.
  Freshchat.setUser(complete, () => {});
};

export const createFreshchat = (): SupportChat => {
  let isStarted = false;
  const waiting: (() => void)[] = [];
  /** A log-out may come before the chat has started, and the next person must not read on in it. */
  const afterStart = (run: () => void) => {
    if (isStarted) run();
    else waiting.push(run);
  };
  // Does nothing until `start` brings the settings; an `open` before that leaves its conversation
  // waiting.
  let begin = () => {};
  return {
    start: (settings) => {
      begin = () => {
        // Both the tracking answer and `open` can lead here, and the later one must not start the
        // package again.
        if (isStarted) return;
        start(settings);
        isStarted = true;
        // `isStarted` is already true, so a call made from within one of these runs at once.
        // `splice(0)` empties the list as it hands it over, so nothing runs twice.
        for (const run of waiting.splice(0)) run();
      };
      afterTrackingAnswer(begin);
    },
    setUser: (user) => afterStart(() => setUser(user)),
    resetUser: () => afterStart(() => Freshchat.resetUser()),
    open: ({ tags, title }) => {
      // Whoever wants to write need not have answered first.
      begin();
      afterStart(() =>
        Freshchat.showConversations(
          Object.assign(new ConversationOptions(), { tags, filteredViewTitle: title }),
        ),
      );
    },
    setPushToken: (token) => afterStart(() => Freshchat.setPushRegistrationToken(token)),
    isOwnNotification: (data) =>
      new Promise((resolve) => {
        // Does not wait for the start, or the promise would stay open until then.
        Freshchat.isFreshchatNotification(data, (isOwn) => resolve(Boolean(isOwn)));
      }),
    // `isActive` is the reverse of `wasTapped`: a tapped notification is passed on with false, one
    // that was not tapped with true.
    handleNotification: (data, wasTapped) =>
      afterStart(() => Freshchat.handlePushNotification({ ...data, isActive: !wasTapped })),
  };
};
