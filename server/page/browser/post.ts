/*
 * Serializes a message once, logs it, then posts the same text if the app's bridge exists.
 */
import type {Message} from '../protocol';
import {appWindow} from './appWindow';
import {log} from './log';

export function post(eventName: Message['eventName'], eventData: object = {}, more: object = {}) {
  const text = JSON.stringify({eventName, eventData, ...more});
  log('out', text);
  appWindow.ReactNativeWebView?.postMessage(text);
}
