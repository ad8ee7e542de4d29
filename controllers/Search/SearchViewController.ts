/*
 * Describes two search modals and opens them through one shared function. Each description names
 * the screen, the categories to search and the page for the analytics. `showSearchModal` turns it
 * into a modal with a search bar at the top and hands the screen a callback for the chosen result.
 * That callback and `searchItemSelected` both lead to `openSearchResult`, which picks the screen
 * by the result's type.
 */
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {DESIGN} from '@/constants/AppConstants/DESIGN';
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {Screens} from '@/constants/Screens';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import type {EventOf} from '@/core/AppEvents';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';
import type {RouteName} from '@/navigation/ScreenProps';
import type {ButtonOptions} from '@/platform/navigation/types';
import {openSearchResult, type SearchResult} from './openSearchResult';

const {PROJECTS, FILES, FLOWS, FILES_AND_FLOWS, CONTACTS} = SEARCH.SEARCH_RESULTS.CATEGORIES;
const {_GENERAL_SEARCH, _CONTACTS_PAGE} = ANALYTICS_PAGES._CLIENT_WORKSPACE;

/** Opens the search screens. They stay open below the result that the member opens. */
export const SearchViewController = {
  showSearchAllModal: () =>
    showSearchModal({
      name: PrivateRoutes.SearchAll,
      searchBarPlaceholder: 'Type to search',
      backButtonId: Screens.NEW.SEARCH.ALL._BACK,
      searchTextChangedEventId: Screens.NEW.SEARCH.ALL._TEXT_CHANGED,
      types: [PROJECTS, ...fileCategories(), CONTACTS],
      page: _GENERAL_SEARCH,
    }),

  showSearchContactModal: () =>
    showSearchModal({
      name: PrivateRoutes.SearchContact,
      searchBarPlaceholder: 'Search your contacts..',
      backButtonId: Screens.NEW.SEARCH.CONTACT._BACK,
      searchTextChangedEventId: Screens.NEW.SEARCH.CONTACT._TEXT_CHANGED,
      rightButtons: [
        {
          id: Screens.NEW.SEARCH.CONTACT._CREATE,
          testID: 'e2e_rules',
          icon: ICON_IMAGE.NAV_BAR._PLUS,
          accessibilityLabel: 'New contact',
        },
      ],
      types: [CONTACTS],
      page: _CONTACTS_PAGE,
    }),

  searchItemSelected: openSearchResult,
};

/**
 * Runs at each opening, so a changed cohort or flag takes effect with the next modal. A cohort
 * without a case gets no file categories, which leaves projects and contacts.
 */
function fileCategories() {
  const {userFlowsCohort, isFlowsEnabled} = FeatureFlagController.instance;
  switch (userFlowsCohort) {
    case UserFlowsCohorts._NONE:
      return [isFlowsEnabled ? FILES_AND_FLOWS : FILES];
    case UserFlowsCohorts._BETA:
      return [FILES_AND_FLOWS];
    case UserFlowsCohorts._T1:
      return [FLOWS];
    default:
      return [];
  }
}

interface SearchModal {
  name: RouteName;
  searchBarPlaceholder: string;
  backButtonId: string;
  /**
   * Goes to both the search bar and the screen, which are separate components, so that the text
   * typed in one can reach the other.
   */
  searchTextChangedEventId: EventOf<{text: string}>;
  rightButtons?: ButtonOptions[];
  /**
   * Holds categories, in spite of its name. `typesOf` turns them into result types, and one
   * category can stand for two of them.
   */
  types: string[];
  /** The search screen's name in the analytics. */
  page: string;
}

function showSearchModal(search: SearchModal) {
  const {name, searchBarPlaceholder, backButtonId, searchTextChangedEventId, rightButtons, types, page} = search;
  // Binds the page here, so the screen passes only the result and the analytics still get the
  // search it came from.
  const selectItem = (result: SearchResult) => openSearchResult(result, page);
  const passProps = {searchBarPlaceholder, searchTextChangedEventId};

  return openModal({
    name,
    passProps: {data: {selectItem, searchTextChangedEventId, types, backButtonId}},
    closeId: backButtonId,
    options: {
      modalPresentationStyle: 'pageSheet',
      statusBar: DESIGN.STATUS_BAR._LIGHT,
      animations: {showModal: {waitForRender: false}},
      topBar: {title: {component: {name: PublicRoutes.NavBarSearch, passProps, alignment: 'fill'}}, rightButtons},
    },
  });
}
