/*
 * Loads the member's external calendars into `calendarStore` and lets other code wait for the
 * outcome. `asked` holds the latest request, and `ask` turns a failure into `false`, so that
 * waiting code can decide on a retry. Until the first check `asked` is already resolved to true,
 * so `whenKnown` alone does not start a first request.
 */
import {isSessionChanged} from '@/core/isSessionChanged';
import {Log} from '@/core/Log';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {rootStore} from '@/stores/rootStore';
import {CalendarService} from './CalendarService';

/** Resolves to false if the latest request failed. */
let asked: Promise<boolean> = Promise.resolve(true);

async function ask(userId: string) {
  const {calendarStore} = rootStore;
  try {
    const response = await CalendarService.getCalendarProvider(userId);
    calendarStore.setProviderCalendarDictionary(response);
    // A user without a provider gets an empty list, which also empties the visibility dictionary
    // and turns the integration off.
    const imports = response.calendar_provider?.calendar_importer.calendar_imports ?? [];
    calendarStore.setProviderCalendarVisibility(
      Object.fromEntries(
        imports.map(({_id, calendar_name, calendar_color, enabled}) => [
          _id,
          {name: calendar_name, color: calendar_color, value: enabled},
        ]),
      ),
    );
    if (imports.length) calendarStore.supportCalendarIntegration();
    else calendarStore.dontSupportCalendarIntegration();
    return true;
  } catch (error) {
    // If the session has changed, the store is left as it is, but the request still counts as
    // failed.
    if (!isSessionChanged(error)) calendarStore.dontSupportCalendarIntegration();
    return false;
  }
}

export const GoogleCalendarProviders = {
  checkForGoogleProviders(userId: string) {
    asked = ask(userId);
    return asked;
  },

  /** Waits until the external calendars are loaded. If that failed, tries once more and resolves in any case. */
  async whenKnown(userId: string) {
    // Kept so that, after the wait, it shows whether another caller has already replaced the
    // request.
    const latest = asked;
    if (await latest) return;
    const isMemberHere = UserStoreAccessors.getConnectedUserId() === userId;
    if (asked === latest && isMemberHere) asked = ask(userId); // one new request for all months that are waiting
    await asked;
  },

  async updateProviderCalendarVisibilityWrapper(userId: string, calendarId: string | null, enabled: boolean) {
    if (calendarId === null) return;
    try {
      await CalendarService.updateCalendarProviderVisibility(userId, calendarId, {enabled});
      // Only after the server has accepted the change, so a failed request leaves the switch as it
      // was.
      rootStore.calendarStore.updateProviderCalendarVisibility(calendarId, enabled);
    } catch (error) {
      Log.log('The calendar was not switched', error);
    }
  },
};
