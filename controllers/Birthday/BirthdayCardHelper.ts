/*
 * Compares the date of birth with today and the stored year with the current one; storing the year
 * after the card was watched turns the answer to false until next year.
 */
import {UIPersistenceKeys} from '@/constants/UIPersistenceKeys';
import {UiPersistenceUtils} from '@/model/controllers/UiPersistenceUtils';
import type {ConnectedUser} from '@/model/controllers/user/ConnectedUser';

const KEY = UIPersistenceKeys._YEAR_LAST_SAW_BIRTHDAY_MODAL;

/** Shows a birthday card to the member once a year. */
export const BirthdayCardHelper = {
  isShown: false,

  onFetchedUiPersistence(_entries: unknown, user: ConnectedUser) {
    const dateOfBirth = 'dateOfBirth' in user ? user.dateOfBirth : undefined;
    const today = new Date();
    // Without a date of birth, undefined never equals a month, so getDate isn't reached.
    const isBirthday = dateOfBirth?.getMonth() === today.getMonth() && dateOfBirth.getDate() === today.getDate();
    // With nothing stored this is NaN, which differs from every year.
    const lastGreeted = Number(UiPersistenceUtils.getUIPersistenceValue(KEY)?.value.year);
    return isBirthday && lastGreeted !== today.getFullYear();
  },

  onWatchedBirthdayCard: (userId: string) =>
    UiPersistenceUtils.createOrUpdateUIPersistence(KEY, {year: String(new Date().getFullYear())}, userId),
};
