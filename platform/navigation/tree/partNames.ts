import type {Screen} from './Screen';

/** The names of the layer's own parts. The kit's, handed over at the start, and the bars. */
export const ICON = 'icon';
export const SPINNER = 'spinner';
export const FAILURE = 'failure';
export const TABS = 'tabs';
export const TOP_BAR = 'top bar';

/** What is drawn around a screen, loaded with it so that the first frame is whole. */
export function partNames({stack, options, leftButtons, hasTopBar}: Screen): string[] {
  const ofTabs = stack?.layer?.hasTabs ? [TABS, ICON] : [];
  if (!hasTopBar) return ofTabs;

  const {title, rightButtons = []} = options.get().topBar ?? {};
  const buttons = [...leftButtons, ...rightButtons];
  const hasIcon = buttons.some(({icon}) => icon);
  const components = [title, ...buttons].flatMap(part => part?.component?.name ?? []);
  return [TOP_BAR, ...ofTabs, ...(hasIcon ? [ICON] : []), ...components];
}
