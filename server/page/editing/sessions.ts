/*
 * Cancels a booked session: finds its scheduler in the published version, resets the booking there
 * through setBooking, then updates the progress and ends the session.
 */
import {bookingOf, endSession} from '../../records/bookings';
import {expiredOn} from '../../records/expiration';
import {followProgress} from '../../records/progress';
import {revisionOf} from '../../records/smartFiles';
import {setBooking} from '../clientActions/book';
import type {Edit, EditCommands} from './Edit';
import {pageLoaded} from './replies';

/** The draft may no longer contain the session, so the published version is used. */
function cancelSession(edit: Edit) {
  const {records, file, input, call} = edit;
  const seen = revisionOf(file, true);
  const scheduler = seen.blocks.find(block => block.connected_variable_id === input.text('variableId'));
  // An unknown variable changes nothing and gets the same reply as a cancelled session.
  if (!scheduler) return pageLoaded;
  const booking = bookingOf(seen, scheduler);
  // The other booking fields are kept. endSession below gets the booking as it was read before
  // this reset.
  setBooking(edit, scheduler, {...booking, status: 'default', date_time_start: null});
  followProgress(edit);
  endSession(records, file, call.caller, booking, expiredOn(file) === null);
  return pageLoaded;
}

export const sessionCommands: EditCommands = {cancel_session: cancelSession};
