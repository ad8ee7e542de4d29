/**
 * Names the contact form's field types. The strings are the same seven, in the same order, as in
 * DEFINED_CONTACT_FORM_FIELDS, and nothing links the two lists, so a new field has to be added to
 * both.
 */
export const CONTACT_FORM_FIELD_TYPE = {
  _EMAIL: 'email',
  _FULL_NAME: 'full_name',
  _DETAILS: 'event_details',
  _LOCATION: 'event_location',
  _DATE: 'event_date',
  _EVENT_TYPE: 'event_type',
  _PHONE: 'phone_number',
} as const;
