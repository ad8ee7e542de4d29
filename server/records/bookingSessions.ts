/*
 * Defines the shape of a bookable session and the storage kind for such records, which is created
 * with `user_id` as its field. The duration is a count that only has meaning with its unit.
 */
import {type Entry, kind} from '../storage/kind';

/** A kind of appointment that clients can book by themselves. */
export type BookingSession = Entry & {
  user_id: string;
  enabled: boolean;
  schedule_behaviour_type: 'single' | 'individual';
  session_name: string;
  session_type: 'phone_call' | 'in_person' | 'video_call' | 'other';
  window_type: 'indefinitely' | 'rolling_window' | 'fixed_date_range';
  session_color: string;
  session_duration: {unit_count: number; unit_type: string};
  shared_member_ids: string[];
  session_url: string;
};

export const bookingSessions = kind<BookingSession>('booking_session', 'user_id');
