import {element} from './render/element';
import {morph} from './render/morph';
import {leaveSmartFile} from './smartFile/openFile';

/** Shows something else than a smart file, which comes back where it was when the app opens it again. */
export function showView(name: string, ...children: Parameters<typeof element>[2][]) {
  leaveSmartFile();
  const key = {'data-key': name};
  morph(document.body, [element('main', {className: `view ${name}`, attributes: key}, ...children)]);
}
