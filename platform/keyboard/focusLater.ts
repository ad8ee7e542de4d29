import type {TextInput} from 'react-native';

/** The field is looked for when the time has come. Answers how to call it off. */
export function focusLater(findField: () => TextInput | null, afterMs: number) {
  const timer = setTimeout(() => findField()?.focus(), afterMs);
  return () => clearTimeout(timer);
}
