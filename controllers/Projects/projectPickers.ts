/*
 * Shows list pickers for a project's type and its lead source. Both exported functions only supply
 * a title, a page name and a source of rows to the same helper. The rows come from the company's
 * settings already bound to `onChosen`, so the choice reaches the caller through the row and not
 * through a return value here.
 */
import {CompanyViewController} from '@/controllers/Company/CompanyViewController';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import type {ListPickerData, ListPickerRow} from '@/navigation/ListPickerData';

type Analytics = Partial<ListPickerData['analytics']>;
type Picker = {title: string; pageName: string; getRows(): ListPickerRow[]};

const showPicker = ({title, pageName, getRows}: Picker, analytics: Analytics, currentTitle?: string) =>
  ActionSheetPresenter.showListPicker({
    title,
    isBigHeader: false,
    analytics: {eventName: 'action_sheet', pageName, ...analytics},
    // The current row is found by its title, because callers know only the text. Two rows with the
    // same title would both be marked.
    getData: () => getRows().map(row => ({...row, isSelected: row.title === currentTitle, opensNothing: true})),
  });

export const newShowChooseProjectType = (
  onChosen: (type: {label?: string | null}) => void,
  analytics: Analytics = {},
  currentTitle?: string,
) =>
  showPicker(
    {
      title: 'Select project type',
      pageName: 'Choose Project Type Sheet Screen',
      // A function, so the rows are built when the picker asks for its data and not when it is set
      // up.
      getRows: () => CompanyViewController.getEditableProjectTypes(onChosen),
    },
    analytics,
    currentTitle,
  );

export const newShowChooseLeadSource = (
  onChosen: (source: {label?: string | null}) => void,
  analytics: Analytics = {},
  currentTitle?: string,
) =>
  showPicker(
    {
      title: 'Select lead source',
      pageName: 'Choose Lead source Sheet Screen',
      getRows: () => CompanyViewController.getLeadSources(onChosen),
    },
    analytics,
    currentTitle,
  );
