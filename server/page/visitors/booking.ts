/*
 * Shows a visitor the free times of a booking session and books the one they choose. Both steps
 * look the session up again through openSession, so a session that was disabled in between can't
 * be booked. Booking first settles who the visitor is, then which project the meeting belongs to,
 * and stores the meeting last, because it needs the ids of both. The activity and the notification
 * follow, as they are made from the stored meeting.
 */
import type {OpenCall} from '../../http/endpoints';
import {conflict, notFound} from '../../http/HttpError';
import {type BookingSession, bookingSessions} from '../../records/bookingSessions';
import {companies} from '../../records/companies';
import {noteMeetingActivity} from '../../records/meetingActivity';
import {meetings} from '../../records/meetings';
import {newSmartFile} from '../../records/newSmartFile';
import {notify} from '../../records/notifications';
import {onlyProjectOf} from '../../records/onlyProjectOf';
import {makeRevision, schedulerPage} from '../../records/smartFilePages';
import {mainCompanyOf, users} from '../../records/users';
import {freeTimesOf, meetingAt} from '../clientActions/book';
import type {VisitorThanks} from '../protocol';
import {closedFormPage} from './leadForm';
import {receiveInquiry, visitorFrom} from './receiveInquiry';
import {visitorPage} from './visitorPage';

/**
 * A disabled session yields no owner, hence no company, hence undefined. One check of the result
 * therefore covers an unknown session, a disabled one and one without a company.
 */
function openSession({records, params}: OpenCall) {
  const session = records.get(bookingSessions, params.session);
  const owner = session?.enabled ? records.get(users, session.user_id) : undefined;
  const company = records.get(companies, owner && mainCompanyOf(owner));
  return session && company ? {session, company} : undefined;
}

/**
 * Gives the page a smart file to render, with the scheduler as its only page. It isn't put into
 * the records here.
 */
const fileFor = ({session_name}: BookingSession, company_id: string) =>
  newSmartFile({title: 'Book a time', company_id, ...makeRevision([schedulerPage(session_name)])});

export function bookingPage(call: OpenCall) {
  const open = openSession(call);
  if (!open) return closedFormPage();
  const file = fileFor(open.session, open.company._id);
  const times = freeTimesOf(call.records, open.session);
  return visitorPage(call, {file, text: 'Book', freeTimes: {[file.blocks[0].block_id]: times}});
}

/** Without a project, the visitor gets a new one, so that they are told about changes. */
export function bookSession(call: OpenCall): VisitorThanks {
  const {records, input} = call;
  const open = openSession(call);
  if (!open) throw notFound('This session');
  const {session, company} = open;
  const {user_id} = session;
  const start = input.text('time');
  // The times are computed anew, since the page may have been open for a while. Only an exact
  // match with one of them is accepted, so a time that was never offered is refused too.
  if (!freeTimesOf(records, session).includes(start)) {
    throw conflict('This time has just been taken. Please choose another one.');
  }
  const {user, full_name} = visitorFrom(records, input, company._id);
  // Passing the session's member adds them to the new project. If they also own the company,
  // receiveInquiry leaves out its own notification, and they get only the one below.
  const project =
    onlyProjectOf(records, company._id, user._id) ??
    receiveInquiry(records, {
      company,
      input,
      questions: [],
      source: 'direct_link',
      member_id: user_id,
      notice: {type: 'new_inquiry'},
    });
  const {_id: event_id, event_name} = project.event;
  const meeting = records.put(meetings, {
    ...meetingAt(session, start),
    company_id: company._id,
    workspace_id: project._id,
    booked_into: project._id,
    event_id,
    title: `${session.session_name} with ${user.full_name}`, // the stored name, not the one that the visitor has typed
    client_id: user._id,
  });
  noteMeetingActivity(records, meeting, user, 'meeting_scheduled');
  // The title and id come after the meeting's fields on purpose: the session's name replaces the
  // longer title that includes the visitor.
  notify(records, {
    user_id,
    company_id: company._id,
    type: 'session_scheduled',
    mobile_data: {
      ...meeting,
      title: session.session_name,
      id: meeting._id,
      full_name,
      client_name: full_name,
      ...(event_name !== full_name && {event_name}), // otherwise the same name would appear twice
    },
  });
  return {title: 'See you soon!', text: `You’re booked: ${session.session_name}`, time: start};
}
