import {firstClientOf} from '../../records/clients';
import {send} from '../../records/mails';
import {noteMeetingActivity} from '../../records/meetingActivity';
import {meetings} from '../../records/meetings';
import {users} from '../../records/users';
import {setBooking} from '../acts/book';
import {bookingOf} from '../reports/scheduleFacts';
import type {Edit, EditCommands} from './Edit';
import {pageLoaded} from './replies';

/** Gives the client's time back, and tells them. */
function cancelSession(edit: Edit) {
  const {records, revision, file, input, call} = edit;
  const scheduler = revision.blocks.find(block => block.connected_variable_id === input.text('variableId'));
  if (!scheduler) return pageLoaded;
  const {session_name, date_time_start} = bookingOf(revision, scheduler);
  const meeting = records.first(meetings, {flow_id: file._id, date_time_start});
  setBooking(edit, scheduler, {status: 'default', session_name, date_time_start: null});
  if (meeting) {
    records.remove(meetings, meeting._id);
    noteMeetingActivity(records, meeting, call.caller, 'meeting_canceled');
  }
  const client = records.get(users, meeting?.client_id ?? undefined) ?? firstClientOf(records, file);
  if (client) {
    const body = '<p>Please choose another time on the same page.</p>';
    send(records, {channel: 'email', to: client.email, subject: `${session_name} is cancelled`, body});
  }
  return pageLoaded;
}

export const sessionCommands: EditCommands = {cancel_session: cancelSession};
