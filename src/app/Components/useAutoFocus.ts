import type {RefObject} from 'react';
import {fieldInUse} from '@/platform/keyboard';
import {useOnMount} from './useOnMount';

/** A field that takes the focus while its screen still moves in would make the keyboard jump. */
const REST_MS = 1000;

/** Puts the focus into a field once its screen has come to rest, unless the member has begun to type elsewhere. */
export const useAutoFocus = (
  input: RefObject<{focus(): void} | null>,
  {afterMs = REST_MS, isWanted = true}: {afterMs?: number; isWanted?: boolean} = {},
) =>
  useOnMount(() => {
    if (!isWanted) return;
    const before = fieldInUse();
    const timer = setTimeout(() => {
      const now = fieldInUse();
      if (!now || now === before) input.current?.focus();
    }, afterMs);
    return () => clearTimeout(timer);
  });
