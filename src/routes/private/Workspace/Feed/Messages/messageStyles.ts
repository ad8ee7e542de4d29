/*
 * Holds the styles that message components share: `messageStyles` for the card and its rows, and
 * `emailStyles` for the text of the email itself.
 */
import {StyleSheet, type TextStyle} from 'react-native';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {Colors} from '@/constants/Colors';

export const messageStyles = StyleSheet.create({
  card: {
    padding: 12,
    borderRadius: 5,
    backgroundColor: Colors.GREY._ONE,
    boxShadow: `0 1px 2px ${Colors.BLUE._ELEVEN_OPACITY_06}`,
  },
  subject: {marginBottom: 6, fontWeight: '500'},
  bottom: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 18,
    marginTop: 20,
  },
  small: {fontSize: 12, lineHeight: 15, color: Colors.GREY._TWO},
});

/**
 * The base for each tag below, so a change of font, size or colour here reaches them all.
 */
const body: TextStyle = {
  fontFamily: FONTS._PROXIMA_NOVA,
  fontSize: 16,
  lineHeight: 20,
  color: Colors._QUILLNEST,
};

/**
 * The keys are HTML tag names, as `HTMLView` takes this as its stylesheet. `p` also styles the
 * plain text in `MessagePreview`, so renaming it would affect both.
 */
export const emailStyles = StyleSheet.create({
  div: body,
  span: body,
  li: body,
  p: body,
  u: {...body, textDecorationLine: 'underline'},
  i: {...body, fontStyle: 'italic'},
  b: {...body, fontWeight: '500'},
  a: {...body, textDecorationLine: 'underline'},
});
