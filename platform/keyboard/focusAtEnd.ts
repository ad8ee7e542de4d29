import type {TextInput} from 'react-native';

/** What is typed then follows what stands there already. */
export const focusAtEnd = (field: TextInput) => field.focus();
