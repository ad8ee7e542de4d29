/**
 * Holds the composer's field keys, toolbar action names and signature markers, and tests an
 * email's HTML for any of the three markers.
 */
export const composerConstants = {
  SCHEDULE_SEND_FIELD_KEY: 'schedule_send_field',
  SUBJECT_FIELD_KEY: 'subject_field',
  CONTENT_FIELD_KEY: 'content_field',
  TO_FIELD_KEY: 'to_field',
  startingToken: '<p id="qn_signature">',
  formattedStartingToken: "<p id='qn_signature'>",
  endingToken: '</p>',
  /** Must match only the opening tag. The text before it is the member's email, not the signature. */
  emailSignatureRegex: /<div\b[^>]*class="[^"\r\n]*\beditor-email-signature\b[^"\r\n]*"[^>\r\n]*>/i,
} as const;

export const composerToolbarActions = {
  _UNDO: 'undo',
  _SCHEDULE: 'schedule',
  _SIGNATURE: 'signature',
  _THREE_DOTS_HORIZONTAL: 'three_dots_horizontal',
} as const;

const {startingToken, formattedStartingToken, emailSignatureRegex} = composerConstants;

/**
 * The regex has no `g` flag, so `test` keeps no position between calls, and the same HTML gives
 * the same answer each time.
 */
export const checkIfSignatureExists = (html: string) =>
  html.includes(startingToken) || html.includes(formattedStartingToken) || emailSignatureRegex.test(html);
