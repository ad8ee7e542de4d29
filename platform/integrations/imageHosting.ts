/*
 * Uploads images to the image host and deletes them again by token. Uploads go through
 * `startUpload`, which gets the progress callback, while a deletion is a plain JSON request. That
 * request also resolves on an error status, so the caller has to check the response.
 */
import {buildConfiguration} from '../buildConfiguration';
import {startUpload} from '../upload';
import type {FilePart} from '../upload/types';
import {sendRequest} from './sendRequest';

interface ImageUpload {
  cloudName: string;
  uploadPreset: string;
  folder: string;
  file: FilePart;
  onProgress?(written: number, total: number): void;
}

/**
 * The encoding keeps the name in one path segment: `a/b` becomes `a%2Fb`.
 */
const callAddress = (cloudName: string, call: string) =>
  `${buildConfiguration.imageHostUrl}/v1_1/${encodeURIComponent(cloudName)}/${call}`;

export const imageHosting = {
  upload: ({cloudName, uploadPreset, folder, file, onProgress}: ImageUpload) =>
    startUpload({
      url: callAddress(cloudName, 'upload'),
      parts: [
        ['file', file],
        ['upload_preset', uploadPreset],
        ['folder', folder],
      ],
      onProgress,
    }),

  /** The token is only valid for a short time. */
  deleteByToken: (cloudName: string, token: string) =>
    sendRequest(callAddress(cloudName, 'delete_by_token'), {body: JSON.stringify({token})}),
};
