import {Colors} from '@/constants/Colors';

/** A row of the form that opens a choice, with as much room around it as a field brings. */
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
