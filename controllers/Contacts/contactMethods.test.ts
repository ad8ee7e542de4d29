/*
 * Checks which address a call is made to for phone numbers written in many styles, and what data
 * the sheet of a preset person receives. The calls run through the real contact code with a
 * stubbed options sheet, and the result is read from the list of opened URLs. The sheet itself
 * isn't shown: its data is read from the stub's last call.
 */
import {expect, test, vi} from 'vitest';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {openedURLs} from '@/platform/links/index.node';
import {contactMethods} from './contactMethods';
import {openUserModalWithPresetUserEdited} from './userSheets';

// Labels, extensions and second numbers must not be dialled: "Büro 2: 030/1234567; mobil: 0171
// 7654321" leaves 0301234567, without the 2 of the label.
test.each([
  ['+45 12 34 56 78', 'tel:+4512345678'],
  ['(212) 555-0123', 'tel:2125550123'],
  ['212.555.0123 ext. 42', 'tel:2125550123'],
  ['212-555-0123,42', 'tel:2125550123'],
  ['Büro 2: 030/1234567; mobil: 0171 7654321', 'tel:0301234567'],
  ['*67 212-555-0123 доб. 42', 'tel:*672125550123'],
  ['212 555 0123 / 917 555 0199', 'tel:2125550123'],
  ['+1 212 555 0123 + 917 555 0199', 'tel:+12125550123'],
  ['212 555 0123 #5', 'tel:2125550123'],
  ['212 555 0123 & 917 555 0199', 'tel:2125550123'],
  ['0032/475/12/34/56', 'tel:0032475123456'],
  ['555-0123', 'tel:5550123'],
  ['112', 'tel:112'],
])('a call to "%s" goes to %s', async (phoneNumber, address) => {
  // Chooses the first option at once, so these cases rely on the call being listed first.
  vi.spyOn(ActionSheetPresenter, 'showActionSheetWithOptions').mockImplementation(async ({options}, choose) =>
    choose(options[0], 0),
  );
  await contactMethods({phoneNumber}, 'contacts')[0].reach();
  expect(openedURLs.at(-1)).toBe(address);
});

test.each([
  [
    {displayName: 'Ada Fern', email: 'ada@fern.example'},
    {name: 'Ada Fern', isExternal: true},
  ],
  [
    {id: 'ada', fullName: 'Ada Fern'},
    {fullName: 'Ada Fern', isExternal: false},
  ],
])('the sheet of %o shows the name, and only contacts of the company can be edited', async (person, presetUser) => {
  const open = vi.spyOn(ActionSheetPresenter, 'showActionSheetModal').mockResolvedValue(undefined);
  await openUserModalWithPresetUserEdited(person);
  expect(open.mock.lastCall?.[1]).toMatchObject({presetUser});
});
