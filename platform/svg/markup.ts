import type {Shape} from './types';

/** Stands in ids where the name of the place belongs at which the drawing is shown. */
export const OWNER = '@';

const attribute = ([name, value]: [string, string | number]) =>
  ` ${name.replace(/[A-Z]/g, letter => `-${letter.toLowerCase()}`)}="${value}"`;

/** Ids count for the whole page. Shared with the same drawing on a covered screen, they would clip all away. */
export function markupOf([tag, {id, clipPath, ...others}, children = []]: Shape): string {
  const own = {...(id && {id: id + OWNER}), ...(clipPath && {clipPath: clipPath.replace(')', `${OWNER})`)})};
  const attributes = Object.entries({...others, ...own}).map(attribute);
  return `<${tag}${attributes.join('')}>${children.map(markupOf).join('')}</${tag}>`;
}

/** The drawing as the address of a picture, for pages that cannot reach the app's own. */
export function svgUrl([tag, attributes, children]: Shape, color: string) {
  const whole = markupOf([tag, {...attributes, xmlns: 'http://www.w3.org/2000/svg', color}, children]);
  return `data:image/svg+xml,${encodeURIComponent(whole.replace('view-box', 'viewBox'))}`;
}
