/*
 * Checks the text and the color of the label together, with one test for each row of the table.
 */
import {expect, test} from 'vitest';
import {Colors} from '@/constants/Colors';
import {fileStatusLabel} from './fileStatusLabel';

const {GREY, GREEN, BLUE, _QUILLNEST_RED: RED, _TRANSPARENT} = Colors;

// A draft of version 1 has no prefix, but `isMoreThenOneVersion` forces "V1". In the last row the
// text ends in two spaces: one belongs to the prefix "V2 ", the other stands in for the missing
// state.
test.each([
  [{isDraft: true, fileVersion: 3, fileState: 'Sent'}, 'V3 DRAFT', GREY._NINE],
  [{isDraft: true, fileVersion: 1, fileState: 'Draft'}, 'DRAFT', GREY._NINE],
  [{fileVersion: 2, fileState: 'Sent'}, 'V2 SENT', BLUE._OLD_BRAND],
  [{fileVersion: 1, isMoreThenOneVersion: true, fileState: 'booked'}, 'V1 BOOKED', GREEN._ONE],
  [{isDraft: true, isExpired: true, fileState: 'Paid'}, 'PAID', GREEN._ONE],
  [{fileState: 'Retainer Paid'}, 'RETAINER PAID', GREEN._ONE],
  [{fileState: 'Payment Pending'}, 'PAYMENT PENDING', BLUE._OLD_BRAND],
  [{fileState: 'partially_refunded'}, 'PARTIALLY REFUNDED', BLUE._OLD_BRAND],
  [{fileState: 'overdue'}, 'OVERDUE', RED],
  [{fileVersion: 2}, 'V2  ', _TRANSPARENT],
])('%o has the label "%s"', (file, text, color) => {
  expect(fileStatusLabel(file)).toEqual({text, color});
});
