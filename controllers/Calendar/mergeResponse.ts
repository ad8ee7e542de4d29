import {compareStructural} from 'mobx';
import {rootStore} from '@/stores/rootStore';
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';

/** An entry that has changed since the request (`before`) is newer than the response and stays. */
export function mergeResponse(entries: readonly AnyCalendarEvent[], before: Record<string, AnyCalendarEvent>) {
  const {calendarStore} = rootStore;
  const isNews = (entry: AnyCalendarEvent) => {
    const held = calendarStore.events[entry.id];
    return !held || (held === before[entry.id] && !compareStructural(held, entry));
  };
  const news = entries.filter(isNews);
  if (news.length) calendarStore.mergeEvents(news);
}
