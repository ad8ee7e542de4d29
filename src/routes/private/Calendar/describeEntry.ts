/*
 * Turns a calendar entry into the label, colour and subtitle that represent it. The keys an entry
 * has decide its kind, and each kind returns a different set of extra properties.
 */
import {Colors} from '@/constants/Colors';
import {calendarOf} from '@/controllers/Calendar/CalendarFilter';
import type {AnyCalendarEvent} from '@/controllers/Calendar/entries/AnyCalendarEvent';
import {CalendarItemType} from '@/controllers/Calendar/entries/BaseCalendarEvent';

export function describeEntry(entry: AnyCalendarEvent) {
  const {color, name} = calendarOf(entry);
  if ('isTeamProject' in entry) {
    // A tentative project gives up its calendar's colour for grey.
    const isTentative = entry.type === CalendarItemType._WORKSPACE_TENTATIVE;
    return {
      label: isTentative ? 'TENTATIVE' : 'BOOKED',
      color: isTentative ? Colors.GREY._THREE : color,
      subtitle: entry.location,
      isTentative,
      isTeamProject: entry.isTeamProject,
    };
  }
  const label = entry.type.toUpperCase();
  // Without `fields` the calendar's name is the subtitle; with them it moves to `colleague`.
  if (!('fields' in entry)) return {label, color, subtitle: name};
  return {label, color, subtitle: entry.fields.eventName, place: entry.location, colleague: name};
}
