// The package comes without types: here is what the app uses of it.
declare module 'react-native-freshchat-sdk' {
  export class FreshchatConfig {
    constructor(appId: string, appKey: string);
    teamMemberInfoVisible: boolean;
    cameraCaptureEnabled: boolean;
    gallerySelectionEnabled: boolean;
    responseExpectationEnabled: boolean;
    showNotificationBanner: boolean;
    notificationSoundEnabled: boolean;
  }

  export class FreshchatNotificationConfig {
    /**
     * `priority` below is a plain number, so the compiler does not hold it to these two constants.
     */
    static readonly NotificationPriority: { PRIORITY_HIGH: number; PRIORITY_LOW: number };
    priority: number;
    notificationSoundEnabled: boolean;
    smallIcon: string | null;
  }

  export class FreshchatUser {
    firstName: string | null;
    lastName: string | null;
    email: string | null;
    phone: string | null;
  }

  export class ConversationOptions {
    tags: string[] | null;
    filteredViewTitle: string | null;
  }

  export const Freshchat: {
    setNotificationConfig(config: FreshchatNotificationConfig): void;
    init(config: FreshchatConfig): void;
    /**
     * Returns nothing to await: a failure is told through `onError`, and success is not signalled
     * at all.
     */
    setUser(user: FreshchatUser, onError: (error: unknown) => void): void;
    resetUser(): void;
    showConversations(options: ConversationOptions): void;
    setPushRegistrationToken(token: string): void;
    /**
     * The verdict comes through the callback, not as a return value, and may be 0 or 1 instead of
     * a boolean. Test whether it is truthy: comparing with `=== true` would miss a 1.
     */
    isFreshchatNotification(
      data: Record<string, unknown>,
      callback: (isOwn: boolean | 0 | 1) => void,
    ): void;
    handlePushNotification(data: Record<string, unknown>): void;
  };
}
