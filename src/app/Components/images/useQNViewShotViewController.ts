import {type Ref, useImperativeHandle, useRef} from 'react';
import type {View} from 'react-native';
import {FirebaseController} from '@/core/FirebaseController';
import {onePagePdf} from '@/core/onePagePdf';
import {showAlert} from '@/platform/dialogs';
import {shareFile} from '@/platform/share';
import {captureAsJpeg} from '@/platform/viewCapture';

interface CaptureOptions {
  /** A document with one page in place of a picture. */
  usePDF?: boolean;
  shareResult?: boolean;
  /** Without its ending. */
  fileName: string;
}

export interface Capture {
  /** Resolves with the file's address, or with nothing when it was not shared after all. A failure has been told. */
  capture(options: CaptureOptions): Promise<string | undefined>;
}

export function useQNViewShotViewController(handle: Ref<Capture>) {
  const view = useRef<View>(null);

  useImperativeHandle(handle, () => ({
    async capture({usePDF, shareResult, fileName}) {
      try {
        const picture = await captureAsJpeg(view);
        const file = usePDF
          ? {name: `${fileName}.pdf`, type: 'application/pdf', base64: onePagePdf(picture)}
          : {name: `${fileName}.jpg`, type: 'image/jpeg', base64: picture};
        if (shareResult && !(await shareFile(file))) return undefined;
        return `data:${file.type};base64,${file.base64}`;
      } catch (error) {
        showAlert('Oops...', 'An error occurred please try again', [{text: 'OK'}]);
        FirebaseController.firebaseRecordError(String(error));
        throw error;
      }
    },
  }));
  return view;
}
