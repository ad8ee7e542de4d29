import {IS_ANDROID} from '@/platform/device';
import {subscribeToKeyboard} from '@/platform/keyboard';
import type {KeyboardChange, KeyboardEventName} from '@/platform/keyboard/types';
import {withInstance} from './withInstance';

/** The subscriptions of a screen, which removes them when it closes. */
type Subscriptions = {remove(): void}[];
type Handler = (change: KeyboardChange) => void;

const ORDER: KeyboardEventName[] = ['keyboardDidShow', 'keyboardDidHide', 'keyboardWillShow', 'keyboardWillHide'];

export const KeyboardController = withInstance({
  /** Android has no events before the keyboard opens or closes, only afterwards. */
  addKeyboardListener(list: Subscriptions, onShow?: Handler, onHide?: Handler) {
    KeyboardController.addNewKeyboardListener(
      list,
      IS_ANDROID
        ? {keyboardDidShow: onShow, keyboardDidHide: onHide}
        : {keyboardWillShow: onShow, keyboardWillHide: onHide},
    );
  },

  addNewKeyboardListener(list: Subscriptions, handlers: Partial<Record<KeyboardEventName, Handler>>) {
    for (const wanted of ORDER) {
      const handler = handlers[wanted];
      if (handler) list.push({remove: subscribeToKeyboard(change => change.name === wanted && handler(change))});
    }
  },
});
