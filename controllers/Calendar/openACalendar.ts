/*
 * Lets the member choose between the app's calendar and the phone's, and opens the chosen one on a
 * fitting day. The day is settled before the sheet appears, so both choices lead to the same date.
 * The app's calendar opens as a full-screen modal that gets the date and its own way to close
 * through its props.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {DateFormats} from '@/core/DateFormats';
import {SHORT_MONTH_NAMES} from '@/core/date/names';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes, PublicRoutes} from '@/navigation/RouteNames';

interface CalendarPlace {
  eventDate?: Date | null;
  /** A lead may have given only a month, such as "June". */
  eventDetails?: string;
}

/**
 * Midnight in local time, so that the result names a day without a time, like the first of a month
 * below.
 */
function today() {
  const now = new Date();
  return new Date(now.getFullYear(), now.getMonth(), now.getDate());
}

/**
 * An empty or unknown name matches no month and gives undefined, so the caller can fall back to
 * today.
 */
function nextMonthNamed(name = '') {
  const short = DateFormats.formatRawMonthToMMM(name);
  const month = SHORT_MONTH_NAMES.findIndex(known => known.toUpperCase() === short);
  if (month < 0) return undefined;
  const now = new Date();
  // In August, "October" gives 1 October of this year, and "June" gives 1 June of the next.
  return new Date(now.getFullYear() + (month > now.getMonth() ? 0 : 1), month, 1);
}

const {_CLOSE, _FILTER, _TODAY} = Screens.CALENDAR.MAIN;

export const openCalendarModal = (date: Date) =>
  openModal({
    name: PrivateRoutes.Calendar,
    passProps: {
      data: {
        date,
        isStandAlone: true,
        close: (componentId: string) => NavigationAdapter.dismissModal(componentId, 'openCalendarModal'),
      },
    },
    closeId: _CLOSE,
    options: {
      modalPresentationStyle: 'fullScreen',
      topBar: {
        title: {component: {name: PublicRoutes.NavBarCalendar, alignment: 'fill'}},
        rightButtons: [
          {id: _FILTER, icon: ICON_IMAGE.NAV_BAR._FILTER, color: Colors.GREY._TWO, accessibilityLabel: 'Filter'},
          {id: _TODAY, icon: ICON_IMAGE.NAV_BAR.CALENDAR._TODAY, color: Colors.GREY._TWO, accessibilityLabel: 'Today'},
        ],
      },
    },
  });

export function openACalendar({eventDate, eventDetails}: CalendarPlace) {
  // An exact date wins over a month that was only named.
  const date = eventDate ?? nextMonthNamed(eventDetails) ?? today();
  // The order must match the options of the sheet below, because the index of the tapped option
  // picks the function.
  const open = [() => openCalendarModal(date), () => DeepLinkingController.openNativeCalendarOnDate(date)];
  return ActionSheetPresenter.showActionSheetWithOptions(
    {
      title: 'Choose a calendar',
      options: [
        {title: 'Open Quillnest calendar', icon: 'calendar'},
        {title: 'Open phone calendar', icon: 'phone'},
      ],
    },
    (_, index) => void open[index](),
  );
}
