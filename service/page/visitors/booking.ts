/*
 * Lets a visitor book a time in a member's session without signing in. `bookingPage` shows the
 * free times, and `bookSession` takes one: it checks the time again, finds the visitor, puts down
 * the meeting and tells the member. Both begin with `openSession`, so a closed session offers no
 * page and takes no booking.
 */
import type {OpenCall} from '../../http/endpoints';
import {conflict, notFound} from '../../http/Refusal';
import {type BookingSession, bookingSessions} from '../../records/bookingSessions';
import {meetings} from '../../records/meetings';
import {newSmartFile} from '../../records/newSmartFile';
import {notify} from '../../records/notifications';
import {makeRevision, schedulerPage} from '../../records/smartFilePages';
import {mainCompanyOf, users} from '../../records/users';
import {freeTimesOf, meetingAt} from '../acts/book';
import type {VisitorThanks} from '../protocol';
import {closedFormPage} from './leadForm';
import {visitorFrom} from './receiveInquiry';
import {visitorPage} from './visitorPage';

/**
 * A session is open only while it is enabled and its owner exists. The owner's main company is the
 * one the booking goes to.
 */
function openSession({records, params}: OpenCall) {
  const session = records.get(bookingSessions, params.session);
  const owner = session?.enabled ? records.get(users, session.user_id) : undefined;
  return session && owner ? {session, company_id: mainCompanyOf(owner)} : undefined;
}

const fileFor = ({session_name}: BookingSession, company_id: string) =>
  newSmartFile({title: 'Book a time', company_id, ...makeRevision([schedulerPage(session_name)])});

export function bookingPage(call: OpenCall) {
  const open = openSession(call);
  if (!open) return closedFormPage();
  const file = fileFor(open.session, open.company_id);
  const times = freeTimesOf(call.records, open.session);
  // Free times are keyed by block; the scheduler's is the first block of this file.
  return visitorPage(call, {file, text: 'Book', freeTimes: {[file.blocks[0].block_id]: times}});
}

/** A time that a visitor takes stands in the member's calendar at once. */
export function bookSession(call: OpenCall): VisitorThanks {
  const {records, input} = call;
  const open = openSession(call);
  if (!open) throw notFound('This session');
  const {session, company_id} = open;
  const start = input.text('time');
  // The page may have stood open for a while, so the time is checked anew. Nothing is awaited from
  // here until the meeting is put, so no other request in this process can come between.
  if (!freeTimesOf(records, session).includes(start)) {
    throw conflict('This time has just been taken. Please choose another one.');
  }
  const {user, full_name} = visitorFrom(records, input, company_id);
  const meeting = records.put(meetings, {
    ...meetingAt(session, start),
    company_id,
    title: `${session.session_name} with ${full_name}`,
    client_id: user._id,
  });
  // The meeting is spread first, so the session's plain name replaces the title that includes the
  // visitor.
  notify(records, {
    user_id: session.user_id,
    company_id,
    type: 'session_scheduled',
    mobile_data: {...meeting, title: session.session_name, id: meeting._id, full_name, client_name: full_name},
  });
  return {title: 'See you soon!', text: `${session.session_name} is booked.`, time: start};
}
