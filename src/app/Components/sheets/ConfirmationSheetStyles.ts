/*
 * Holds the shared styles of confirmation sheets: the panel, its texts, a link and the row of
 * buttons.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';

/**
 * In `linkPlace`, the margins of -9 cancel the padding of 9, so a link line of 26 fills 44 but
 * takes up only 26 in the layout.
 */
export const ConfirmationSheetStyles = StyleSheet.create({
  panel: {
    paddingTop: 18, // the handle adds 28 above
    paddingBottom: 26,
    paddingHorizontal: 24,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.WHITE._ONE,
  },
  header: {fontSize: 26, lineHeight: 30},
  subtitle: {fontSize: 18, lineHeight: 26, letterSpacing: 0, color: Colors.BLACK._TWO},
  linkPlace: {paddingVertical: 9, marginVertical: -9},
  link: {fontSize: 18, lineHeight: 26, fontWeight: '400', textDecorationLine: 'underline'},
  buttons: {flexDirection: 'row', justifyContent: 'space-between', marginVertical: 24},
});
