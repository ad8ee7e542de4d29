import type {Shape} from './types';

/** A placeholder in ids. It is replaced by an id of the component that shows the image. */
export const OWNER = '@';

const attribute = ([name, value]: [string, string | number]) =>
  ` ${name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)}="${value}"`;

/**
 * Adds the placeholder to ids, because ids apply to the whole page. If the same image was also on a hidden screen, its
 * clip path would hide the visible image.
 */
export function markupOf([tag, {id, clipPath, ...others}, children = []]: Shape): string {
  const own = {...(id && {id: id + OWNER}), ...(clipPath && {clipPath: clipPath.replace(')', `${OWNER})`)})};
  const attributes = Object.entries({...others, ...own}).map(attribute);
  return `<${tag}${attributes.join('')}>${children.map(markupOf).join('')}</${tag}>`;
}

/** The image as a data URL, for web pages that can't load the app's own files. */
export function svgUrl([tag, attributes, children]: Shape, color: string) {
  const whole = markupOf([tag, {...attributes, xmlns: 'http://www.w3.org/2000/svg', color}, children]);
  return `data:image/svg+xml,${encodeURIComponent(whole.replace('view-box', 'viewBox'))}`;
}
