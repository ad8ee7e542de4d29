const isLost = (active: Element | null) => !active || active === document.body || active.closest('[inert]') !== null;

/**
 * When the focused element has disappeared with the previous page, focuses the heading of the new page, so that
 * keyboards and screen readers continue there. With `isWholePage` also when the focus is outside of the new page, for
 * example on the button above it that has changed the page.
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
