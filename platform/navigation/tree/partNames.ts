import type {Screen} from './Screen';

/** Names of the components that `platform/navigation` itself renders. */
export const ICON = 'icon';
export const SPINNER = 'spinner';
export const FAILURE = 'failure';
export const TABS = 'tabs';
export const TOP_BAR = 'top bar';

/** These components are loaded with the screen, so that its first frame is complete. */
export function partNames({stack, options, leftButtons, hasTopBar}: Screen): string[] {
  const ofTabs = stack?.layer?.hasTabs ? [TABS, ICON] : [];
  if (!hasTopBar) return ofTabs;

  const {title, rightButtons = []} = options.get().topBar ?? {};
  const buttons = [...leftButtons, ...rightButtons];
  const hasIcon = buttons.some(({icon}) => icon);
  const components = [title, ...buttons].flatMap(part => part?.component?.name ?? []);
  return [TOP_BAR, ...ofTabs, ...(hasIcon ? [ICON] : []), ...components];
}
