import {openClassic} from './classicFile/classicFile';
import {openTool} from './tools/openTool';

/** Views with their own URL. They open without a command from the app. */
const paths: [pattern: RegExp, open: (id: string) => unknown][] = [
  [/^\/app\/workspace_file\/(\w+)/, id => openClassic(id)],
  [/^\/app\/pipeline/, () => openTool('pipeline')],
  [/^\/app\/community\/project/, () => openTool('network-project')],
  [/^\/app\/community/, () => openTool('opportunities')],
];

export function openPath(path: string) {
  for (const [pattern, open] of paths) {
    const found = path.match(pattern);
    if (found) return open(found[1]);
  }
  return undefined;
}
