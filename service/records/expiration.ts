import type {SmartFile} from './smartFiles';

const DAYS: Record<string, number> = {day: 1, week: 7};

/** So many days, weeks or months later; a month that is too short ends the count on its last day. */
function later(start: Date, count: number, unit: string) {
  const end = new Date(start);
  const days = DAYS[unit];
  if (days) end.setDate(end.getDate() + count * days);
  else {
    end.setMonth(end.getMonth() + count);
    if (end.getDate() !== start.getDate()) end.setDate(0);
  }
  return end;
}

/** When a file stopped to accept answers; null while it still does. */
export function expiredOn({canceled, configuration}: Pick<SmartFile, 'canceled' | 'configuration'>): string | null {
  if (canceled) return canceled.canceled_on;
  const {state, started_on, unit_count = 0, unit_type = 'day'} = configuration.auto_expiration ?? {state: 'inactive'};
  if (state !== 'active' || !started_on) return null;
  const end = later(new Date(started_on), unit_count, unit_type.replace(/s$/, ''));
  return end.getTime() <= Date.now() ? end.toISOString() : null;
}
