import {type RefObject, useRef} from 'react';
import type {TextInput} from 'react-native';
import {noteFocus} from '@/platform/keyboard';
import {focusLater} from '@/platform/keyboard/focusLater';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';

/** A field that takes the focus while its screen still moves in would make the keyboard jump. */
const REST_MS = 1000;

/**
 * Puts the focus into a field once its screen has come to rest, unless the member has turned to another field or screen.
 * Returns how to call it off when they have turned to something else.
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
