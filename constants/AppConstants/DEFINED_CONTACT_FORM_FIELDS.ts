/**
 * Lists the field types as a readonly tuple that can be looped over or searched, repeating the
 * strings of CONTACT_FORM_FIELD_TYPE by hand.
 */
export const DEFINED_CONTACT_FORM_FIELDS = [
  'email',
  'full_name',
  'event_details',
  'event_location',
  'event_date',
  'event_type',
  'phone_number',
] as const;
