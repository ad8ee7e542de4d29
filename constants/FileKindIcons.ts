/**
 * Maps file kinds to icon names; an unlisted kind gives undefined.
 */
export const FileKindIcons: Record<string, string | undefined> = {
  agreement: 'signature',
  proposal: 'templates',
  invoice: 'invoice',
  brochure: 'library',
  questionnaire: 'contact-forms',
  timeline: 'clock',
  flow_instance: 'note',
};
