/*
 * Supplies small native modules for third-party packages, mostly with fixed answers, while web
 * views and gestures are passed on to their own implementations.
 */
import type {Phone} from '../Phone';
import {webViewModule} from './pageLinks';

const nothing = () => {};

export const packages = (phone: Phone) => ({
  RNCSafeAreaContext: {getConstants: () => ({initialWindowMetrics: null})},
  RNSModule: {},
  RNSVGSvgViewModule: {toDataURL: (_tag: number, _options: object, tell: (png: string) => void) => tell('')},
  RNSVGRenderableModule: {},
  RNCWebViewModule: webViewModule,
  RNViewShot: {
    captureRef: async () => {
      // Leaves a trace of the capture, as no image is made.
      phone.opened.push('picture of a view');
      return '';
    },
    releaseCapture: nothing,
  },
  RNGestureHandlerModule: phone.gestures.module,
});
