/*
 * Holds the layout shared by the expiration sheet's pages and their text buttons, so that title
 * rows and text buttons have the same minimum height.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';

export const expirationStyles = StyleSheet.create({
  panel: {paddingTop: 8, paddingHorizontal: 20, paddingBottom: 24},
  buttons: {flexDirection: 'row', justifyContent: 'space-between', marginTop: 24},
  titleRow: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44},
  link: {color: Colors.BLUE._THREE},
  textButton: {minHeight: 44, justifyContent: 'center'},
  pressed: {opacity: 0.6},
});
