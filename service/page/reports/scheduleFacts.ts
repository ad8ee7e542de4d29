/*
 * Reads the booking of a scheduling block and turns it into flags for its page. What the connected
 * variable holds goes before what the block itself says.
 */
import type {Block, Booking, Revision} from '../../records/smartFiles';

/**
 * The variable is spread last, so its fields replace those of the block; a missing variable or a
 * null value changes nothing.
 */
export function bookingOf({variables}: Revision, {connected_variable_id, content = {}, chosen_on}: Block): Booking {
  const variable = variables.find(({variable_id}) => variable_id === connected_variable_id);
  return {
    status: chosen_on ? 'scheduled' : 'default',
    session_name: String(content.session_name ?? ''),
    date_time_start: chosen_on ?? null,
    ...(variable?.value as Partial<Booking> | null),
  };
}

export function scheduleFacts(revision: Revision, block: Block) {
  const {status, session_name, date_time_start} = bookingOf(revision, block);
  // A missing or unreadable date is not past, so a booking with such a date counts as future.
  const isPast = date_time_start !== null && Date.parse(date_time_start) < Date.now();
  const isBooked = status === 'scheduled';
  return {
    isSchedulePageIsDefault: !isBooked,
    isSchedulePageIsRequireToPay: block.content?.requires_payment === true,
    isSchedulePageWithPastMeeting: isBooked && isPast,
    isSchedulePageWithFutureMeeting: isBooked && !isPast,
    scheduleSessionName: session_name,
  };
}
