import type {TextStyle} from 'react-native';

/**
 * Lets session recordings show a text: they look for this class, and styles are the one road by which the framework
 * gives an element a class.
 */
export const unmasked = {$$css: true, unmasked: 'fs-unmask'} as TextStyle;
