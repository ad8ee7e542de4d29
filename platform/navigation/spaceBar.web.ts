/** With a role that is no button's, the toolkit answers only Enter. */
const isPressable = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLElement &&
  target.matches('[role=switch], [role=checkbox], [role=radio], [role=tab]') &&
  target.ariaDisabled !== 'true';

/** The space bar presses what can be switched, ticked or chosen, and does not scroll the page there. */
export function startSpaceBar() {
  addEventListener('keydown', event => {
    const {key, target, repeat, defaultPrevented} = event;
    if (key !== ' ' || defaultPrevented || !isPressable(target) || target.matches('button, input')) return;
    event.preventDefault();
    if (!repeat) target.click();
  });
}
