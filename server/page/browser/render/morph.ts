const HANDLERS = [
  'onclick',
  'onbeforeinput',
  'oninput',
  'onfocus',
  'onblur',
  'onchange',
  'onkeydown',
  'onmousedown',
  'onmouseup',
  'onpaste',
  'ondrop',
  'onsubmit',
] as const;

const keyOf = (node: Node) => (node instanceof Element ? node.getAttribute('data-key') : null);
const isLike = (one: Node, other: Node) => one.nodeName === other.nodeName && keyOf(one) === keyOf(other);

const isTypedIn = (element: HTMLElement) =>
  element === document.activeElement && (element.isContentEditable || element.matches('input, textarea'));

function morphAttributes(old: HTMLElement, fresh: HTMLElement) {
  for (const {name} of [...old.attributes]) if (!fresh.hasAttribute(name)) old.removeAttribute(name);
  for (const {name, value} of fresh.attributes) if (old.getAttribute(name) !== value) old.setAttribute(name, value);
  for (const handler of HANDLERS) old[handler] = fresh[handler] as never;
}

/** In Firefox, typed text that ends with a space is never equal to the same text in another node. */
const isEqual = (one: Node, other: Node) =>
  one instanceof Text && other instanceof Text ? one.data === other.data : one.isEqualNode(other);

function morphNode(old: Node, fresh: Node) {
  if (!(old instanceof HTMLElement && fresh instanceof HTMLElement)) {
    if (!isEqual(old, fresh)) old.parentNode?.replaceChild(fresh, old);
    return;
  }
  morphAttributes(old, fresh);
  if (isTypedIn(old)) return;
  if (old instanceof HTMLInputElement && fresh instanceof HTMLInputElement) {
    old.value = fresh.value;
    old.checked = fresh.checked;
  }
  if (old instanceof HTMLTextAreaElement && fresh instanceof HTMLTextAreaElement) old.value = fresh.value;
  morph(old, [...fresh.childNodes]);
}

/**
 * Changes the children of an element into the new ones, and keeps those that are the same. So images don't flicker, and
 * the scroll position and the field with the focus stay. An old and a new child with the same "data-key" are the same.
 */
export function morph(parent: Element, fresh: Node[]) {
  const left = [...parent.childNodes];
  for (const [index, node] of fresh.entries()) {
    const found = left.findIndex(old => isLike(old, node));
    const old = found < 0 ? undefined : left.splice(found, 1)[0];
    const place = parent.childNodes[index] ?? null;
    if ((old ?? node) !== place) parent.insertBefore(old ?? node, place);
    if (old) morphNode(old, node);
  }
  for (const node of left) node.remove();
}
