const isLost = (active: Element | null) => !active || active === document.body || active.closest('[inert]') !== null;

/** Where a page has gone together with what had the focus, keys and the screen reader go on with the next one's title. */
export function focusHeading(frame: unknown) {
  if (!isLost(document.activeElement)) return;
  const headings = [...(frame as HTMLElement).querySelectorAll<HTMLElement>('[role=heading]')];
  const heading = headings.find(each => !each.closest('[inert]'));
  if (!heading) return;
  heading.tabIndex = -1;
  heading.style.outline = 'none';
  heading.focus({preventScroll: true});
}
