export type NotificationPermission = 'granted' | 'denied' | 'undetermined';

/** What the sender has put into a notification for the app. */
export type NotificationData = Record<string, unknown>;

export type NotificationListener = (data: NotificationData, wasTapped: boolean) => void;
