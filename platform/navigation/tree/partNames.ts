import type {Screen} from './Screen';

/** The names of the layer's own parts: the drawing of icons, handed over at the start, and the tabs. */
export const ICON = 'icon';
export const TABS = 'tabs';

/** What is drawn around a screen, loaded with it so that the first frame is whole. */
export function partNames({stack, options, openedBy}: Screen): string[] {
  const {visible, title, leftButtons, rightButtons = []} = options.get().topBar ?? {};
  const ofTabs = stack?.layer?.hasTabs ? [TABS, ICON] : [];
  if (visible === false) return ofTabs;

  const buttons = [...(leftButtons ?? []), ...rightButtons];
  const hasIcon = (!leftButtons && openedBy === 'push') || buttons.some(({icon}) => icon);
  return [...ofTabs, ...(hasIcon ? [ICON] : []), ...[title, ...buttons].flatMap(part => part?.component?.name ?? [])];
}
