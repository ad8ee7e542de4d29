/**
 * Looks up the icon and the analytics kind of a file type in one table, with a fallback for types
 * that aren't in it.
 */
interface DocumentKind {
  icon: string;
  /** Its name in the analytics. */
  kind: 'doc' | 'xls' | 'pdf' | 'other';
}

const doc: DocumentKind = {icon: 'file-doc', kind: 'doc'};
const xls: DocumentKind = {icon: 'file-xls', kind: 'xls'};

/**
 * The undefined in the type makes the compiler insist on a fallback after a lookup.
 */
const KINDS: Record<string, DocumentKind | undefined> = {
  jpg: {icon: 'file-jpg', kind: 'other'},
  png: {icon: 'file-png', kind: 'other'},
  pdf: {icon: 'file-pdf', kind: 'pdf'},
  doc,
  docx: doc,
  docm: doc,
  xls,
  xlsx: xls,
  xlsm: xls,
};

/**
 * Case doesn't matter: "DOCX" finds the entry of docx. Null or "zip" gets the fallback.
 */
export const documentKind = (fileType?: string | null): DocumentKind =>
  KINDS[fileType?.toLowerCase() ?? ''] ?? {icon: 'file-unknown', kind: 'other'};
