/*
 * Shows a list picker with the possible orders of templates and passes the chosen one to the
 * caller, which has to store and apply it.
 */
import {SortTemplateProperties} from '@/constants/SortTemplateProperties';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';

export type TemplateOrder = (typeof SortTemplateProperties)[number];

export const showTemplateSortBy = (current: TemplateOrder, onChosen: (order: TemplateOrder) => void) =>
  ActionSheetPresenter.showListPicker({
    title: 'Sort by',
    isBigHeader: false,
    noFixedHeight: true,
    analytics: {eventName: 'templates_folder', pageName: 'Select Templates Sort Type Sheet Screen'},
    // Orders are compared by `key`, so `current` may be a copy.
    getData: () =>
      SortTemplateProperties.map(order => ({
        title: order.selectorName,
        isSelected: order.key === current.key,
        opensNothing: true,
        // Also runs for the order that is already selected.
        callBack: () => onChosen(order),
      })),
  });
