/** The usual times for sending an email. Each is offered until its `lastMinute`, which counts from midnight. */
const SLOTS = [
  {name: 'morning', hour: 8, lastMinute: 8 * 60 + 30},
  {name: 'noon', hour: 12, lastMinute: 11 * 60 + 30},
  {name: 'evening', hour: 18, lastMinute: 17 * 60 + 30},
];
const [SUNDAY, FRIDAY, SATURDAY] = [0, 5, 6];

interface TimeFrame {
  /** "Today noon". */
  possibility: string;
  time: Date;
}

/** Returns how many of a weekday's slots have passed. The minute from 00:00 to 00:01 still counts as the day before. */
function slotsGone(reference: Date) {
  const minute = reference.getHours() * 60 + reference.getMinutes();
  const next = SLOTS.findIndex(({lastMinute}) => minute > 0 && minute <= lastMinute);
  return next < 0 ? SLOTS.length : next;
}

/** Returns the next usual times for sending an email, in the phone's time zone. Weekends have none. */
export function getNextTimeFrames(reference: Date): TimeFrame[] {
  const weekday = reference.getDay();
  const gone = weekday === SUNDAY || weekday === SATURDAY ? SLOTS.length : slotsGone(reference);
  const next = {[FRIDAY]: {name: 'Monday', days: 3}, [SATURDAY]: {name: 'Monday', days: 2}}[weekday];

  const framesOn = (name: string, days: number, slots: typeof SLOTS) =>
    slots.map(slot => ({
      possibility: `${name} ${slot.name}`,
      time: new Date(reference.getFullYear(), reference.getMonth(), reference.getDate() + days, slot.hour),
    }));
  return [
    ...framesOn('Today', 0, SLOTS.slice(gone)),
    ...framesOn(next?.name ?? 'Tomorrow', next?.days ?? 1, SLOTS.slice(0, gone + 1)),
  ];
}
