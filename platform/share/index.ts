import {cacheDirectory, writeAsStringAsync} from 'expo-file-system/legacy';
import {shareAsync} from 'expo-sharing';
import {Share} from 'react-native';
import {IS_IPHONE} from '../device';
import type {ShareFile, ShareText} from './types';

export const shareText: ShareText = async (message, {subject, dialogTitle} = {}) => {
  const {action} = await Share.share({message, title: subject}, {subject, dialogTitle});
  if (action === Share.dismissedAction) return false;
  return IS_IPHONE || undefined; // Android answers as soon as its choice of apps opens
};

export const shareFile: ShareFile = async ({name, type, base64}) => {
  const address = `${cacheDirectory}${encodeURIComponent(name)}`;
  await writeAsStringAsync(address, base64, {encoding: 'base64'});
  await shareAsync(address, {mimeType: type});
  return true;
};
