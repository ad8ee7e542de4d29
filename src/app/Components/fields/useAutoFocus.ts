import {type RefObject, useRef} from 'react';
import type {TextInput} from 'react-native';
import {noteFocus} from '@/platform/keyboard';
import {focusLater} from '@/platform/keyboard/focusLater';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** If a field gets the focus while its screen is still sliding in, the keyboard jumps. */
const REST_MS = 1000;

/**
 * Focuses a field when the opening animation of its screen is over, unless the member has gone to another field or
 * screen. Returns a function that cancels this, for when the member has done something else.
 */
export function useAutoFocus(
  input: RefObject<TextInput | null>,
  {afterMs = REST_MS, isWanted = true}: {afterMs?: number; isWanted?: boolean} = {},
) {
  const end = useRef(() => {});
  const callOff = () => end.current();
  useOnMount(() => {
    if (!isWanted) return;
    const isFree = noteFocus();
    end.current = focusLater(() => (input.current && isFree(input.current) ? input.current : null), afterMs);
    return callOff;
  });
  return callOff;
}
