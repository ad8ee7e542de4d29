/*
 * Turns a command to the web page and the message that answers it into one callback. `check`
 * stores the callback, starts a timer and sends the command; whoever receives the page's messages
 * must pass the answer to `onResult`.
 */
import {useRef} from 'react';
import {FileInteractionCommands} from '@/bridge/FileInteractionCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {GENERIC_ERROR} from '@/controllers/ClassicFiles/fileDetails';
import {notices} from '@/navigation/notices';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

const TIMEOUT_MS = 10_000;
const SOMETHING_MISSING = 'Please complete the contract’s empty fields';

/**
 * Asks the web page whether the member has filled in their fields of a contract. `check` calls its callback at most
 * once.
 */
export function useContractCheck(onInvalid?: () => void) {
  const waiting = useRef<{onResult: (isValid: boolean) => unknown; timer: ReturnType<typeof setTimeout>}>(undefined);
  // Empties the slot before handing out the callback, so a second answer finds nothing to call.
  // With nothing waiting, it does no harm.
  const take = () => {
    const {onResult, timer} = waiting.current ?? {};
    clearTimeout(timer);
    waiting.current = undefined;
    return onResult;
  };
  // `take` becomes the cleanup, so the timer can't show an error after the screen is gone.
  useOnMount(() => take);

  return {
    check(onResult: (isValid: boolean) => unknown) {
      // A new check replaces one that is still waiting, whose callback then never runs.
      take();
      const giveUp = () => {
        take();
        notices.error(GENERIC_ERROR);
      };
      waiting.current = {onResult, timer: setTimeout(giveUp, TIMEOUT_MS)};
      injectJavaScript(FileInteractionCommands.validateAgreement());
    },

    onResult(isValid: boolean, missing: string[] = []) {
      take()?.(isValid);
      if (isValid) return;
      if (onInvalid) onInvalid();
      else notices.error(missing.length ? `Please fill in: ${missing.join(', ')}` : SOMETHING_MISSING);
    },
  };
}
