/*
 * Holds the shared layout of the action buttons, apart from their theme colors. The text size is
 * chosen once, when the module loads: 16 if the `Screen` flag is set, otherwise 18.
 */
import {StyleSheet} from 'react-native';
import {Screen} from './Screen';

export const BTN_OPACITY = 1;
export const PRESSED_BTN_OPACITY = 0.6;

export const buttonStyles = StyleSheet.create({
  baseContainerStyle: {
    height: 48,
    borderRadius: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabledContainer: {opacity: PRESSED_BTN_OPACITY},
  mediumContainerSize: {width: '48%'},
  largeContainerSize: {width: '100%'},
  baseTextStyle: {fontSize: Screen.IS_IPHONE_MINI ? 16 : 18, textAlign: 'center', marginHorizontal: 7},
});
