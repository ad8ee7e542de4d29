/*
 * Combines the fixed texts and weights of the newer guide's steps with the member's completed
 * ones, into the items that the store keeps. The result is built in the order of
 * `SetupGuideStepsKeys`, and other keys in the server's record are ignored. A step counts as
 * completed only if its value is exactly `true`. Pressing an item leads to the action with the
 * same key in `setupGuideActions`.
 */
import {SetupGuideStepsKeys} from '@/constants/SetupGuideStepsKeys';
import type {SetupGuideItem} from '@/stores/SetupGuideStore';

const {ADD_BRAND_ELEMENTS, ADD_SERVICES, SEND_TEST_FILE, TEST_PROJECT, ADD_BANK_DETAILS, GET_QUILLNEST_DESKTOP} =
  SetupGuideStepsKeys;

/**
 * `percentageValue` is a share of the whole. Four steps of 0.15 and two of 0.2 add up to 1, so
 * that the progress ends at "100". A new step has to take its share from the others.
 */
type Step = Omit<SetupGuideItem, 'isCompleted' | 'onPress'>;

/** The steps of the newer setup guide, in the order in which it shows them. */
const steps: Record<SetupGuideStepsKeys, Step> = {
  [ADD_BRAND_ELEMENTS]: {
    title: 'Spice up your file, \nmake it uniquely yours!',
    actionButtonText: 'ADD BRAND ELEMENTS',
    percentageValue: 0.15,
    analyticsType: 'add_brand_elements',
    picture: 'file-pencil',
  },
  [ADD_SERVICES]: {
    title: 'Show your expertise! Define your services.',
    actionButtonText: 'CUSTOMIZED SERVICES',
    percentageValue: 0.2,
    analyticsType: 'add_services',
    picture: 'invoice-inbox',
  },
  [SEND_TEST_FILE]: {
    title: "Get a sneak peek of your file through your clients' eyes.",
    actionButtonText: 'SEND YOURSELF A TEST',
    percentageValue: 0.15,
    analyticsType: 'send_test_file',
    picture: 'search-contact',
  },
  [TEST_PROJECT]: {
    title: 'Discover your first project. Your file is there too!',
    actionButtonText: 'CHECK OUT TEST PROJECT',
    percentageValue: 0.15,
    analyticsType: 'check_test_project',
    picture: 'pipeline',
  },
  [ADD_BANK_DETAILS]: {
    title: 'Get paid in a snap, enable online payments.',
    actionButtonText: 'ADD BANK DETAILS',
    percentageValue: 0.2,
    analyticsType: 'add_bank_details',
    picture: 'credit-card',
  },
  [GET_QUILLNEST_DESKTOP]: {
    title: "Unlock Quillnest's full potential on desktop.",
    actionButtonText: 'SEND ME A LINK',
    percentageValue: 0.15,
    analyticsType: 'unlock_quillnest_desktop',
    picture: 'computer-desktop',
  },
};

const builtItem = (key: SetupGuideStepsKeys, isCompleted: boolean): SetupGuideItem => ({
  ...steps[key],
  isCompleted,
  async onPress(componentId) {
    // Loaded on a press, so that building the steps doesn't load the screens and controllers that
    // the actions need.
    const {setupGuideActions} = await import('./setupGuideActions');
    // Awaited, so that a caller of `onPress` can wait for the whole action.
    await setupGuideActions[key](componentId);
  },
});

/** Builds the steps. `completed` comes from the server, and may also contain steps of the older guide. */
export const buildSetupGuideItems = (completed: Record<string, unknown> = {}) =>
  Object.fromEntries(Object.values(SetupGuideStepsKeys).map(key => [key, builtItem(key, completed[key] === true)]));
