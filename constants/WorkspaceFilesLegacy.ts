/**
 * Builds the fixed list of file kinds; `kind` fills in the fields they share, so entries differ
 * only in key, text and icon.
 */
const kind = <Key extends string>(key: Key, text: string, icon: string) => ({
  key,
  text,
  iconSvg: icon,
  image: icon,
  showRightChevron: true,
  isNew: false,
  isQNFile: true,
});

/** In the order in which the app lists them. */
export const WorkspaceFilesLegacy = [
  kind('proposal', 'Proposal', 'draft'),
  kind('invoice', 'Invoice', 'invoice'),
  kind('agreement', 'Contract', 'signature'),
  kind('brochure', 'Brochure', 'library'),
  kind('questionnaire', 'Questionnaire', 'note'),
];
