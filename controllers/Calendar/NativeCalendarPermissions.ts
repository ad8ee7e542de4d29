import {Log} from '@/core/Log';
import {deviceCalendar} from '@/platform/calendar';
import {IS_ANDROID} from '@/platform/device';
import {openSystemSettings} from '@/platform/permissions';

export const isFullNativeCalendarPermissions = async () => (await deviceCalendar.permission()) === 'authorized';

/** iPhones ask only once: after a refusal the member is led to the settings. */
export async function enableNativeCalendarPermissions() {
  try {
    const permission = await deviceCalendar.requestPermission();
    if (permission === 'authorized') return true;
    if (IS_ANDROID) return false;
  } catch (error) {
    Log.log('The permission for the calendar was not asked', error);
  }
  await openSystemSettings();
  return false;
}

/** No app can give a permission back by itself. */
export async function disableNativeCalendarPermissions() {
  await openSystemSettings();
  return isFullNativeCalendarPermissions();
}
