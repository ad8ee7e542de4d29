import type {TextInputProps} from 'react-native';

/** The keyboard's own button in the field above the letter. On a phone only a finger can put the cursor on a page. */
export const returnKeyProps: TextInputProps = {returnKeyType: 'done', submitBehavior: 'blurAndSubmit'};
