/**
 * Describes the user, the settings and the operations that a chat implementation has to offer, so
 * that `index.ts` can forward calls without knowing which one it chose.
 */
export type SupportUser = { email?: string; firstName?: string; lastName?: string; phone?: string };

export type SupportChatSettings = {
  appId: string;
  appKey: string;
  notifications: { priority: 'high' | 'low'; sound: boolean };
  teamMemberInfo: boolean;
  cameraCapture: boolean;
  gallerySelection: boolean;
  responseExpectation: boolean;
  inAppBanner: boolean;
};

type NotificationData = Record<string, unknown>;

export interface SupportChat {
  start(settings: SupportChatSettings): void;
  setUser(user: SupportUser): void;
  resetUser(): void;
  open(view: { tags: string[]; title: string }): void;
  setPushToken(token: string): void;
  /**
   * The only operation that answers with a promise. Callers must await it, as the promise itself
   * is truthy even when the answer is false.
   */
  isOwnNotification(data: NotificationData): Promise<boolean>;
  handleNotification(data: NotificationData, wasTapped: boolean): void;
}
