/*
 * Builds native commands; without data, the page gets an empty object.
 */
import {WebViewActionGenerators} from '../WebViewActionGenerators';

export const command = (eventName: string, eventData: object = {}) =>
  WebViewActionGenerators.nativeAction({eventName, eventData});
