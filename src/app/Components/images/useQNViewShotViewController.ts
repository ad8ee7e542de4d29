import {type Ref, useImperativeHandle, useRef} from 'react';
import type {View} from 'react-native';
import {FirebaseController} from '@/core/FirebaseController';
import {onePagePdf} from '@/core/onePagePdf';
import {showAlert} from '@/platform/dialogs';
import {shareFile} from '@/platform/share';
import {captureAsJpeg} from '@/platform/viewCapture';

interface CaptureOptions {
  /** Creates a PDF file with one page instead of an image. */
  usePDF?: boolean;
  shareResult?: boolean;
  /** Without the file extension. */
  fileName: string;
}

export interface Capture {
  /**
   * Resolves with the file as a data URL, or with `undefined` if the member hasn't shared it after all. If it fails,
   * shows an alert and throws the error.
   */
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
