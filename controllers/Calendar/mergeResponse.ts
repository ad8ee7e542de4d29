import {compareStructural} from 'mobx';
import {rootStore} from '@/stores/rootStore';
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';

/**
 * Adds the entries of a response to the calendar. `before` is the calendar's content at the time of the request: an
 * entry that has changed since then is newer than the response and stays. Equal entries stay too, which saves a new
 * render.
 */
export function mergeResponse(entries: readonly AnyCalendarEvent[], before: Record<string, AnyCalendarEvent>) {
  const {calendarStore} = rootStore;
  const isNews = (entry: AnyCalendarEvent) => {
    const held = calendarStore.events[entry.id];
    return !held || (held === before[entry.id] && !compareStructural(held, entry));
  };
  const news = entries.filter(isNews);
  if (news.length) calendarStore.mergeEvents(news);
}
