/*
 * Shares texts and files through the system's own sheet. A file goes through the cache directory
 * first, because `shareAsync` takes an address, not data.
 */
import {cacheDirectory, writeAsStringAsync} from 'expo-file-system/legacy';
import {shareAsync} from 'expo-sharing';
import {Share} from 'react-native';
import {IS_IPHONE} from '../device';
import type {ShareFile, ShareText} from './types';

export const shareText: ShareText = async (message, {subject, dialogTitle} = {}) => {
  const {action} = await Share.share({message, title: subject}, {subject, dialogTitle});
  if (action === Share.dismissedAction) return false;
  // Android resolves as soon as its list of apps opens, so the result isn't known.
  return IS_IPHONE || undefined;
};

export const shareFile: ShareFile = async ({name, type, base64}) => {
  // Encoding keeps a name with a slash in one path segment: 'a/b.pdf' becomes 'a%2Fb.pdf'.
  const address = `${cacheDirectory}${encodeURIComponent(name)}`;
  await writeAsStringAsync(address, base64, {encoding: 'base64'});
  await shareAsync(address, {mimeType: type});
  return true;
};
