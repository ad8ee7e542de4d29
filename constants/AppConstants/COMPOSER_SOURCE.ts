/**
 * Records where the composer was opened from. Four of the strings begin with 'feed', so compare
 * whole values: a prefix test for 'feed' would also catch messages, reschedules and edits of
 * scheduled emails.
 */
export const COMPOSER_SOURCE = {
  _POSITIVE_INQUIRY_REPLY: 'positive_inquiry_reply',
  _EVENT_DETAILS: 'event_details',
  _FEED: 'feed',
  _PIPELINE_WS_SWIPE: 'pipeline_ws_swipe',
  _FEED_MESSAGE: 'feed_message',
  _FEED_MESSAGE_RESCHEDULE: 'feed_message_reschedule',
  _FEED_EDIT_SCHEDULED_EMAIL: 'feed_edit_scheduled_email',
  _NEGATIVE_INQUIRY_REPLY: 'negative_inquiry_reply',
} as const;
