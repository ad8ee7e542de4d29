import type {TextInput} from 'react-native';

/** Returns a function that cancels it. */
export function focusLater(findField: () => TextInput | null, afterMs: number, _isTextSelected?: boolean) {
  const timer = setTimeout(() => findField()?.focus(), afterMs);
  return () => clearTimeout(timer);
}
