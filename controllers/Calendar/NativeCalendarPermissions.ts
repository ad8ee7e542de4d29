import {Log} from '@/core/Log';
import {deviceCalendar} from '@/platform/calendar';
import {IS_ANDROID} from '@/platform/device';
import {openSystemSettings} from '@/platform/permissions';

export const isFullNativeCalendarPermissions = async () => (await deviceCalendar.permission()) === 'authorized';

/** An iPhone asks only once. If the member has refused before, this opens the phone's settings instead. */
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

/** An app can't remove its own permission, so this opens the phone's settings. */
export async function disableNativeCalendarPermissions() {
  await openSystemSettings();
  return isFullNativeCalendarPermissions();
}
