const PICTURES = 'img, svg';

function holdsOnlyPictures(brought: DataTransfer) {
  if (brought.getData('text/plain')) return false;
  const {body} = new DOMParser().parseFromString(brought.getData('text/html'), 'text/html');
  const hasPictures = brought.files.length > 0 || body.querySelector(PICTURES) !== null;
  // A contract's field has no words of its own.
  return hasPictures && !body.textContent.trim() && !body.querySelector('[data-field]');
}

function refusePictures(event: ClipboardEvent | DragEvent) {
  const brought = 'clipboardData' in event ? event.clipboardData : event.dataTransfer;
  if (brought && holdsOnlyPictures(brought)) event.preventDefault();
}

/** No text keeps pictures, so none appears in one: what is marked there stays, and so does the caret. */
export const noPictures = {onpaste: refusePictures, ondrop: refusePictures};

/** Takes out those that have come with words. What a contract repeats of the file stays as it is drawn. */
export function removePictures(text: Element) {
  for (const picture of text.querySelectorAll(PICTURES)) if (!picture.closest('[data-recap]')) picture.remove();
}
