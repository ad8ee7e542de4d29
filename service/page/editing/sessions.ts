/*
 * Cancels a client's session: the booking goes back to its default state without a start time, the
 * file's status follows, and endSession gets the reason. When no block belongs to the variable,
 * nothing changes and the page is answered as usual.
 */
import {bookingOf, endSession} from '../../records/bookings';
import {statusAfter} from '../../records/progress';
import {setBooking} from '../acts/book';
import type {Edit, EditCommands} from './Edit';
import {pageLoaded} from './replies';

/** Gives the client's time back, and tells them. */
function cancelSession(edit: Edit) {
  const {records, revision, file, input, call} = edit;
  const scheduler = revision.blocks.find(block => block.connected_variable_id === input.text('variableId'));
  if (!scheduler) return pageLoaded;
  const booking = bookingOf(revision, scheduler);
  setBooking(edit, scheduler, {...booking, status: 'default', date_time_start: null});
  file.status = statusAfter(file);
  // Gets the booking as read before the reset, start time included.
  endSession(records, file, call.caller, booking, 'Please choose another time on the same page.');
  return pageLoaded;
}

export const sessionCommands: EditCommands = {cancel_session: cancelSession};
