import {Colors} from '@/constants/Colors';

/** Has the same outer space as a text field. */
export const formRow = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  height: 58,
  marginTop: 7,
  marginBottom: 21,
  paddingHorizontal: 13,
  borderWidth: 1,
  borderRadius: 5,
  borderColor: Colors.GREY._THREE,
} as const;
