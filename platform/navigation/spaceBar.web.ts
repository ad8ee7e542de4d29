/** With these roles, React Native Web reacts only to Enter, and not to the space bar. */
const isPressable = (target: EventTarget | null): target is HTMLElement =>
  target instanceof HTMLElement &&
  target.matches('[role=switch], [role=checkbox], [role=radio], [role=tab]') &&
  target.ariaDisabled !== 'true';

/** Lets the space bar press switches, checkboxes, radio buttons and tabs. Otherwise it would scroll the page. */
export function startSpaceBar() {
  addEventListener('keydown', event => {
    const {key, target, repeat, defaultPrevented} = event;
    if (key !== ' ' || defaultPrevented || !isPressable(target) || target.matches('button, input')) return;
    event.preventDefault();
    if (!repeat) target.click();
  });
}
