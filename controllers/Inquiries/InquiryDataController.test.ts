/*
 * Runs the inquiry controller against a test server with a signed-in member, and reads the results
 * from the shared store, as screens would. The tests follow an inquiry from loading to a rewritten
 * reply, with failures put in between through `failNext`. One case lets two loads of the same
 * project overlap, to prove that only the newer one decides what the store shows.
 */
import {expect, test, vi} from 'vitest';
import {serverWithMember} from '@/model/testing';
import {projectId} from '@/server/seed/projects';
import {rootStore} from '@/stores/rootStore';
import {convertAIResponseTextToHTMLWithSignature} from './convertAIResponseTextToHTMLWithSignature';
import {InquiryDataController} from './InquiryDataController';
import {InquiryNavigator} from './InquiryNavigator';

// Waiting ends at once, so code that pauses through `wait` doesn't slow the tests down.
vi.mock('@/core/wait', () => ({wait: vi.fn(async () => {})}));

/**
 * The methods work without their object because they reach the store by `rootStore` and not by
 * `this`.
 */
const {getProjectInquiryData, regenerateNewResponse, showAIResponseLearnMoreIfNeeded} = InquiryDataController;
const NADIA = projectId('Nadia & Owen');
/**
 * A function, so that each check reads the store's current entry and not one from before the last
 * change.
 */
const entry = (project = NADIA) => rootStore.inquiryStore.inquiryData[project];

const server = serverWithMember();

test("an inquiry shows its date first, and then the lead's answers", async () => {
  const loading = getProjectInquiryData(NADIA);
  // Checked before the await: the controller sets up the entry synchronously, so the loading state
  // is there as soon as the call returns its promise.
  expect(entry()).toMatchObject({isLoading: true, isError: false});
  await loading;
  expect(entry()).toMatchObject({isLoading: false, autoSuggestion: {maxAttempts: expect.any(Number)}});
  // `toMatchObject` wants arrays of equal length, so the closing `{}` demands a sixth row but
  // accepts whatever it says.
  expect(entry().inquiryData).toMatchObject([
    {question: 'Submission date', answer: expect.stringMatching(/^\w{3}, \w{3} \d+, \d{4}$/)},
    {question: 'Your name'},
    {question: 'Email'},
    {question: 'What date do you have in mind?', answer: expect.stringMatching(/^\w{3} \d\d, \d{4}$/)},
    {question: 'Tell us about the day', answer: expect.stringContaining('forty guests')},
    {},
  ]);
});

test('a project without an inquiry stops loading, and a failed load counts as an error', async () => {
  await getProjectInquiryData(projectId('Hollis & June'));
  // The server's 'inquiry not found' is an ordinary outcome here: the entry gets an empty list and
  // no error.
  expect(entry(projectId('Hollis & June'))).toMatchObject({isLoading: false, isError: false, inquiryData: []});
  await server.failNext(`fetch_inquiry_by_workspace/${NADIA}`);
  await getProjectInquiryData(NADIA);
  expect(entry()).toMatchObject({isError: true});
});

test('a loaded inquiry stays visible when an older request for it fails', async () => {
  // The older request fails only after 200 ms, which leaves time for the newer one to finish
  // first.
  await server.failNext(`fetch_inquiry_by_workspace/${NADIA}`, 503, {delay_ms: 200});
  const older = getProjectInquiryData(NADIA);
  // Until the server has received the older request, the prepared failure is still free and the
  // newer request could take it.
  await vi.waitFor(async () => expect((await server.requests()).at(-1)?.path).toMatch(/inquiry_by_workspace/));
  await getProjectInquiryData(NADIA);
  await older;
  // The older load's guard is no longer the newest when it fails, so it leaves the entry alone.
  expect(entry()).toMatchObject({isLoading: false, isError: false, inquiryId: expect.stringMatching(/./)});
});

test("a drafted reply is escaped and ends with the member's signature", () => {
  const html = convertAIResponseTextToHTMLWithSignature('Hi <b>\n\nSee\nyou');
  // The blank line ends a paragraph, and the single line break between "See" and "you" becomes a
  // `<br />` inside the next one.
  expect(html).toMatch(
    /^<p>Hi &lt;b&gt;<\/p><br \/><p>See<br \/>you<\/p><p id="qn_signature"><br><div contenteditable/,
  );
  expect(html).toContain('<b>Mara Lind</b>');
});

test('the server rewrites a drafted reply, and after a failure the chosen options are kept for a retry', async () => {
  await getProjectInquiryData(NADIA);
  const {inquiryData, autoSuggestion} = entry();
  const suggestionId = autoSuggestion?.id as string;

  await server.failNext('client_pending_task', 503, {method: 'POST'});
  await expect(regenerateNewResponse(NADIA, suggestionId, 'length', 'short')).rejects.toBeTruthy();
  expect(entry()).toMatchObject({isRegenerateError: true, regenerateData: {editId: 'length', optionId: 'short'}});
  // The old draft has to survive a failed rewrite, since the member still sees it and may use it.
  expect(entry().autoSuggestion).toEqual(autoSuggestion);

  await regenerateNewResponse(NADIA, suggestionId, 'length', 'short');
  // The questions are the ones from the first load, although a rewrite's response brings none.
  expect(entry()).toMatchObject({isRegenerating: false, isRegenerateError: false, inquiryData});
  expect(entry().autoSuggestion?.body).not.toBe(autoSuggestion?.body);
});

test('the explanation of drafted replies opens only once', async () => {
  // The modal is replaced by a stub that resolves, because the controller notes the explanation as
  // seen only after this call.
  const explain = vi.spyOn(InquiryNavigator, 'showAboutMagicDraft').mockResolvedValue();
  await showAIResponseLearnMoreIfNeeded();
  await showAIResponseLearnMoreIfNeeded();
  expect(explain).toHaveBeenCalledTimes(1);
});
