import type { Phone } from './phone';

/** Values and functions; classes stand there by their names. */
type ExpoModule = Record<string, unknown> & { classes?: string[] };

const quiet = () => {};

/**
 * The question is both the key of the answer and the end of the noted event, as in "asks for
 * tracking".
 */
const asking = (phone: Phone, question: keyof Phone['answers']) => {
  // Looks the answer up at each call, so a permission granted later shows without building the
  // module again.
  const read = async () => {
    const status = phone.answers[question];
    const isGranted = status === 'granted';
    // One answer in three forms that must agree: "granted" gives true and 2, "undetermined" gives
    // false and 0.
    return { status, granted: isGranted, ios: { status: isGranted ? 2 : 0 } };
  };
  return {
    getPermissionsAsync: read,
    requestPermissionsAsync: async () => {
      // Must come before the answer changes, since only an open question is noted. Asking twice
      // leaves one event, and the second request just reads "granted".
      if (phone.answers[question] === 'undetermined') phone.events.push(`asks for ${question}`);
      phone.answers[question] = 'granted';
      return read();
    },
  };
};

/** The modules of Expo's packages, by the names that the script asks for. */
export const expoModules = (phone: Phone): Record<string, ExpoModule> => {
  // The map is taken once, here: a phone copied with another keychain needs modules of its own.
  const { keychain, system } = phone;
  return {
    ExpoApplication: {
      applicationId: 'app.velmor.mobile',
      nativeApplicationVersion: '1.40.0',
      nativeBuildVersion: '1',
    },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoAudio: {
      classes: ['AudioPlayer', 'AudioRecorder', 'AudioPlaylist'],
      setAudioModeAsync: async () => {},
    },
    ExpoBackgroundNotificationTasksModule: {},
    ExpoBadgeModule: { getBadgeCountAsync: async () => 0 },
    ExpoDevice: { osVersion: '26.1', modelName: 'Phone', deviceType: 1, isDevice: true },
    ExpoFetchModule: { classes: ['NativeRequest', 'NativeResponse'] },
    ExpoImage: { prefetch: async () => true },
    ExpoKeepAwake: { activate: async () => {}, deactivate: async () => {} },
    ExpoLinearGradient: {},
    ExpoLinking: { getLinkingURL: () => null },
    ExpoNotificationCategoriesModule: {},
    ExpoNotificationPermissionsModule: asking(phone, 'notifications'),
    ExpoNotificationPresenter: {},
    ExpoNotificationScheduler: {},
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoNotificationsHandlerModule: {},
    ExpoPushTokenManager: { getDevicePushTokenAsync: async () => PUSH_TOKEN },
    ExpoSecureStore: {
      // A missing key gives null, where the map alone would give undefined.
      getValueWithKeyAsync: async (key: string) => keychain.get(key) ?? null,
      // The value comes before the key, the reverse of the map's own order. With void the script
      // gets undefined and not the map.
      setValueWithKeyAsync: async (value: string, key: string) => void keychain.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void keychain.delete(key),
    },
    ExpoSplashScreen: { preventAutoHideAsync: async () => true, hide: quiet },
    ExpoStoreReview: {},
    ExpoUpdates: { isEnabled: false },
    ExpoVideo: { classes: ['VideoPlayer'] },
    ExponentConstants: { executionEnvironment: 'bare', statusBarHeight: 47 },
    FileSystem: {
      documentDirectory: 'file:///documents/',
      cacheDirectory: 'file:///cache/',
      classes: ['FileSystemFile', 'FileSystemDirectory'],
    },
    NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
    ...(system === 'ios'
      ? { ExpoTrackingTransparency: asking(phone, 'tracking') }
      : {
          ExpoNotificationChannelGroupManager: {},
          ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
        }),
  };
};

/**
 * Unusual enough to be searched for in request bodies, which is how the check sees that the app
 * has registered the phone.
 */
export const PUSH_TOKEN = 'address-of-this-phone';
