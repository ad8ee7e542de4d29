/*
 * Reads the facts about the app and the phone from Expo and React Native. Values that the system
 * doesn't provide become an empty string or 0, so callers needn't handle null.
 */
import * as Application from 'expo-application';
import * as Crypto from 'expo-crypto';
import * as Device from 'expo-device';
import {Dimensions, Platform} from 'react-native';
import type {DeviceFacts} from './types';

export const IS_IPHONE = Platform.OS === 'ios';
export const IS_ANDROID = !IS_IPHONE;
export const isPadOrTv = Platform.OS === 'ios' && (Platform.isPad || Platform.isTV);

export const windowSize = () => {
  const {width, height} = Dimensions.get('window');
  return {width, height};
};

export const deviceFacts = (): DeviceFacts => ({
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  bundleId: Application.applicationId ?? '',
  applicationName: Application.applicationName ?? '',
  systemVersion: Device.osVersion ?? '',
  model: Device.modelName ?? '',
  apiLevel: Device.platformApiLevel ?? 0,
});

/**
 * iOS may have no vendor id yet. The random id that replaces it differs with each call.
 */
export const deviceId = async () =>
  (IS_IPHONE ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? Crypto.randomUUID();

export const isEmulator = async () => !Device.isDevice;
