import {SETUP_GUIDE} from '@/constants/AppConstants/SETUP_GUIDE';
import {buildConfiguration} from '@/platform/buildConfiguration';
import {deviceCalendar} from '@/platform/calendar';

const {_TITLE, _COMPUTER} = SETUP_GUIDE.DESKTOP.CALENDAR;
const [FRIDAY, SATURDAY] = [5, 6];

/** The next working day, at ten in the morning. */
function nextWorkday(today: Date) {
  const weekday = today.getDay();
  const days = weekday === FRIDAY ? 3 : weekday === SATURDAY ? 2 : 1;
  const at = (minutes: number) => new Date(today.getFullYear(), today.getMonth(), today.getDate() + days, 10, minutes);
  return {startDate: at(0), endDate: at(30), inWords: days === 1 ? 'tomorrow,' : 'next Monday,'};
}

/** Adds a reminder of the web application to the device's calendar. Resolves with its day as text. */
export async function remindOfDesktop() {
  const permission = await deviceCalendar.requestPermission();
  if (permission !== 'authorized') throw new Error('Quillnest can’t access your calendar.');
  const {inWords, ...times} = nextWorkday(new Date());
  const notes = `Go to ${buildConfiguration.webSiteUrl}`;
  await deviceCalendar.save({title: _TITLE, location: _COMPUTER, notes, allDay: false, ...times});
  return inWords;
}
