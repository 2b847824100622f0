// What only a real phone has, or what takes time there, as every test gets it. A test that looks at one
// of these itself puts its own in the place.

jest.mock('@/platform/hardwareBack', () => ({
  // `runHandlers` of the same module presses the key.
  onHardwareBack: require('@/platform/hardwareBack/handlers').addHandler,
  onHardwareBackInModal: () => () => {},
  exitApp: () => require('@/platform/recorder').record('phone', 'exitApp'),
}));
jest.mock('@gorhom/bottom-sheet', () => require('@/kit/BottomSheet/kitForTests'));
jest.mock('@/platform/animation', () => ({ Animation: () => null }));
jest.mock('@/platform/images', () => ({ preloadImages: async () => true }));
jest.mock('@/platform/notifications', () => ({
  ...jest.requireActual('@/platform/notifications/index.web'),
  onNotification: () => () => {},
  getLaunchNotification: async () => null,
}));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@/platform/camera', () => ({ CameraPreview: () => null }));
jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'file:///view.png' }));
jest.mock('@/platform/video', () => ({ VideoPlayer: () => null }));
jest.mock('@/platform/sound', () => ({ prepareSounds: async () => {}, playSound: () => {} }));
jest.mock('@/platform/splash', () => ({ keepSplash: () => {}, hideSplash: () => {} }));
jest.mock('@/platform/keepAwake', () => ({ holdAwake: () => () => {} }));
jest.mock('@react-native-community/netinfo', () => ({
  fetch: async () => ({ isConnected: true, isInternetReachable: true }),
  addEventListener: () => () => {},
}));
