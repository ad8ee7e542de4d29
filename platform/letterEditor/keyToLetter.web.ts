/*
 * Makes the Enter key submit the field without taking its focus.
 */
import type {TextInputProps} from 'react-native';

export const keyToLetter: TextInputProps = {returnKeyType: 'next', submitBehavior: 'submit'};
