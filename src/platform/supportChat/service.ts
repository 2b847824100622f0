/*
 * Creates the chat service if an app id is configured and the native part is present, else yields
 * undefined.
 */
import { SupportChatConfig } from '@/constants/buildConfig';
import { hasNativePart } from '../nativePart';

/**
 * The `require` sits inside the branch, so the module is not evaluated when either condition
 * fails.
 */
export const findService = () =>
  SupportChatConfig.appId && hasNativePart('RNFreshchatSdk')
    ? (require('./freshchat') as typeof import('./freshchat')).createFreshchat()
    : undefined;
