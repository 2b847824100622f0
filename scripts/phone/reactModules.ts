import type { Phone } from './phone';

/**
 * Sizes in points, as iOS reports them; the first safe area frame takes its width and height from
 * here too.
 */
const WINDOW = { width: 390, height: 844, scale: 3, fontScale: 1 };
/**
 * The same window in pixels for Android: 390 × 3 = 1170 and 844 × 3 = 2532, and 480 dpi is 3 ×
 * 160. A change of size or scale above must be carried over here.
 */
const PIXELS = { ...WINDOW, width: 1170, height: 2532, densityDpi: 480 };
const VERSION = { major: 0, minor: 86, patch: 0 };

/**
 * The two systems describe themselves under different names, so only the React Native version is
 * common to both shapes.
 */
const systemOf = ({ system }: Phone) =>
  system === 'ios'
    ? { interfaceIdiom: 'phone', osVersion: '26.1', systemName: 'iOS', reactNativeVersion: VERSION }
    : { Version: 36, Release: '16', Model: 'Phone', uiMode: 'normal', reactNativeVersion: VERSION };

/**
 * Each call hands out the same object, made when the modules are built.
 */
const constants = (values: object) => ({ getConstants: () => values });

/**
 * The error comes first and is null, as this storage reports no failures.
 */
type Done<T = unknown> = (error: null, result?: T) => void;

/**
 * Works directly on the phone's values, and calls done before the method returns.
 */
const storageOf = ({ values }: Phone) => ({
  // Keeps the order of the keys and gives null for a missing one: asked for a and b with only a
  // stored as 1, it answers [[a, 1], [b, null]].
  multiGet: (keys: string[], done: Done) =>
    done(
      null,
      keys.map((key) => [key, values.get(key) ?? null]),
    ),
  // Pairs are stored in order, so the last one wins when a key comes twice.
  multiSet: (pairs: [string, string][], done: Done) => {
    for (const [key, value] of pairs) values.set(key, value);
    done(null);
  },
  // A key that is not stored is passed over without an error.
  multiRemove: (keys: string[], done: Done) => {
    for (const key of keys) values.delete(key);
    done(null);
  },
  // Spread into an array, since the map gives only an iterator.
  getAllKeys: (done: Done) => done(null, [...values.keys()]),
});

/** The modules of React Native and of the packages for it, by the names that the script asks for. */
export const reactModules = (
  phone: Phone,
  sendRequest: (...args: never[]) => void,
): Record<string, object> => {
  const { system } = phone;
  // One object under two names, LinkingManager on iOS and IntentAndroid on Android. Without an
  // initial address the app starts as if opened by its icon.
  const links = { getInitialURL: async () => null, canOpenURL: async () => true };
  const everywhere = {
    AccessibilityInfo: {},
    AppState: constants({ initialAppState: 'active' }),
    BlobModule: constants({ BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }),
    DeviceInfo: constants({
      Dimensions:
        system === 'ios'
          ? { window: WINDOW, screen: WINDOW }
          : { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
    }),
    FileReaderModule: {},
    I18nManager: constants({ isRTL: false, localeIdentifier: 'en_US' }),
    ImageLoader: {},
    KeyboardObserver: {},
    ModalManager: {},
    NativeDOMCxx: {},
    NativeMicrotasksCxx: {
      // A resolved promise runs the task after the present code but before any timer, and void
      // keeps that promise from the caller.
      queueMicrotask: (task: () => void) => void Promise.resolve().then(task),
    },
    NativeReactNativeFeatureFlagsCxx: {},
    Networking: { sendRequest },
    PlatformConstants: constants(systemOf(phone)),
    RNCAsyncStorage: storageOf(phone),
    RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, details: {} }) },
    RNCSafeAreaContext: constants({
      initialWindowMetrics: {
        insets: { top: 47, bottom: 34, left: 0, right: 0 },
        frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
      },
    }),
    RNGestureHandlerModule: {},
    RNSModule: {},
    ReanimatedModule: {},
    SoundManager: {},
    SourceCode: constants({ scriptURL: 'file:///main.jsbundle' }),
    StatusBarManager: constants({ HEIGHT: 47 }),
    WorkletsModule: {},
  };
  // Spread last below, so a module named here would replace a common one of the same name.
  const own: Record<string, object> =
    system === 'ios'
      ? {
          AccessibilityManager: {},
          LinkingManager: links,
          NativeAnimatedTurboModule: {},
          // As in an app with an account there, which shows when the service starts.
          FBSettings: { initializeSDK: () => void phone.events.push('starts Facebook') },
          FBAccessToken: {},
          FBAppEventsLogger: {},
        }
      : { IntentAndroid: links, NativeAnimatedModule: {} };
  return { ...everywhere, ...own };
};
