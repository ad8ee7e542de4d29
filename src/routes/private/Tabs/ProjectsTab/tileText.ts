/*
 * Holds the text styles that both kinds of stage tile share, so their counts and titles match in
 * size.
 */
import {StyleSheet} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';

export const tileText = StyleSheet.create({
  count: {fontFamily: FONTS._PROXIMA_NOVA, fontSize: 26, lineHeight: 30},
  boldCount: {fontWeight: 'bold'},
  title: {fontFamily: FONTS._PROXIMA_NOVA, fontSize: 13, lineHeight: 16},
  booked: {fontFamily: FONTS._PROXIMA_NOVA, fontSize: 12, lineHeight: 15, fontWeight: '500'},
});
