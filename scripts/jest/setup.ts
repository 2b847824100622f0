import { shiftClock } from '../../backend/site/shiftedClock';
import { TODAY } from './today';

process.env.EXPO_PUBLIC_ENVIRONMENT ??= 'Dev';

// Tests live on one day, whenever they run: the app takes its tax years from the clock.
new Function(shiftClock(TODAY - Date.now()))();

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

// The stack navigator touches a deprecated module while it loads, which nobody here can change.
const warn = console.warn;
console.warn = (...args: unknown[]) => {
  if (!String(args[0]).startsWith('InteractionManager has been deprecated')) warn(...args);
};
