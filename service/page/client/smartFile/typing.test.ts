import {expect, test, vi} from 'vitest';

/**
 * Loading typing.ts adds listeners to document, which need not exist where the test runs, so the
 * stub has to stand before that import.
 */
const sendCommand = vi.hoisted(() => {
  vi.stubGlobal('document', {addEventListener() {}});
  return vi.fn();
});
vi.mock('./sendCommand', () => ({sendCommand, isUncertain: () => true, BEFORE_NEXT_TRY: 3000}));
vi.mock('./openFile', () => {
  // One id throughout, so saveTyped never drops words as belonging to another file.
  const open = {id: 'file'};
  return {openFile: () => open};
});
vi.mock('./drawFile', () => ({}));
vi.mock('./keptWords', () => ({keepWords() {}, forgetWords() {}}));
const {saveTyped, type, typedIn} = await import('./typing');

test('what is typed while an answer is awaited stays in its field, and is sent before anything else', async () => {
  const place = {blockId: 'block', field: 'html'};
  const shown: unknown[] = [];
  const answer = (failure?: Error) => async (_: string, __: object, settle?: (failure?: Error) => void) => {
    shown.push(typedIn(place)); // by a drawing that comes in between
    settle?.(failure);
    shown.push(typedIn(place)); // by the answer's own
    return failure;
  };
  type({...place, before: 'Dear', value: 'Dear Petra'});
  // Holds for one call only; later calls get the answer without a failure that is set below.
  sendCommand.mockImplementationOnce(answer(new Error('No answer')));
  await saveTyped();
  type({...place, before: 'Dear', value: 'Dear Petra, dear Milo'});
  sendCommand.mockImplementation(answer());
  await saveTyped();

  expect(sendCommand.mock.calls.map(([, {value, before}]) => [value, before])).toEqual([
    ['Dear Petra', undefined],
    ['Dear Petra', 'Dear'],
    ['Dear Petra, dear Milo', undefined],
  ]);
  // Two entries are expected for each of three sends, and only the very last finds nothing
  // waiting.
  const whole = 'Dear Petra, dear Milo';
  expect(shown).toEqual(['Dear Petra', 'Dear Petra', whole, whole, whole, undefined]);
});
