/*
 * Holds the state of the details step and publishes or updates the post. Each change to the
 * details is stored here and passed to onChange, so the previous step keeps a copy. The presence
 * of opp decides the mode: without it, place and budget can be chosen and saving creates a post;
 * with it, both are fixed and saving updates the texts. The save itself is handed over as an
 * event, after which the screen is dismissed.
 */
import {useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {MAX_VENDOR_TYPES_PER_ISO} from '@/constants/AppConstants/MAX_VENDOR_TYPES_PER_ISO';
import {OPPORTUNITY} from '@/constants/AppConstants/OPPORTUNITY';
import {Screens} from '@/constants/Screens';
import type {CreativeTag} from '@/controllers/Community/creativeTags';
import {OpportunitiesViewController} from '@/controllers/Community/OpportunitiesViewController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import type {Opportunity} from '@/model/entities/Opportunity';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {showAlert} from '@/platform/dialogs';
import {dismissKeyboard} from '@/platform/keyboard';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {rootStore} from '@/stores/rootStore';
import {budgetText} from '../Posts/postTexts';
import {chooseTagsForPost} from './chooseTagsForPost';
import {isTooWide, newPostOf} from './newPostOf';
import type {BudgetChoice, DetailsDraft, PostPlace} from './postDraft';

export interface MoreDetailsProps {
  componentId: string;
  data: {
    lookingFor: string;
    selected: readonly CreativeTag[];
    moreDetails: DetailsDraft;
    /**
     * Gets the complete details after each change, not just the changed fields.
     */
    onChange(details: DetailsDraft): void;
    opp?: Opportunity;
    type?: string;
  };
}

const page = 'opps_more_details';
const {_BACK, _SAVE} = Screens.COMMUNITY.ISO_MORE_DETAILS;

/**
 * Serves the place row and the budget row of a published post.
 */
const tellFixed = () =>
  showAlert(
    "Oopsie, Can't Edit Creative Tags, Location, or Budget",
    "\nPlease create a new opportunity if you'd like to change location, budget or tagged creative tags.",
    [{text: 'Got it'}],
  );

/**
 * The location that was last set for posts comes first, and the address of the connected user is
 * used if there is none.
 */
const firstPlace = (): PostPlace | null | undefined =>
  rootStore.preferencesStore.getLastSetLocation('iso') ?? UserController.getConnectedUser().getUserAddress();

function placeOfPost({distType, location}: Opportunity) {
  return distType === OPPORTUNITY.DISTRIBUTION_TYPES._EVERYWHERE ? 'All Locations' : location;
}

export function useMoreDetailsViewController({componentId, data}: MoreDetailsProps) {
  const {lookingFor, opp} = data;
  const type = data.type ?? opp?.opportunityType ?? OPPORTUNITY.TYPE._OTHER;
  const input = useRef<TextInput>(null);
  // The tags are kept apart from the details, because they arrive through the event of the type
  // picker and aren't passed to onChange.
  const [tags, setTags] = useState(data.selected);
  // An address from the draft wins over the default. The default is filled in for this screen
  // only, and onChange first sees it when the member changes something.
  const [details, setDetails] = useState((): DetailsDraft => {
    const {moreDetails} = data;
    return {...moreDetails, address: moreDetails.address ?? firstPlace()};
  });
  const {description, selectBudgetType, address} = details;
  // Merges the changes into the details of the current render. Fields that change together belong
  // in one call, because a second call in the same handler would start from the old details again.
  const change = (changes: Partial<DetailsDraft>) => {
    const changed = {...details, ...changes};
    setDetails(changed);
    data.onChange(changed);
  };
  const [isBudgetOpen, setIsBudgetOpen] = useState(false);

  const callOffFocus = useAutoFocus(input);
  useAppEvent(EVENT.CREATE_OPPORTUNITY.VENDOR_TYPE._REFRESH, setTags);

  // The budget picker is closed first, so it isn't open when the member returns.
  const choosePlace = () => {
    setIsBudgetOpen(false);
    void OpportunitiesViewController.openSelectLocation('Where', {
      everywhereEnabled: true,
      smallNotifyText: 'Post will be visible within a 300 mile radius of location',
      onLocationChosen(place: PostPlace) {
        change({address: place});
        input.current?.focus();
      },
    });
  };

  // Returns whether the screen may be dismissed. After false it stays open with everything the
  // member entered.
  const create = () => {
    // A post to all locations with no tags, or with more than the maximum, stops here before
    // anything is tracked or sent.
    if (isTooWide(address, tags.length)) {
      showAlert(
        'Unable to Post to All Locations',
        `\nIn order to avoid spam, we require selecting between 1-${MAX_VENDOR_TYPES_PER_ISO} creative tags when posting to all locations.`,
        [
          {
            text: 'Manage Creative Tags',
            onPress: () => chooseTagsForPost(tags, 'toggle_vendor_type_more_details'),
          },
        ],
      );
      return false;
    }
    QNAnalyticsController.newTrackWithProperties('action', 'opp_submit', {page});
    // The tags come from the state and not from data.selected, so a change made through the alert
    // above is included.
    const post = newPostOf({lookingFor, tags, type, description, address, selectBudgetType});
    void AppEventBus.asyncEmit(EVENT._COMMUNITY, {type: EVENT.COMMUNITY._CREATE_ISO, data: post});
    // Tells listeners which place was used for the post, together with isRefresh set to false.
    void AppEventBus.asyncEmit(EVENT.COMMUNITY._USER_LOCATION_HAS_BEEN_CHANGED, {...address, isRefresh: false});
    return true;
  };

  // Sends the id and the two texts. Tags, place and budget are left out, as they are fixed once a
  // post is published. Unlike create, it has no check that could keep the screen open.
  const update = ({id}: Opportunity) => {
    const changes = {oppId: id, lookingFor: lookingFor.trim(), description: description.trim()};
    void AppEventBus.asyncEmit(EVENT._COMMUNITY, {type: EVENT.COMMUNITY._UPDATE_ISO, data: changes});
    QNAnalyticsController.newTrackWithProperties('action', 'update_opportunity', {page});
    return true;
  };

  const goBack = () => NavigationAdapter.pop(componentId);

  const analytics = {mainEvent: 'load', eventName: page, pageName: 'More Details ISO View', props: {page}};
  const [dismiss] = useNavigationScreen(componentId, analytics, goBack, button => {
    if (button === _BACK) goBack();
    // The result decides whether the screen is dismissed, so a refused post doesn't close it. Back
    // pops the screen without saving.
    if (button === _SAVE && (opp ? update(opp) : create())) dismiss();
  });

  // A place counts as chosen only if it has a location: an address with just a name shows "Choose
  // location". The || operators also skip empty texts, so a row doesn't end up blank.
  return {
    input,
    isFixed: !!opp,
    place: (opp ? placeOfPost(opp) : address?.location && address.name) || 'Choose location',
    onPlacePress: opp ? tellFixed : choosePlace,
    isPaid: type === OPPORTUNITY.TYPE._PAID,
    budget: selectBudgetType?.text || (opp && budgetText(opp)) || 'Select',
    onBudgetPress: opp
      ? tellFixed
      : () => {
          // The pending automatic focus has to be called off first. If it came after the picker
          // opened, the focused field would call closeBudget and the picker would disappear again.
          callOffFocus();
          dismissKeyboard();
          setIsBudgetOpen(true);
        },
    selectBudgetType,
    // The picker stays open after a choice, so the member can try another one. Focusing the
    // description or pressing the place row closes it.
    selectBudget: (budget: BudgetChoice) => change({selectBudgetType: budget}),
    isBudgetOpen,
    closeBudget: () => setIsBudgetOpen(false),
    description,
    setDescription: (text: string) => change({description: text}),
  };
}
