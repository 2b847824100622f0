export { createLocalConfig as createRemoteConfig } from './local';
