import {compareStructural} from 'mobx';
import {rootStore} from '@/stores/rootStore';
import type {AnyCalendarEvent} from './entries/AnyCalendarEvent';

/**
 * Takes over what an answer tells. `before`: what the calendar held when it was asked for. What has been replaced since is
 * newer than the answer, and what is the same stays as it is: nothing would be drawn anew.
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
