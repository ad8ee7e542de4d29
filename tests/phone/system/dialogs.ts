/*
 * Turns the alerts and the date and time pickers that the app opens into entries of
 * `phone.dialogs`, where they wait for an answer. Answering an entry takes it off that list and
 * then runs the app's callback inside the engine. Alerts report back through a callback, pickers
 * through a promise.
 */
import type {Phone} from '../Phone';

export interface Dialog {
  title: string;
  message?: string;
  buttons: string[];
  /** Presses a button, or picks a date or time. Without an argument, the dialog is dismissed. */
  answer(button?: string | Date): void;
}

type AlertOptions = {
  title?: string;
  message?: string;
  buttonPositive?: string;
  buttonNegative?: string;
  buttonNeutral?: string;
};

const KEYS = {buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3} as const;
const CONSTANTS = {buttonClicked: 'buttonClicked', dismissed: 'dismissed', ...KEYS};

export function dialogs(phone: Phone) {
  const show = ({answer, ...dialog}: Dialog) => {
    if (phone.isAway) return; // Android opens no dialog then, and reports no error
    const shown: Dialog = {
      ...dialog,
      answer: button => {
        // The dialog goes first, found by identity, so a dialog that the app opens in reaction to
        // the answer stays in the list.
        phone.dialogs = phone.dialogs.filter(each => each !== shown);
        phone.engine.enter(() => answer(button));
      },
    };
    phone.dialogs.push(shown);
  };

  const picker = (action: 'dateSetAction' | 'timeSetAction') => ({
    open: ({value, title = ''}: {value: number; title?: string}) =>
      new Promise(resolve =>
        show({
          title,
          buttons: ['OK', 'Cancel'],
          // `getTimezoneOffset` counts the minutes behind UTC, so its sign is turned: two hours
          // ahead of UTC gives -120 and is reported as 120. A press of OK without a date keeps the
          // value the picker was opened with.
          answer: moment =>
            resolve(
              phone.engine.own(
                moment instanceof Date
                  ? {action, timestamp: moment.getTime(), utcOffset: -moment.getTimezoneOffset()}
                  : {action: moment === 'OK' ? action : 'dismissedAction', timestamp: value, utcOffset: 0},
              ),
            ),
        }),
      ),
    dismiss: async () => true,
  });

  return {
    DialogManagerAndroid: {
      getConstants: () => CONSTANTS,
      showAlert: (options: AlertOptions, _fail: unknown, tell: (action: string, key?: number) => void) => {
        // Buttons without a text are left out. The others keep the order of `KEYS`, whatever order
        // the app gave them in.
        const named = (Object.keys(KEYS) as (keyof typeof KEYS)[]).filter(key => options[key]);
        show({
          title: options.title ?? '',
          message: options.message,
          buttons: named.map(key => options[key] as string),
          answer: button => {
            // The label is translated back to the button's number. If two buttons share a label,
            // the first in the order of `KEYS` counts, and an answer that matches no label is a
            // dismissal.
            const key = named.find(each => options[each] === button);
            if (key) tell(CONSTANTS.buttonClicked, KEYS[key]);
            else tell(CONSTANTS.dismissed);
          },
        });
      },
    },
    RNCDatePicker: picker('dateSetAction'),
    RNCTimePicker: picker('timeSetAction'),
    RNCMaterialDatePicker: picker('dateSetAction'),
    RNCMaterialTimePicker: picker('timeSetAction'),
  };
}
