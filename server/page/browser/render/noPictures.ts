const PICTURES = 'img, svg';

function holdsOnlyPictures(brought: DataTransfer) {
  if (brought.getData('text/plain')) return false;
  const {body} = new DOMParser().parseFromString(brought.getData('text/html'), 'text/html');
  const hasPictures = brought.files.length > 0 || body.querySelector(PICTURES) !== null;
  // A field of a contract has no text of its own, but isn't an image either.
  return hasPictures && !body.textContent.trim() && !body.querySelector('[data-field]');
}

function refusePictures(event: ClipboardEvent | DragEvent) {
  const brought = 'clipboardData' in event ? event.clipboardData : event.dataTransfer;
  if (brought && holdsOnlyPictures(brought)) event.preventDefault();
}

/** Pasting or dropping only an image does nothing, so the selected text and the caret stay. */
export const noPictures = {onpaste: refusePictures, ondrop: refusePictures};

/** A contract's recaps stay as they are. */
export function removePictures(text: Element) {
  for (const picture of text.querySelectorAll(PICTURES)) if (!picture.closest('[data-recap]')) picture.remove();
}
