import type Squire from 'squire-rte';

/** Whether the node is a table or ends with one. A signature that contains a table doesn't count. */
function endsWithTable(node?: Node | null): boolean {
  if (!(node instanceof Element) || node.matches('[contenteditable=false]')) return false;
  return node.matches('table') || endsWithTable(node.lastChild);
}

/**
 * Adds an empty line below a table at the end of the email or right above the signature. Without this line, the member
 * couldn't write below the table.
 */
export function addLineBelowTable(editor: Squire) {
  const root = editor.getRoot();
  const signature = root.querySelector('.editor-email-signature');
  if (endsWithTable(signature?.previousSibling)) signature?.before(editor.createDefaultBlock());
  if (endsWithTable(root.lastChild)) root.append(editor.createDefaultBlock());
}

/**
 * If the HTML ends with a table and one empty line below it, returns the HTML without this line. Otherwise, the added
 * line would count as a change by the member, and "Undo" would seem to do nothing.
 */
export const withoutLineBelowTable = (html: string) => html.replace(/(<\/table>(<\/\w+>)*)<div><br><\/div>$/, '$1');
