/*
 * Two uses of the same name sheet: one suggests a name for a new page, the other edits the title
 * of an existing page.
 */
import type {ReportedPage} from '@/bridge/PageReports';
import {TextInputAndButtonActionSheet} from './TextInputAndButtonActionSheet';

interface NameSheetProps {
  onDone(name: string): void;
  onClose(): void;
}

export function NewPageNameActionSheet({pages, ...props}: NameSheetProps & {pages: readonly ReportedPage[]}) {
  // Based on the number of pages, not on their titles: with three pages the suggestion is “Page
  // 4”.
  const name = `Page ${pages.length + 1}`;
  return <TextInputAndButtonActionSheet {...props} title={`Add “${name}”`} name={name} isMandatory isNameSelected />;
}

/**
 * isMandatory is left out, so an emptied name also reaches onDone.
 */
export const PageRenameActionSheet = ({page, ...props}: NameSheetProps & {page: ReportedPage}) => (
  <TextInputAndButtonActionSheet {...props} title={`Rename “${page.title}”`} name={page.title} />
);
