/*
 * Checks which font style `applyAndroidFonts` appends to a list, and how `parseMessage` reads web
 * messages. The font cases need `IS_ANDROID` to be true, since otherwise nothing is appended.
 */
import {expect, test} from 'vitest';
import {ViewUtils} from '@/core/ViewUtils';

// Only the weights 500, 600 and bold have an entry of their own, so '700' gets the regular face.
// Allura has no faces, so nothing is appended.
test.each([
  {styles: [{fontWeight: 'bold'}], face: 'ProximaNova-Bold'},
  {styles: [{fontWeight: '600'}], face: 'ProximaNova-Bold'},
  {styles: [{fontWeight: '500'}], face: 'ProximaNova-Semibold'},
  {styles: [{fontWeight: '700'}], face: 'ProximaNova-Regular'},
  {styles: [{fontWeight: 'bold'}, [undefined, [{fontWeight: '400'}]]], face: 'ProximaNova-Regular'}, // the last one wins
  {styles: [{fontFamily: 'iconbasic', fontWeight: 'bold'}], face: 'iconbasic'},
  {styles: [{fontFamily: 'Allura', fontWeight: 'bold'}], face: undefined},
])('Android shows text with $styles in the font $face', ({styles, face}) => {
  // The method appends to the list it gets, so it works on a copy, and the slice below leaves just
  // the addition.
  const list: unknown[] = [...styles];
  ViewUtils.applyAndroidFonts(list);
  expect(list.slice(styles.length)).toEqual(face ? [{fontFamily: face, fontWeight: 'normal'}] : []);
});

test('reads messages of a web page: JSON or only the name of an event', () => {
  const read = (data: string) => ViewUtils.parseMessage({nativeEvent: {data, url: 'https://a.example'}});
  expect(read('qn_app_view_loaded')).toEqual({eventName: 'qn_app_view_loaded', url: 'https://a.example'});
  expect(read('{"eventName":"saved","id":4}')).toEqual({eventName: 'saved', id: 4});
  expect(() => read('saved {')).toThrow(SyntaxError);
  expect(ViewUtils.parseMessage({})).toBeNull();
});
