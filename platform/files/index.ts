/*
 * Opens the system's document picker and describes the chosen files as `PickedFile` objects.
 */
import {getDocumentAsync} from 'expo-document-picker';
import type {PickFiles} from './types';

export const pickFiles: PickFiles = async ({multiple = false, types} = {}) => {
  // `assets` is null after the member cancels, which becomes an empty list.
  const {assets} = await getDocumentAsync({multiple, type: types, base64: false});
  return (assets ?? []).map(({uri, name, size = 0, mimeType = 'application/octet-stream'}) => ({
    path: uri,
    name,
    size,
    type: mimeType,
  }));
};
