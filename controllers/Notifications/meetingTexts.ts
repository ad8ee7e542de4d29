import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {isOn, type NotificationData, textOf} from './notificationData';

/** "Fri, 07 of Mar, at 3:05pm" in the device's time zone. */
function startOf(data: NotificationData, day: string) {
  const isAllDay = isOn(data.allDay);
  const start = parseDate(textOf(data, isAllDay ? 'dateStart' : 'dateTimeStart'));
  return start ? formatWithPattern(start, isAllDay ? day : `${day}, [at] h:mma`) : 'a day to be decided';
}

/** Empty for a push message, whose data lacks the name and the time. Then the row shows the message's own text. */
const messageOf = (text: string, data: NotificationData) => {
  if (!textOf(data, 'clientName')) return '';
  const project = textOf(data, 'projectName');
  return project ? `${text}\n${project}` : text;
};

export const getSessionMessage = (verb: 'scheduled' | 'rescheduled') => (data: NotificationData) => {
  const zone = textOf(data, 'timezone');
  const start = startOf(data, 'ddd, DD [of] MMM');
  const text = `${textOf(data, 'clientName')} ${verb} ${textOf(data, 'title')} with you for ${start}`;
  return messageOf(zone ? `${text} ${zone}` : text, data);
};

export const getSessionCancelledMessage = (data: NotificationData) =>
  messageOf(`${textOf(data, 'clientName')} cancelled your meeting on ${startOf(data, 'ddd, DD [of] MMM YYYY')}`, data);
