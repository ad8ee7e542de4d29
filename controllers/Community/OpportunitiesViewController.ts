/*
 * Opens the community's screens: the feed, single posts, member discovery, location choice,
 * settings and likes. Small builders make the options of the top bar, and `show` or `showWith` put
 * the screen into a stack of its own and open it as a modal. Where a screen is to join an existing
 * stack, it is pushed with the caller's `componentId` instead. No state is kept here; stored
 * preferences and the connected user decide only which address the feed starts with and what
 * appears before it.
 */
import {ASYNC_STORAGE} from '@/constants/AppConstants/ASYNC_STORAGE';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {AppEventBus} from '@/core/AppEventBus';
import {AsyncUtils} from '@/core/AsyncUtils';
import {UserController} from '@/model/controllers/UserController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {DataOf, RouteName, ScreenProps} from '@/navigation/ScreenProps';
import {screenLayout, sheetLayout} from '@/navigation/screenLayout';
import type {BarComponent, ButtonOptions, Options} from '@/platform/navigation/types';
import {rootStore} from '@/stores/rootStore';
import {FULL_VIEW_BUTTONS} from './fullViewButtons';

const {NAV_BAR} = ICON_IMAGE;
/**
 * The `testID` is the same for all buttons made here, so a button is told apart by its `id`.
 */
const button = (id: string, icon: string, color: string): ButtonOptions => ({id, icon, testID: 'e2e_rules', color});
const whiteButton = (id: string, icon: string) => button(id, icon, Colors.WHITE._ONE);
const greyButton = (id: string, icon: string) => button(id, icon, Colors.GREY._TWO);

/**
 * `close` is only the id of the left button, whose icon and colour are fixed, while `right` is a
 * complete button.
 */
interface OverPicture {
  title: BarComponent;
  close: string;
  right: ButtonOptions;
}

/** Options for a screen that starts with an image, above which the top bar is transparent. */
const overPicture = ({title, close, right}: OverPicture): Options => ({
  modalPresentationStyle: 'fullScreen',
  layout: {backgroundColor: Colors.WHITE._ONE},
  statusBar: DESIGN.STATUS_BAR._DARK,
  topBar: {
    visible: true,
    drawBehind: true,
    noBorder: true,
    elevation: 0,
    background: {color: Colors._TRANSPARENT},
    title: {component: {...title, alignment: 'center'}},
    leftButtons: [whiteButton(close, NAV_BAR._CLOSE)],
    rightButtons: [right],
  },
});

/**
 * Builds a new object on each call, so callers may spread it. A spread is shallow: a caller that
 * sets `topBar` again replaces the whole bar, including its buttons.
 */
const titled = (text: string, left: ButtonOptions, rightButtons: ButtonOptions[] = []): Options => ({
  layout: {backgroundColor: Colors.WHITE._ONE},
  topBar: {
    visible: true,
    noBorder: true,
    elevation: 0,
    title: {text, ...DESIGN._TITLE},
    leftButtons: [left],
    rightButtons,
  },
});

/**
 * Shared by several screens, so spread it to add options and never change it in place.
 */
const untitled: Options = {layout: {backgroundColor: Colors.WHITE._ONE}, topBar: {visible: false}};
/**
 * `as const` keeps the literal type, which would otherwise widen to `string` when spread into
 * options.
 */
const pageSheet = {modalPresentationStyle: 'pageSheet'} as const;

/**
 * `name` fixes the type of `passProps`, so a screen can't be opened with the props of another one.
 */
const show = <Name extends RouteName>(name: Name, options: Options, passProps?: ScreenProps[Name]) =>
  NavigationAdapter.showModal({stack: {children: [{component: screenLayout(name, passProps, options)}]}});

/**
 * Like `show`, but for screens that need `data`, which is required here and goes through
 * `sheetLayout`.
 */
const showWith = <Name extends RouteName>(name: Name, options: Options, data: DataOf<Name>) =>
  NavigationAdapter.showModal({stack: {children: [{component: sheetLayout(name, data, options)}]}});

export const OpportunitiesViewController = {
  /** Shows the given posts. Without `data`, shows those near the last chosen place, or else near the member. */
  showOpportunities(data?: {oppIds: string[]; load: boolean}, title = '') {
    const {_CLOSE, _DOTS} = Screens.OPPORTUNITIES.FEED;
    // An object with an empty `oppIds` still counts as given, so it doesn't fall back to a place.
    // `title` is used only in this branch.
    if (data) {
      const options = {
        ...titled(title, greyButton(_CLOSE, NAV_BAR._CLOSE)),
        modalPresentationStyle: 'fullScreen',
      } as const;
      return showWith(PrivateRoutes.OpportunitiesFeed, options, data);
    }
    // The place last chosen for the feed wins over the member's own address. The result can still
    // be empty if neither is known.
    const address =
      rootStore.preferencesStore.getLastSetLocation('feed') ?? UserController.getConnectedUser().getUserAddress();
    const menu = {...greyButton(_DOTS, NAV_BAR._THREE_DOTS), accessibilityLabel: 'More options'};
    const bar = titled('', greyButton(_CLOSE, NAV_BAR._CLOSE), [menu]);
    const place = {name: PublicRoutes.NavBarLocation, passProps: {data: {address}}, alignment: 'center'} as const;
    // Replaces the empty text title with the location component. The inner spread keeps the close
    // and menu buttons, which a new `topBar` alone would drop.
    const options: Options = {
      ...bar,
      modalPresentationStyle: 'fullScreen',
      topBar: {...bar.topBar, title: {component: place}},
    };
    return showWith(PrivateRoutes.OpportunitiesFeed, options, {});
  },

  // The button ids come from `FULL_VIEW_BUTTONS`, not from `Screens` as for the other bars here.
  showOpportunity: (data: DataOf<typeof PrivateRoutes.ISOFull>) =>
    showWith(
      PrivateRoutes.ISOFull,
      {
        ...pageSheet,
        topBar: {
          visible: true,
          leftButtons: [greyButton(FULL_VIEW_BUTTONS.close, NAV_BAR._CLOSE)],
          rightButtons: [
            {...greyButton(FULL_VIEW_BUTTONS.more, NAV_BAR._THREE_DOTS), accessibilityLabel: 'More options'},
            greyButton(FULL_VIEW_BUTTONS.share, NAV_BAR._SHARE),
          ],
        },
      },
      data,
    ),

  showDiscoverScreen: () =>
    show(
      PrivateRoutes.Discover,
      overPicture({
        title: {name: PublicRoutes.NavBarDiscover},
        close: Screens.DISCOVER._CLOSE,
        right: {
          ...whiteButton(Screens.DISCOVER._INFO, NAV_BAR._QUESTION_MARK),
          accessibilityLabel: 'How to get featured',
        },
      }),
    ),

  showDiscoverSearchModal: () => show(PrivateRoutes.DiscoverSearch, {...untitled, ...pageSheet}),

  // Joins the stack of `componentId` instead of opening a modal, so that id must belong to a
  // screen within a stack.
  showFilterScreen: (componentId: string, data: DataOf<typeof PrivateRoutes.DiscoverFilter>) =>
    NavigationAdapter.push(componentId, {component: sheetLayout(PrivateRoutes.DiscoverFilter, data, untitled)}),

  showInfoModal: () => show(PrivateRoutes.GetFeatured, {...untitled, ...pageSheet}),

  /** Asks for the member's location. `onDone` runs as soon as they have chosen it, before it is saved. */
  openSetUserLocationScreen(componentId: string, onDone: (() => void) | undefined, order: string) {
    // Any other `order` pushes the screen. As a modal, `componentId` isn't used.
    const isModal = order === NavigationAdapter.ORDER._MODAL;
    const data: DataOf<typeof PrivateRoutes.SelectLocation> = {
      isConfirmed: true,
      smallNotifyText: 'Get opportunities around your business location',
      // Neither the event nor the saving is awaited, so the chooser closes at once. `chooserId` is
      // the location screen itself, whereas `componentId` is the screen that opened it. Code in
      // `onDone` can't rely on the new address being stored yet.
      onLocationChosen(place, chooserId) {
        void AppEventBus.asyncEmit(EVENT.COMMUNITY._USER_LOCATION_IS_BEING_CHANGED);
        // The module for saving is loaded only when a place has been chosen.
        void import('./ownLocation').then(({saveOwnLocation}) => saveOwnLocation(place));
        if (isModal) NavigationAdapter.dismissModal(chooserId);
        else NavigationAdapter.pop(chooserId);
        onDone?.();
      },
    };
    if (isModal) return showWith(PrivateRoutes.SelectLocation, {...untitled, ...pageSheet}, data);
    return NavigationAdapter.push(componentId, {component: sheetLayout(PrivateRoutes.SelectLocation, data, untitled)});
  },

  openSelectLocation: (title: string, data: DataOf<typeof PrivateRoutes.SelectLocation>) =>
    showWith(
      PrivateRoutes.SelectLocation,
      titled(title, greyButton(Screens.GENERAL.SELECT_LOCATION._CLOSE, NAV_BAR._CLOSE)),
      data,
    ),

  /** Shows an introduction to the feed the first time. Later, asks for the member's location until it is known. */
  async onOpportunityFeedWillAppear(componentId: string) {
    // At most one screen opens per appearance. Without a stored value the intro is shown, even if
    // the address is missing too. With a stored value, a missing address opens the location modal,
    // and a known one opens nothing. The key is only read here, so the intro returns until a value
    // is stored elsewhere.
    const hasSeenIntro = await AsyncUtils.getByKey(ASYNC_STORAGE._WATCHED_OPPORTUNITIES_MODAL_KEY, null);
    if (!hasSeenIntro) return show(PrivateRoutes.OpportunityFirstGlance, untitled);
    if (UserController.getConnectedUser().getUserAddress()) return;
    const order = NavigationAdapter.ORDER._MODAL;
    return OpportunitiesViewController.openSetUserLocationScreen(componentId, undefined, order);
  },

  openSettingsScreen: () =>
    show(PrivateRoutes.OpportunitiesSettings, {
      ...titled('Notification Settings', greyButton(Screens.OPPORTUNITIES.SETTINGS._CLOSE, NAV_BAR._CLOSE)),
      ...pageSheet,
    }),

  showFilterFeedScreen: () => ActionSheetPresenter.showActionSheetModal({screen: PrivateRoutes.FilterFeed}, {}),

  openIsoLikesView(data: DataOf<typeof PrivateRoutes.Likes>, title: string, order: string, componentId: string) {
    const {_CLOSE, _BACK} = Screens.COMMUNITY.ISO.LIKES;
    // `order` decides both the way of opening and the left button: a modal gets a close button, a
    // pushed screen a back button with its own id.
    if (order === NavigationAdapter.ORDER._MODAL) {
      return showWith(PrivateRoutes.Likes, titled(title, greyButton(_CLOSE, NAV_BAR._CLOSE)), data);
    }
    const options = titled(title, greyButton(_BACK, NAV_BAR._BACK));
    return NavigationAdapter.push(componentId, {component: sheetLayout(PrivateRoutes.Likes, data, options)});
  },
};
