import type {TextInputProps} from 'react-native';

/**
 * For the field above the text. On phones, the keyboard's return key closes the keyboard, because only a finger can put
 * the cursor into the editor's web page.
 */
export const returnKeyProps: TextInputProps = {returnKeyType: 'done', submitBehavior: 'blurAndSubmit'};
