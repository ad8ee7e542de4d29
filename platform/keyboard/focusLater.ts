import type {TextInput} from 'react-native';

/** Finds and focuses the field after a delay. Returns a function that cancels it. */
export function focusLater(findField: () => TextInput | null, afterMs: number) {
  const timer = setTimeout(() => findField()?.focus(), afterMs);
  return () => clearTimeout(timer);
}
