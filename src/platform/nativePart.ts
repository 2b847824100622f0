import { TurboModuleRegistry } from 'react-native';

/**
 * Whether the installed app holds a service's native code. Only apps with an account at the service
 * do (react-native.config.js), and its package must not be loaded in others.
 */
export const hasNativePart = (name: string): boolean => TurboModuleRegistry.get(name) !== null;
