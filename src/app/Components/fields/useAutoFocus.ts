import {type RefObject, useLayoutEffect, useRef} from 'react';
import type {TextInput} from 'react-native';
import {noteFocus} from '@/platform/keyboard';
import {focusLater} from '@/platform/keyboard/focusLater';

/** If a field gets the focus while its screen is still sliding in, the keyboard jumps. */
const REST_MS = 1000;

/**
 * Focuses a field when the opening animation of its screen is over, unless the member has gone to another field or
 * screen. Returns a function that cancels this, for when the member has done something else. Set `isTextSelected` if the
 * field has `selectTextOnFocus`, or a browser may lose the first letters.
 */
export function useAutoFocus(
  input: RefObject<TextInput | null>,
  {
    afterMs = REST_MS,
    isWanted = true,
    isTextSelected = false,
  }: {afterMs?: number; isWanted?: boolean; isTextSelected?: boolean} = {},
) {
  const end = useRef(() => {});
  const callOff = () => end.current();
  // With `useEffect`, letters that are typed right after the sheet has opened would get lost in a browser.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the callback must run only once
  useLayoutEffect(() => {
    if (!isWanted) return;
    const isFree = noteFocus();
    const findField = () => (input.current && isFree(input.current) ? input.current : null);
    end.current = focusLater(findField, afterMs, isTextSelected);
    return callOff;
  }, []);
  return callOff;
}
