/*
 * Drives `typing.ts` with the command sender, the app messages, rendering and the stored text
 * replaced by mocks, then checks which requests go out and what `typedIn` still returns. The map
 * of waiting text lives in the imported module and `beforeEach` doesn't clear it, so a test that
 * leaves text behind would affect the next one. The tests call `saveTyped` directly, which cancels
 * the pause timer that `type` has started.
 */
import {beforeEach, expect, test, vi} from 'vitest';

const sendCommand = vi.hoisted(() => {
  // `typing.ts` adds its listeners to `document` while it is being imported, so the stub has to
  // exist before that.
  vi.stubGlobal('document', {addEventListener() {}});
  return vi.fn(async (_: string, __: Record<string, unknown>, settle?: (failure?: Error) => void) => {
    settle?.();
    return undefined as Error | undefined;
  });
});
// With this `isUncertain`, each failure counts as a missing response: the text keeps waiting and
// will be sent again.
vi.mock('./sendCommand', () => ({sendCommand, isUncertain: () => true, BEFORE_NEXT_TRY: 3000}));
const sendToApp = vi.hoisted(() => vi.fn());
/**
 * `openFile` returns this same object each time, because `typing.ts` compares files by identity
 * but files text under `id`. Changing `id` is thus enough to switch files.
 */
const open = vi.hoisted(() => ({
  id: 'file',
  view: {blocks: [{block_id: 'block'}], state: {actionsStack: {}, isDirty: false}},
}));
vi.mock('./openFile', () => ({openFile: () => open, sendToApp}));
vi.mock('./renderFile', () => ({renderFile() {}}));
const takeUnsavedText = vi.hoisted(() => vi.fn());
const names = vi.hoisted(() => ({count: 0}));
vi.mock('./storedText', () => {
  const newName = () => `sending ${++names.count}`;
  return {storeUnsavedText() {}, removeUnsavedText() {}, newName, ownWindow: 'window', takeUnsavedText};
});
const {editAction, saveTyped, sendUnsavedText, type, typedIn, whyUnsaved} = await import('./typing');

beforeEach(() => {
  vi.resetAllMocks();
  names.count = 0;
  // `tellOfWords` stays silent if the state is already dirty and can be undone, so a state left by
  // an earlier test would suppress `is_dirty_flow`.
  open.view.state = {actionsStack: {}, isDirty: false};
});

test('text that is typed before the response arrives stays in its field, and is sent next', async () => {
  const place = {blockId: 'block', field: 'html'};
  const shown: unknown[] = [];
  const respond = (failure?: Error) => async (_: string, __: object, settle?: (failure?: Error) => void) => {
    shown.push(typedIn(place)); // the text that a render before the response would show
    settle?.(failure);
    shown.push(typedIn(place)); // the text that is rendered with the response
    return failure;
  };
  type({...place, before: 'Dear', value: 'Dear Petra'});
  // The PUBLISH button needs to know at once that there are changes.
  expect(sendToApp).toHaveBeenCalledWith('is_dirty_flow');
  expect(open.view.state).toMatchObject({actionsStack: {isUndoAvailable: true}, isDirty: true});
  sendCommand.mockImplementationOnce(respond(new Error('No response')));
  await saveTyped();
  // The text is still waiting, so `type` replaces its `value` and ignores this `before`.
  type({...place, before: 'Dear', value: 'Dear Petra, dear Milo'});
  sendCommand.mockImplementation(respond());
  await saveTyped();

  // The second request repeats the first one's text and id. Once it succeeds, `save` calls itself
  // for the newer text, whose `before` is now the text just saved.
  expect(
    sendCommand.mock.calls.map(([, {value, before, sending, isLate}]) => [value, before, sending, isLate]),
  ).toEqual([
    ['Dear Petra', 'Dear', 'sending 1', undefined],
    ['Dear Petra', 'Dear', 'sending 1', true],
    ['Dear Petra, dear Milo', 'Dear Petra', 'sending 2', true],
  ]);
  const whole = 'Dear Petra, dear Milo';
  expect(shown).toEqual(['Dear Petra', 'Dear Petra', whole, whole, whole, undefined]);
});

test('an image that was pasted with text is not sent', async () => {
  // The `>` inside the quotes matters: a pattern that ended the tag there would leave the rest of
  // the image in the text.
  const picture = '<img alt="a > b" src="data:image/png;base64,AAAA">';
  type({blockId: 'block', field: 'html', before: '', value: `<p>Dear ${picture}Petra</p>`});
  await saveTyped();
  expect(sendCommand.mock.lastCall?.[1]).toMatchObject({value: '<p>Dear Petra</p>'});
});

test('text that is too long stays until the member shortens or undoes it, and is reported once', async () => {
  const place = {blockId: 'block', field: 'html'};
  const paste = async (letters: number) => {
    const value = 'a'.repeat(letters);
    type({...place, before: '', value});
    const isSaved = await saveTyped();
    return {
      isSaved,
      isShown: typedIn(place) === value,
      sent: sendCommand.mock.calls.length,
      told: sendToApp.mock.calls.filter(([name]) => name === 'server_error').length,
    };
  };
  // 500,001 letters are refused before `sendCommand` is reached. The second paste changes the same
  // waiting entry, which is already marked as refused, so the count of messages stays at 1.
  expect(await paste(500_001)).toEqual({isSaved: false, isShown: true, sent: 0, told: 1});
  expect(await paste(500_002)).toEqual({isSaved: false, isShown: true, sent: 0, told: 1});
  expect(whyUnsaved(false)).toContain('too long'); // the message if the member publishes the file now
  expect(await paste(500_000)).toEqual({isSaved: true, isShown: false, sent: 1, told: 1});

  await paste(500_001);
  // Undo in another file must neither drop this text nor turn into `none`.
  open.id = 'another file';
  await editAction({action: 'undo'});
  expect(sendCommand).toHaveBeenLastCalledWith('edit_action', {action: 'undo', window: 'window'});
  open.id = 'file';
  expect(typedIn(place)).toHaveLength(500_001);
  await editAction({action: 'undo'});
  expect(sendCommand).toHaveBeenLastCalledWith('edit_action', {action: 'none', window: 'window'});
  expect(typedIn(place)).toBeUndefined();
  await editAction({action: 'undo'});
  expect(sendCommand).toHaveBeenLastCalledWith('edit_action', {action: 'undo', window: 'window'});
});

test('unsaved text from an older version of the page is sent with the whole text that was there before', async () => {
  const before = `<p>${"We'll meet at noon. ".repeat(20)}</p>`;
  // Without a `window`, the text counts as stored by an older page, so `save` passes `before` on
  // without hashing it.
  const words = {file: 'file', blockId: 'block', field: 'html', before, value: `${before}<p>All day.</p>`};
  takeUnsavedText.mockImplementation(async (_, take) => take(words));
  await sendUnsavedText();
  await saveTyped();
  expect(sendCommand).toHaveBeenLastCalledWith('edit_text', expect.objectContaining({before}), expect.anything());
});
