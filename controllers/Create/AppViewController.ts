/*
 * Shows the menu of things to create and starts the chosen one. The entries come from creations;
 * sections groups them by the member's cohort when the list asks for its content, and rowOf makes
 * them into rows that report the tap before they start the creation. createNewFile runs such a
 * row's callback without the menu.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {UserFlowsCohorts} from '@/constants/UserFlowsCohorts';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {withInstance} from '@/core/withInstance';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {type Creation, creations} from './creations';

/**
 * The wide element type lets includes accept a cohort that is undefined or not in this list.
 */
const WITH_SMART_FILES: (string | undefined)[] = [UserFlowsCohorts._BETA, UserFlowsCohorts._T1];

const {project, contact, meeting, task, trackTime, smartInvoice, smartFile} = creations;
const {listedSmartFile, proposal, contract, invoice} = creations;

function sections() {
  const {userFlowsCohort, isFlowsEnabled} = FeatureFlagController.instance;
  if (WITH_SMART_FILES.includes(userFlowsCohort)) {
    // These cohorts get the smart invoice instead of the three classic files. The smart file is
    // copied to add the hint, so the shared entry stays unchanged.
    return [
      [project, contact, smartInvoice, {...smartFile, extraTextBelow: SMART_FILE_HINT}],
      [meeting, task, trackTime],
    ];
  }
  // With flows enabled the second section has four rows, otherwise just the three classic files.
  return [
    [project, contact, meeting, task, trackTime],
    [...(isFlowsEnabled ? [listedSmartFile] : []), proposal, contract, invoice],
  ];
}

const SMART_FILE_HINT = 'Send invoices, contracts, price guides, quotes or any other client communication';

/**
 * Takes type and create out of the row, as the callback uses them and the list gets the rest.
 */
const rowOf = ({type, create, ...row}: Creation & {extraTextBelow?: string}) => ({
  ...row,
  iconColor: Colors.BLUE._THREE,
  callBack() {
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'global_plus_selection', {
      page: 'pipeline',
      type,
    });
    void create();
  },
});

/** The menu of everything that a member can create without opening a project first. */
export const AppViewController = withInstance({
  showCreateModal(onClose?: (hasChosen: boolean) => void) {
    return ActionSheetPresenter.showListPicker({
      title: 'Create',
      isBigHeader: true,
      analytics: {eventName: 'create_from_plus', pageName: 'Create From Plus Screen'},
      getSections: () => sections().map((rows, index) => ({data: rows.map(rowOf), hasDivider: index > 0})),
      onClose,
    });
  },

  /** Does the same as the menu's entry for smart files. */
  createNewFile: () => rowOf(smartFile).callBack(),
});
