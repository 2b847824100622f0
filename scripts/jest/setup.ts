process.env.TZ = 'UTC';
process.env.EXPO_PUBLIC_ENVIRONMENT ??= 'Dev';

// The device's storage needs native code; each test file gets an empty one.
jest.mock('@/platform/keyValueStore', () => ({
  keyValueStore: require('@/platform/memorySpace').memorySpace(),
}));
jest.mock('@/platform/fileStore', () => ({
  fileStore: require('@/platform/memorySpace').memorySpace(),
}));
jest.mock('@/platform/credentialStore', () => ({
  credentialStore: require('@/platform/credentialStore/memory').memoryCredentials(),
}));
