import { TurboModuleRegistry } from 'react-native';

/**
 * Whether the installed app holds a package's native code; without it the package must not be loaded.
 * That of a service comes only into apps with an account there (react-native.config.js).
 */
export const hasNativePart = (name: string): boolean => TurboModuleRegistry.get(name) !== null;
