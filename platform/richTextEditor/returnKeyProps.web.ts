/*
 * Submits on return without blurring the field, so the keyboard stays open.
 */
import type {TextInputProps} from 'react-native';

export const returnKeyProps: TextInputProps = {returnKeyType: 'next', submitBehavior: 'submit'};
