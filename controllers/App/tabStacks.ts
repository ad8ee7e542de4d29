/*
 * Builds the navigation stacks of the bottom tabs, each with one root screen, a top bar and the
 * look of its tab. tabStacks reads the stored project sort order, gets the candidates in display
 * order from tabs, asks the local config about them one after another and has stackOf turn the
 * accepted ones into layouts. What depends on the connected user, such as the title of the
 * notifications tab, is read during that call, so a later change of user shows only once the
 * stacks are built again.
 */
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {Colors} from '@/constants/Colors';
import {NOTIFICATIONS_TAB_COMPONENT} from '@/constants/NotificationTypes';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import {AsyncUtils} from '@/core/AsyncUtils';
import {Globals} from '@/core/Globals';
import {LocalConfigController} from '@/core/LocalConfigController';
import {UserController} from '@/model/controllers/UserController';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import {IS_IPHONE} from '@/platform/device';
import {exitApp} from '@/platform/exitApp';
import type {ButtonOptions, ComponentLayout, StackLayout, TopBarOptions} from '@/platform/navigation/types';

type Tab = {
  name: string;
  title: string;
  icon: string;
  screen: ComponentLayout;
  topBar: TopBarOptions;
};

/**
 * Border and elevation are switched off separately; leaving out either one could bring back an
 * edge between the bar and a white screen.
 */
const FLAT = {background: {color: Colors.WHITE._ONE}, noBorder: true, elevation: 0};

const titled = (text: string): TopBarOptions => ({title: {text, ...DESIGN._TITLE}});

/** Invisible buttons as wide as the setup guide's button, so that the title doesn't move when that button appears. */
function emptyTopButtons(): Pick<TopBarOptions, 'leftButtons' | 'rightButtons'> {
  const button = (id: string): ButtonOptions => ({
    id,
    component: {
      name: PublicRoutes.InvisibleSetupGuideSmallProgressButton,
      passProps: {data: {backgroundType: SETUP_GUIDE.PROGRESS._LIGHT}},
    },
  });
  // An iPhone gets a placeholder on both sides. Elsewhere the left list stays empty, because that
  // is where a left-aligned title, such as the one from notificationsTitle, begins.
  return {leftButtons: IS_IPHONE ? [button('emptyLeft')] : [], rightButtons: [button('emptyRight')]};
}

const calendarButton = (id: string, icon: string): ButtonOptions => ({
  id,
  icon,
  color: Colors.GREY._TWO,
  testID: 'e2e_rules',
});

function notificationsTitle(): TopBarOptions {
  // Without a connected user the optional chain gives undefined, so the plain title is used, as
  // for a member with a single company.
  if (!UserController.getConnectedUser()?.isMultiCompany) return titled('Notifications');
  return {title: {component: {name: PublicRoutes.NavBarCompanies, alignment: IS_IPHONE ? 'center' : 'left'}}};
}

const tabs = (isAnimate: boolean, projectSort: unknown): Tab[] => [
  {
    name: 'playground',
    title: 'Playground',
    icon: ICON_IMAGE.NAV_BAR._THREE_DOTS,
    screen: {name: PublicRoutes.Playground},
    topBar: {...FLAT, ...titled('Playground')},
  },
  {
    name: 'projects',
    title: 'Projects',
    icon: ICON_IMAGE.TAB_BAR._PROJECTS,
    screen: {name: PrivateRoutes.ProjectsTabScreen, passProps: {projectSort, isAnimate}},
    topBar: {...FLAT, title: {component: {name: PublicRoutes.NavBarPipeline, alignment: 'center'}}},
  },
  {
    name: 'calendar',
    title: 'Calendar',
    icon: ICON_IMAGE.TAB_BAR._CALENDAR,
    screen: {name: PrivateRoutes.Calendar, passProps: {data: {close: exitApp}}},
    topBar: {
      title: {component: {name: PublicRoutes.NavBarCalendar, alignment: IS_IPHONE ? 'center' : 'fill'}},
      leftButtons: [calendarButton(Screens.CALENDAR.MAIN._TODAY, ICON_IMAGE.NAV_BAR.CALENDAR._TODAY)],
      rightButtons: [calendarButton(Screens.CALENDAR.MAIN._FILTER, ICON_IMAGE.NAV_BAR._FILTER)],
    },
  },
  {
    name: 'tools',
    title: 'Tools',
    icon: ICON_IMAGE.TAB_BAR._TOOLS,
    screen: {name: PrivateRoutes.ToolsTab},
    topBar: {...FLAT, ...titled('Tools'), ...emptyTopButtons()},
  },
  {
    name: 'notifications',
    title: 'Notifications',
    icon: ICON_IMAGE.TAB_BAR._NOTIFICATIONS,
    screen: {name: PrivateRoutes.Notifications, id: NOTIFICATIONS_TAB_COMPONENT},
    topBar: {...notificationsTitle(), ...emptyTopButtons()},
  },
  {
    name: 'settings',
    title: 'Settings',
    icon: ICON_IMAGE.TAB_BAR._SETTINGS,
    screen: {name: PrivateRoutes.AppSettings},
    topBar: titled('Settings'),
  },
];

/**
 * The test id is derived from the title, for example 'Tools' plus the shared suffix, so renaming a
 * tab also changes the id by which tests find it.
 */
const stackOf = ({title, icon, screen, topBar}: Tab, id: string): {stack: StackLayout} => ({
  stack: {
    id,
    children: [{component: {...screen, options: {topBar}}}],
    options: {
      bottomTab: {
        text: title,
        icon,
        iconColor: Colors.GREY._TWO,
        textColor: Colors.GREY._TWO,
        selectedIconColor: Colors.BLUE._THREE,
        selectedTextColor: Colors.BLUE._THREE,
        testID: title + TestIds.GENERAL_NAVIGATION._TAB_ICON,
      },
    },
  },
});

/** `idOf` returns the id for a position, which differs after each login. */
export async function tabStacks(isAnimate: boolean, idOf: (position: number) => string) {
  // A failed read counts as no stored order: the tabs must still be built when the storage can't
  // be read.
  const projectSort = await AsyncUtils.getComplexObject(ASYNC_STORAGE._PROJECTS_SORT_OBJ, null).catch(() => null);
  const stacks: {stack: StackLayout}[] = [];
  for (const tab of tabs(isAnimate, projectSort)) {
    // Skipped before the config is asked, so outside debug builds this tab takes up no position.
    if (tab.name === 'playground' && !Globals.IS_DEBUG) continue;
    // The length is read when the callback runs, before the push, so positions have no gaps.
    // Without the playground, projects gets 0 and calendar 1; if calendar is hidden, tools gets 1
    // instead. Waiting for each answer keeps the order of the list.
    await LocalConfigController.isShowTab(tab.name, () => stacks.push(stackOf(tab, idOf(stacks.length))));
  }
  return stacks;
}
