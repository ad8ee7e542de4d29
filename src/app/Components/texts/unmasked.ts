import type {TextStyle} from 'react-native';

/** Session recordings look for this CSS class. React Native only accepts CSS classes as part of the styles. */
export const unmasked = {$$css: true, unmasked: 'fs-unmask'} as TextStyle;
