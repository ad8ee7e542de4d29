const isLost = (active: Element | null) => !active || active === document.body || active.closest('[inert]') !== null;

/**
 * Where a page has gone together with what had the focus, keys and the screen reader go on with the next one's title.
 * So they do when a button of the bar above has turned a whole page.
 */
export function focusHeading(frame: unknown, isWholePage = false) {
  const element = frame as HTMLElement;
  const {activeElement} = document;
  if (!isLost(activeElement) && (!isWholePage || element.contains(activeElement))) return;
  const headings = [...element.querySelectorAll<HTMLElement>('[role=heading]')];
  const heading = headings.find(each => !each.closest('[inert]'));
  if (!heading) return;
  heading.tabIndex = -1;
  heading.style.outline = 'none';
  heading.focus({preventScroll: true});
}
