/*
 * Styles that the switch page and the consent page share, so that padding, text and links look the
 * same.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Typography} from '@/src/app/Components/texts/Typography';

export const client2FAStyles = StyleSheet.create({
  page: {paddingHorizontal: 20, paddingTop: 10, paddingBottom: 20},
  text: {...Typography.body14, color: Colors.GREY._TWO},
  link: {textDecorationLine: 'underline', color: Colors.BLUE._THREE},
});
