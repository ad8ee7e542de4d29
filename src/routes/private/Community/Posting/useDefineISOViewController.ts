/*
 * Holds the state and the navigation of the headline step. The form owns the whole draft,
 * including the details of the next step, which writes back through the onChange it is given. Tags
 * come from three sources: the list on the screen, the event of the type picker, and words
 * recognised in the headline of a new post. The Next button leads on only with a headline of valid
 * length and at least one tag.
 */
import {useEffect, useRef, useState} from 'react';
import type {TextInput} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {MAX_VENDOR_TYPES_PER_ISO} from '@/constants/AppConstants/MAX_VENDOR_TYPES_PER_ISO';
import {VIEW} from '@/constants/AppConstants/VIEW';
import {SUPPORTED_CREATIVE_TYPES} from '@/constants/DomainConstants/SUPPORTED_CREATIVE_TYPES';
import {Screens} from '@/constants/Screens';
import {tagOfType} from '@/controllers/Community/creativeTags';
import {addMoreDetailsToIso, getCreateIsoButtons} from '@/controllers/Community/postingScreens';
import {postDraftName} from '@/controllers/Community/savePost';
import {TaggingController} from '@/controllers/Community/TaggingController';
import {AppEventBus} from '@/core/AppEventBus';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {Opportunity} from '@/model/entities/Opportunity';
import {askToDiscard} from '@/navigation/askToDiscard';
import {Navigation} from '@/navigation/Navigation';
import {showAlert} from '@/platform/dialogs';
import {useAutoFocus} from '@/src/app/Components/fields/useAutoFocus';
import {useFormState} from '@/src/app/Components/fields/useFormState';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {chooseTagsForPost} from './chooseTagsForPost';
import type {PostDraft} from './postDraft';

export interface DefineISOProps {
  componentId: string;
  type?: string;
  /** False for a published post, because only its texts can be changed. */
  isPostEditable: boolean;
  data?: {opp: Opportunity};
}

const page = 'opps_looking_for';
const {_BACK, _CLOSE, _NEXT} = Screens.COMMUNITY.DEFINE_ISO;

/**
 * A new post starts empty. For an existing one, only the description goes into moreDetails,
 * without place or budget, since those can't be changed after publishing.
 */
const entriesOf = (opp?: Opportunity): PostDraft => ({
  lookingFor: opp?.lookingFor ?? '',
  selectedCreativeTypes: opp?.getVendorTypes().map(tagOfType) ?? [],
  moreDetails: {description: opp?.description ?? ''},
});

export function useDefineISOViewController({componentId, data, ...props}: DefineISOProps) {
  const opp = data?.opp;
  const input = useRef<TextInput>(null);
  // The draft name is made from the post id, which is undefined for a new post.
  const form = useFormState({initialValues: entriesOf(opp), draft: postDraftName(opp?.id)});
  const {lookingFor, selectedCreativeTypes: tags, moreDetails} = form.values;
  const setTags = form.handleChange('selectedCreativeTypes');
  // The initialiser function makes one controller and keeps it for all renders, instead of
  // building a new one with each keystroke.
  const [tagging] = useState(() => new TaggingController(SUPPORTED_CREATIVE_TYPES));
  const {length} = lookingFor.trim();
  // The trimmed length counts, so a headline of spaces has length 0 and can't go on.
  const canGoOn = length > 0 && length <= VIEW.ISO._MAX_CHARACTERS_LENGTH;

  useAutoFocus(input);
  // The event brings the complete selection and replaces the tags. The focus then returns to the
  // headline.
  useAppEvent(EVENT.CREATE_OPPORTUNITY.VENDOR_TYPE._REFRESH, chosen => {
    setTags(chosen);
    input.current?.focus();
  });
  // The buttons are set again when canGoOn flips, not with each typed character.
  useEffect(() => {
    Navigation.mergeOptions(componentId, {topBar: {rightButtons: getCreateIsoButtons(canGoOn)}});
  }, [componentId, canGoOn]);

  const openPicker = () => chooseTagsForPost(tags, 'toggle_vendor_type_create_iso');

  const goOn = () => {
    // Missing tags don't disable the button. The member gets an alert instead, and its only button
    // opens the type picker.
    if (!tags.length) {
      QNAnalyticsController.newTrackWithProperties('error_', 'error_next_to_more_opp_details', {page});
      showAlert(
        'Who should get this opportunity?',
        '\nTo post an opportunity you must tag at least one creative type',
        [{text: 'Select Creative Types', onPress: openPicker}],
      );
      return;
    }
    QNAnalyticsController.newTrackWithProperties('action', 'next_to_more_opp_details', {page});
    // Changes made in the next step land in this form, so they are still there if the member comes
    // back to the headline.
    const onChange = form.handleChange('moreDetails');
    const step = {...props, opp, lookingFor, selected: tags, moreDetails, onChange};
    void addMoreDetailsToIso(componentId, step, !!opp);
  };

  const {close} = useCloseScreen(componentId);
  /** The draft of a new post is kept, so that the member can continue it later. */
  const leave = () => {
    // A new post closes without a question. For an existing one, askToDiscard is told whether
    // anything changed, and its callback drops the draft before closing, so that the abandoned
    // edits don't come back.
    if (!opp) return close?.();
    askToDiscard(form.isChanged, () => {
      form.forgetDraft();
      close?.();
    });
  };
  useNavigationScreen(componentId, {pageName: 'CreateISOView'}, leave, button => {
    if (button === _BACK || button === _CLOSE) leave();
    if (button === _NEXT && canGoOn) goOn();
  });

  // The type given to the screen wins over the type of the post, and "other" is used if there is
  // neither.
  return {
    input,
    lookingFor,
    length,
    tags,
    type: props.type ?? opp?.opportunityType ?? 'other',
    setTags,
    openPicker,

    write(text: string) {
      form.setFieldValue('lookingFor', text);
      // This is the raw length with spaces, unlike the trimmed one that the hook returns.
      void AppEventBus.asyncEmit(EVENT.COMMUNITY._CREATE_ISO_TEXT_CHANGED, text.length);
      // Automatic tagging is for new posts with room for another tag. With the maximum reached,
      // typing changes the text alone.
      if (opp || tags.length >= MAX_VENDOR_TYPES_PER_ISO) return;
      const tag = tagging.hit(text);
      // A type that is already tagged isn't added twice. A recognised one goes to the end of the
      // list.
      if (tag && tags.every(({type}) => type !== tag.type)) setTags([...tags, tag]);
    },
  };
}
