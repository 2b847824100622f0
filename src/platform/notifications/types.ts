export type NotificationPermission = 'granted' | 'denied' | 'undetermined';
