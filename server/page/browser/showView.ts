import {element} from './render/element';
import {morph} from './render/morph';
import {leaveSmartFile} from './smartFile/openFile';

/** The member's place in the file is kept until the app opens it again. */
export function showView(name: string, ...children: Parameters<typeof element>[2][]) {
  leaveSmartFile();
  const key = {'data-key': name};
  morph(document.body, [element('main', {className: `view ${name}`, attributes: key}, ...children)]);
}
