/*
 * Tests the stored drafts of the email composer with the app's own storage and models and a test
 * server. In the usual cycle, `open` creates a draft with its own attachments, `save` stores the
 * text, `end` starts the sending, and `clear` or `setSending(false)` reports how it went. Opening
 * once more with new objects shows what was kept, as `begun` has the restored text and
 * `restoreAttachments` brings back the files. Some tests load the project's feed after a failure,
 * which reveals whether the email has arrived after all.
 */
import {afterAll, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import {restoreDrafts, stashDrafts} from '@/controllers/Emails/stashedDrafts';
import {AsyncUtils} from '@/core/AsyncUtils';
import {CompanyController} from '@/model/controllers/CompanyController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import {getWorkspace, getWorkspaceAndAttachments} from '@/model/controllers/workspace/fetching';
import {lookOutFor} from '@/model/controllers/workspace/messages/lookOutFor';
import {_sendEmailWithNoAttachment} from '@/model/controllers/workspace/messages/sending';
import {WorkspaceEmailSender} from '@/model/controllers/workspace/messages/WorkspaceEmailSender';
import {NonRealmModelRegistry} from '@/model/entities/base/NonRealmModelRegistry';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {NonRealmEmailTemplate} from '@/model/entities/NonRealmEmailTemplate';
import {NonRealmFlowsManager} from '@/model/entities/NonRealmFlowsManager';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {NonRealmWorkspaceFileManager} from '@/model/entities/NonRealmWorkspaceFileManager';
import {signInMember} from '@/model/testing';
import {storage} from '@/platform/storage';
import {classicFileId} from '@/server/seed/classicFiles';
import {projectId} from '@/server/seed/projects';
import {smartFileId} from '@/server/seed/smartFiles';
import {startForTests} from '@/server/testing';
import {rootStore} from '@/stores/rootStore';
import {AttachmentsObject} from './AttachmentsObject';
import type {ComposerData} from './ComposerData';
import {ComposerDraft} from './ComposerDraft';

const workspaceId = projectId('Hollis & June');
const FEED = {workspaceId, decisionType: 1, source: 'feed'};
const EMAIL = {html: '<div>Dear Hollis</div>', subject: 'The album'};
const CONTRACT = classicFileId('Wedding contract');
const COLLECTION = smartFileId('Wedding collection');

let server: Awaited<ReturnType<typeof startForTests>>;

beforeAll(async () => {
  server = await startForTests();
});
beforeEach(async () => {
  // Mocks go first, because some tests replace methods of the storage that is cleared below. The
  // sign-in follows the clearing, so that nothing it stores gets lost. The project is loaded last,
  // and tests then find it with `getWorkspaceById`.
  vi.restoreAllMocks();
  await server.reset();
  storage.clear();
  await signInMember(server);
  await CompanyController.updateCurrentCompany();
  await getWorkspaceAndAttachments(workspaceId);
});
afterAll(() => server.close());

/**
 * Two calls share no objects, so whatever the second draft knows about the first was kept outside
 * of both. A file from `qnFileWrapper` is attached after the draft has been created, as an entity
 * that has nothing but its id.
 */
function open(data: Partial<ComposerData> = {}, isHeldByServer = false) {
  const attachments = new AttachmentsObject();
  const draft = new ComposerDraft({...FEED, ...data}, attachments, () => isHeldByServer);
  const fileId = data.qnFileWrapper?.fileId;
  if (fileId) attachments.setQNFile(new NonRealmWorkspaceFile().specialUpdate({_id: fileId}));
  return {attachments, draft};
}

test('a draft is restored with all its attachments, also after the app was closed', async () => {
  const {draft, attachments} = open();
  const [item] = CompanyController.getConnectedCompany()?.coverImages ?? [];
  attachments.setQNFile(NonRealmWorkspaceFileManager.instance.getById(CONTRACT));
  attachments.addToAttachmentList([{type: 'image', item}]);
  draft.save(EMAIL);

  // Without the entity in memory, the contract has to be loaded again, as after a restart of the
  // app.
  NonRealmModelRegistry.instance.getModel('NonRealmWorkspaceFile').clear();
  const again = open({source: 'event_details'});
  expect(again.draft.begun).toEqual(EMAIL);
  // This save happens while the contract isn't attached yet. It must not be taken for a removal,
  // or the next step would find no file to restore.
  again.draft.save({...EMAIL, subject: 'Changed before the file was found'});
  await again.draft.restoreAttachments();
  expect(again.attachments.QNFile?.id).toBe(CONTRACT);
  expect(again.attachments.images).toEqual([{type: 'image', item, isFromCompanyLibrary: true}]);
});

test('removed attachments, emptied fields and sent emails are not restored', async () => {
  const {draft, attachments} = open();
  attachments.setQNFlow(NonRealmFlowsManager.instance.getById(COLLECTION));
  draft.save(EMAIL);
  attachments.clearQNFlow();
  // An emptied field is restored as undefined, not as the earlier subject.
  draft.save({...EMAIL, subject: ''});

  const again = open();
  await again.draft.restoreAttachments();
  expect(again.draft.begun).toEqual({html: EMAIL.html, subject: undefined});
  expect(again.attachments.isHaveAttached()).toBe(false);

  again.draft.end(EMAIL);
  again.draft.clear();
  // The editor can report a change after the email is gone. Storing it would bring back an email
  // that has already been sent.
  again.draft.save({...EMAIL, html: 'Reported late'});
  expect(storage.getAllKeys().filter(key => key.startsWith('draft_'))).toEqual([]);
});

test('the next email starts empty while one is being sent, which is only restored if sending fails', () => {
  const {draft} = open();
  draft.end(EMAIL);
  const next = open();
  expect(next.draft.begun).toEqual({html: undefined, subject: undefined});
  next.draft.save({html: 'The next one', subject: ''});

  const failure = {show: vi.fn(), hide: vi.fn(), props: {}};
  draft.setSending(false, failure);
  // The newer draft comes first. The failed email waits until that one has been sent and cleared,
  // and is restored by the next composer.
  expect(open().draft.begun?.html).toBe('The next one');
  next.draft.end({html: 'The next one', subject: ''});
  next.draft.clear();
  expect(failure.hide).not.toHaveBeenCalled();
  expect(open().draft.begun).toEqual(EMAIL);
  expect(failure.hide).toHaveBeenCalledOnce(); // its retry button would send the email a second time

  const again = open().draft;
  again.end(EMAIL);
  again.clear();
  expect(open().draft.begun?.html).toBeUndefined();
});

test('an email that failed to send keeps its photos from the device, an email that was never sent does not', async () => {
  const photo = {url: 'https://pictures.example/1.jpg', cloudinary_public_id: 'workspaces/1'};
  const attached = async (opened: ReturnType<typeof open>) => {
    await opened.draft.restoreAttachments();
    return opened.attachments.imageAttachments;
  };
  const {draft, attachments} = open();
  attachments.addToAttachmentList([{type: 'image', item: new NonRealmCoverImage().specialUpdate(photo)}]);
  draft.save(EMAIL);
  // A draft that was merely saved comes back without its photo from the device.
  expect(await attached(open())).toEqual([]);

  draft.end(EMAIL);
  // From here on the photo is kept, with the url and the id that a new attempt needs. It survives
  // closing and reopening, and goes only when it is removed and the draft is saved.
  draft.setSending(false);
  const back = open();
  expect(await attached(back)).toEqual([photo]);
  back.draft.close(EMAIL); // the member has read the email and closed the composer
  const later = open();
  expect(await attached(later)).toEqual([photo]);
  later.attachments.remove(later.attachments.attachmentsArray[0]);
  later.draft.save(EMAIL);
  expect(await attached(open())).toEqual([]);
});

test('attached library files are kept until the library has loaded', async () => {
  const {draft, attachments} = open();
  const [item] = CompanyController.getConnectedCompany()?.coverImages ?? [];
  attachments.addToAttachmentList([{type: 'image', item}]);
  draft.save(EMAIL);
  NonRealmModelRegistry.instance.getModel('NonRealmCompany').clear();

  // The library was emptied above and the request for it fails, so the stored image can't be
  // matched with an entry.
  await server.dropNext(`companies/${rootStore.userStore.companyId}`);
  const offline = open();
  await offline.draft.restoreAttachments();
  expect(offline.attachments.isHaveAttached()).toBe(false);
  expect(offline.draft.isIncomplete).toBe(true);
  // The image is missing from the attachments at this point, but the save must keep its reference.
  // Otherwise the draft that is opened online would have nothing to look up.
  offline.draft.save(EMAIL);
  const online = open();
  await online.draft.restoreAttachments();
  expect(online.attachments.images.map(image => image.item.id)).toEqual([item.id]);
  expect(online.draft.isIncomplete).toBe(false);
});

test('an email that was sent during a switch of companies is restored, but not sent again', async () => {
  const workspace = WorkspaceController.getWorkspaceById(workspaceId);
  const message = {...EMAIL, subject: ''};
  const send = async ({draft}: ReturnType<typeof open>) => {
    // The value that `end` returns travels with the email, so that the sending can look for an
    // earlier attempt that has arrived.
    const firstSentAfter = draft.end(message);
    const news = {firstSentAfter, onSending: draft.setSending.bind(draft), callback: () => draft.clear()};
    const data = {...message, workspace, recipientsArr: workspace?.members, ...news};
    await _sendEmailWithNoAttachment({type: 'sendMessage', data}, false);
  };
  const {companyId} = rootStore.userStore;
  // The company changes while the request is under way. The server gets the email, but the draft
  // isn't cleared, so the text is still there after the switch back.
  server.duringNext(`workspaces/${workspaceId}/message`, () => rootStore.userStore.setCompanyId('another'));
  await send(open());
  rootStore.userStore.setCompanyId(companyId);

  const back = open().draft;
  expect(back.begun?.html).toBe(message.html);
  back.save(message);
  back.close(message);
  await send(open());
  // Both attempts are over by now, yet there is one email for each recipient, so the second
  // attempt has found the first and sent nothing. The lists are sorted because their order doesn't
  // matter here.
  const emails = (await server.outbox()).filter(({body}) => body === message.html);
  const recipients = workspace?.members?.filter(({id}) => id !== rootStore.userStore.id);
  expect(emails.map(({to}) => to).sort()).toEqual(recipients?.map(({email}) => email).sort());
  expect(open().draft.begun?.html).toBeUndefined();
});

const TOMORROW = new Date(Date.now() + 86_400_000);
const devicePhoto = () =>
  new NonRealmCoverImage().specialUpdate({url: 'https://pictures.example/1.jpg', cloudinary_public_id: 'workspaces/1'});
const libraryPicture = () => CompanyController.getConnectedCompany()?.coverImages?.[0] as NonRealmCoverImage;

/** Sends the email, but the draft doesn't get the response, because the app was closed before. */
async function sendUnheard(
  {draft, attachments}: ReturnType<typeof open>,
  scheduledToBeSent?: Date,
  arrivesFor = scheduledToBeSent,
) {
  // The draft records `scheduledToBeSent`, while the request below uses `arrivesFor`. They are the
  // same unless a test passes both, which puts an email into the feed that differs from the draft
  // in its time.
  draft.end({...EMAIL, scheduledToBeSent});
  const workspace = WorkspaceController.getWorkspaceById(workspaceId) as NonRealmWorkspace;
  const {sendEmailToWorkspaceMembers, sendFileWithEmailToWorkspaceMembers} = WorkspaceEmailSender;
  const send = attachments.QNFlow ? sendFileWithEmailToWorkspaceMembers : sendEmailToWorkspaceMembers;
  await send({
    ...EMAIL,
    workspace,
    flow: attachments.QNFlow,
    recipientsArr: workspace.members,
    uploadImages: attachments.imageAttachments,
    uploadFiles: attachments.fileAttachments,
    scheduledAt: arrivesFor?.toISOString(),
  });
  // The server has accepted the email, but the draft is told that sending failed. Only the feed
  // can now show that it has arrived.
  draft.setSending(false);
}

test.each([
  {what: 'without attachments'},
  {what: 'with an image of the library', picture: libraryPicture},
  {what: 'with a photo of the device', picture: devicePhoto},
  {what: 'with a smart file', flowId: COLLECTION},
  {what: 'for tomorrow', time: TOMORROW},
])('an email that was sent $what is not restored if it is in the feed', async ({picture, flowId, time}) => {
  const message = open();
  if (picture) message.attachments.addToAttachmentList([{type: 'image', item: picture()}]);
  if (flowId) message.attachments.setQNFlow(NonRealmFlowsManager.instance.getById(flowId));
  await sendUnheard(message, time);
  // Until the feed is loaded, the email counts as failed and is restored. Afterwards the arrived
  // copy is recognised by its content, and the draft is removed from the storage too.
  expect(open().draft.begun).toEqual(EMAIL);
  await getWorkspace(workspaceId);
  expect(open().draft.begun).toEqual({html: undefined, subject: undefined});
  expect(storage.getAllKeys().filter(key => key.startsWith('draft_'))).toEqual([]);
});

test.each([
  {
    what: 'a scheduled time, while this one was to be sent at once',
    // The draft was ended without a time, but its copy arrives as scheduled for tomorrow, so the
    // two don't match.
    prepare: () => sendUnheard(open(), undefined, TOMORROW),
  },
  {
    what: 'no image, while this one has got one since',
    // The copy in the feed has no attachments. The restored draft gets an image afterwards, which
    // makes it a different email.
    async prepare() {
      await sendUnheard(open());
      const {draft, attachments} = open();
      attachments.addToAttachmentList([{type: 'image', item: libraryPicture()}]);
      draft.save(EMAIL);
    },
  },
  {
    what: 'the text that this one has got since',
    // The failed email had another text and is rewritten to `EMAIL` later. The copy in the feed
    // comes from a composer that was opened for a reply, so it says nothing about this draft.
    async prepare() {
      const {draft} = open();
      draft.end(OTHER);
      draft.setSending(false);
      open().draft.save(EMAIL);
      await sendUnheard(open({replyToThread: {fromReply: true, feedItemId: 'item', subject: EMAIL.subject}}));
    },
  },
  {
    what: 'the same text, which the member has written again',
    // The first load of the feed settles the first email. The second one is ended after that, so
    // the older copy can't count as its arrival.
    async prepare() {
      await sendUnheard(open());
      await getWorkspace(workspaceId);
      const {draft} = open();
      draft.end(EMAIL);
      draft.setSending(false);
    },
  },
])('an email is restored although the feed has one with $what', async ({prepare}) => {
  await prepare();
  await getWorkspace(workspaceId);
  expect(open().draft.begun).toEqual(EMAIL);
});

test.each([
  {what: 'is cancelled before it is sent at once', arrivesFor: TOMORROW, left: 0},
  {
    what: 'stays scheduled if it is another one with the same text',
    arrivesFor: new Date(Date.now() + 3 * 86_400_000),
    left: 1,
  },
])('a scheduled email in the feed $what', async ({arrivesFor, left}) => {
  // The first attempt was meant for tomorrow. The feed has it for the same time in the first case,
  // and for two days later in the second.
  await sendUnheard(open(), TOMORROW, arrivesFor);
  const {draft} = open();
  // Another failed attempt with a new time. The draft must still remember tomorrow, or the copy
  // from the first attempt couldn't be told from a different email.
  draft.end({...EMAIL, scheduledToBeSent: new Date(Date.now() + 7 * 86_400_000)});
  draft.setSending(false);
  const firstSentAfter = open().draft.end(EMAIL);
  const workspace = WorkspaceController.getWorkspaceById(workspaceId) as NonRealmWorkspace;
  // A copy that is still scheduled doesn't count as arrived, so this is false in both cases. What
  // differs is the feed afterwards: the copy with the time of an earlier attempt is gone, the
  // other one stays.
  expect(await lookOutFor({...EMAIL, workspace, firstSentAfter}).hasArrived()).toBe(false);
  const {feed} = await getWorkspace(workspaceId);
  expect(feed?.items?.filter(({subject}) => subject === EMAIL.subject)).toHaveLength(left);
});

test('an email is restored if the one in the feed has other files, but not if it has the same files in another order', async () => {
  const library = CompanyController.getConnectedCompany()?.companyAssets ?? [];
  // The mark matters for the second `takeFromLibrary` below: an unmarked `other` would stay in the
  // list although it is no longer chosen.
  const [first, second, other] = library.map(item => ({type: 'file' as const, item, isFromCompanyLibrary: true}));
  const message = open();
  message.attachments.addToAttachmentList([second, first]);
  await sendUnheard(message);
  const {draft, attachments} = open();
  await getWorkspace(workspaceId);
  attachments.takeFromLibrary([first, other]);
  draft.save(EMAIL);
  expect(open().draft.begun).toEqual(EMAIL);
  // The email was sent with `second, first` and now has `first, second`. These are the same files,
  // so the copy in the feed counts as this email.
  attachments.takeFromLibrary([first, second]);
  draft.save(EMAIL);
  expect(open().draft.begun?.html).toBeUndefined();
});

test('a smart file that could not be loaded stays attached to the draft, a deleted one does not', async () => {
  const {draft, attachments} = open();
  attachments.setQNFlow(NonRealmFlowsManager.instance.getById(COLLECTION));
  draft.save(EMAIL);
  // The smart file is taken out of the store and the model, so that it can only come from the
  // server.
  rootStore.flowStore.removeFlow(COLLECTION);
  NonRealmModelRegistry.instance.getModel('NonRealmFlow').clear();

  await server.dropNext(`m/flow/${COLLECTION}`);
  const offline = open();
  await offline.draft.restoreAttachments();
  expect(offline.attachments.QNFlow).toBeUndefined();
  expect(offline.draft.isIncomplete).toBe(true);
  offline.draft.save(EMAIL);
  const online = open();
  await online.draft.restoreAttachments();
  expect(online.attachments.QNFlow?.id).toBe(COLLECTION);

  rootStore.flowStore.removeFlow(COLLECTION);
  // A 404 means that the file no longer exists, so the draft is complete without it and the next
  // save drops the reference. The dropped request above left that open, and the reference had to
  // survive a save.
  await server.failNext(`m/flow/${COLLECTION}`, 404);
  const gone = open();
  await gone.draft.restoreAttachments();
  expect(gone.draft.isIncomplete).toBe(false);
  gone.draft.save(EMAIL);
  await open().draft.restoreAttachments();
  expect(storage.getAllKeys().filter(key => key.endsWith('QNFlow'))).toEqual([]);
});

/**
 * `open` spreads this over `FEED`, so the undefined `source` replaces `feed`.
 */
const file = (fileId: string) => ({source: undefined, qnFileWrapper: {fileId, type: 'invoice'}});

const OTHER = {html: 'Other', subject: 'Other'};
const fromLibrary: Partial<ComposerData> = {
  source: undefined,
  isOpeningStandaloneFile: true,
  fileWrapper: {type: 'image', item: []},
};

test.each<{opened: string; by: Partial<ComposerData>; first?: Partial<ComposerData>}>([
  {opened: 'with a prepared reply', by: {isOpeningStandaloneFile: true}},
  {opened: 'with library files', by: fromLibrary},
  {opened: 'for another file', first: file('a'), by: file('b')},
])('an email $opened does not change the existing draft, and is restored after it', ({first, by}) => {
  const composer = open(first).draft;
  composer.save({html: '', subject: EMAIL.subject});
  composer.close({html: '', subject: EMAIL.subject});
  const closed = open(by).draft;
  // The composer was opened for something else, so it must not begin with the stored email.
  expect(closed.begun).toBeUndefined();
  closed.save(OTHER);
  const failed = open(by).draft;
  failed.end({...OTHER, subject: 'Failed'});
  // Neither the saved text nor the failed attempt of the other composers has touched the first
  // draft.
  expect(open(first).draft.begun).toEqual({html: undefined, subject: EMAIL.subject});
  closed.close(OTHER);
  failed.setSending(false);

  const sendBegun = (data?: Partial<ComposerData>) => {
    const {draft} = open(data);
    draft.end(EMAIL);
    draft.clear();
    return draft.begun?.subject;
  };
  // With a file in `first`, the two waiting emails belong to the other file and come back in a
  // composer for that one. In the other cases a normal composer of the project restores them.
  const later = first ? by : {};
  // Each call sends what it finds and so makes way for the next email. The existing draft comes
  // first, then the one that was closed, then the one that failed.
  expect([sendBegun(first), sendBegun(later), sendBegun(later)]).toEqual([EMAIL.subject, 'Other', 'Failed']);
});

test('two open composers keep separate drafts', () => {
  const below = open().draft;
  // `open` claims the draft for this composer. The second composer therefore begins with nothing,
  // although the same project already has a stored text.
  below.open();
  below.save(EMAIL);
  const above = open().draft;
  above.open();
  expect(above.begun).toBeUndefined();
  above.save(OTHER);
  above.close(OTHER);
  below.end(EMAIL);
  below.clear();
  expect(open().draft.begun).toEqual(OTHER);
});

test.each([
  {what: 'the app closes at any moment', room: Number.POSITIVE_INFINITY},
  {what: 'the storage is too small for a second copy', room: 1500},
])('an email that failed to send is not lost if $what', ({room}) => {
  // The text is padded to 1000 characters, so a storage with room for 1500 can hold it once but
  // not twice.
  const long = {...EMAIL, html: EMAIL.html.padEnd(1000, '.')};
  const texts = () => storage.getAllKeys().map(key => storage.getItem(key) ?? '');
  const {setItem, removeItem} = storage;
  const isKept: boolean[] = [];
  // Looks after each change of the storage whether some key still has the whole text, as if the
  // app were closed at that moment.
  const look = () => isKept.push(texts().some(text => text.includes(long.html)));
  const {draft} = open();
  draft.save(long);
  vi.spyOn(storage, 'setItem').mockImplementation((key, text) => {
    // The old value of the key isn't counted, because the write replaces it. Writing 1000
    // characters over another 1000 needs no extra room.
    const used = texts().join('').length - (storage.getItem(key) ?? '').length;
    if (used + text.length > room) throw new Error('The storage is full');
    setItem(key, text);
    look();
  });
  vi.spyOn(storage, 'removeItem').mockImplementation(key => {
    removeItem(key);
    look();
  });

  draft.end(long);
  draft.setSending(false);
  expect(open().draft.begun).toEqual(long);
  // With little room only the result is checked, since two copies can't exist there at the same
  // time.
  if (room === Number.POSITIVE_INFINITY) expect(isKept).not.toContain(false);
});

test('if the storage is too small for the images of an email, its text is stored and the images stay until the app closes', async () => {
  const {setItem} = storage;
  vi.spyOn(storage, 'setItem').mockImplementation((key, text) => {
    // The limit applies to a single value. The image alone has 1000 characters of data, so the
    // whole email is refused, while its text fits.
    if (text.length > 1000) throw new Error('The storage is full');
    setItem(key, text);
  });
  const emailWith = (picture: string) => ({...EMAIL, html: `<div>Dear Hollis<img alt="" src="${picture}"></div>`});
  const large = emailWith(`data:image/png;base64,${'A'.repeat(1000)}`);
  const {draft, attachments} = open();
  attachments.setQNFile(NonRealmWorkspaceFileManager.instance.getById(CONTRACT));
  draft.save(large);
  draft.close(large);
  // The full email is still in memory, so reopening the composer without a restart loses nothing.
  expect(open().draft.begun).toEqual(large);

  expect(storage.getItem(draft.key)).toBe(EMAIL.html); // after a restart, the app only has the text without images
  const again = open();
  await again.draft.restoreAttachments();
  expect(again.attachments.QNFile?.id).toBe(CONTRACT);

  const small = emailWith('data:image/png;base64,AAAA');
  // This image is small enough, so the storage gets the complete html again in place of the bare
  // text.
  again.draft.save(small);
  expect(storage.getItem(draft.key)).toBe(small.html);
});

test('an email that was started with library files is restored in the project', () => {
  const {draft} = open(fromLibrary);
  draft.end(EMAIL);
  draft.setSending(false);
  // After the failure, the email no longer depends on how its composer was opened: a normal
  // composer of the project finds it.
  expect(open().draft.begun).toEqual(EMAIL);
});

test('a scheduled email that is opened does not change the existing draft', () => {
  open().draft.save(EMAIL);
  // The server holds this email, so the draft neither begins with the stored text nor overwrites
  // it, whether it is saved or closed.
  const held = open({scheduledToBeSent: new Date()}, true);
  expect(held.draft.begun).toBeUndefined();
  held.draft.save(OTHER);
  held.draft.close(OTHER);
  expect(open().draft.begun).toEqual(EMAIL);
});

test('a scheduled email that is cancelled for a change is stored with all its attachments', async () => {
  const plan = {assetName: 'Plan', fileType: 'pdf', url: 'https://papers.example/plan'};
  const changed = {source: 'feed_edit_scheduled_email', feedItemId: 'item', scheduledToBeSent: TOMORROW};
  const message = open(changed, true);
  message.attachments.addToAttachmentList([
    {type: 'image', item: devicePhoto()},
    {type: 'file', item: new NonRealmAsset().specialUpdate(plan)},
  ]);
  message.draft.save(EMAIL);
  // As long as the server has the scheduled email, a save stores nothing, and `isUnkept` reports
  // that.
  expect([message.draft.isUnkept, storage.getAllKeys().filter(key => key.startsWith('draft_'))]).toEqual([true, []]);

  // From here on the draft stores the email itself. It includes the photo from the device, which
  // an ordinary save would leave out, and a file that isn't from the library.
  message.draft.takeBack(EMAIL);
  message.draft.end(EMAIL);
  message.draft.setSending(false);
  const back = open();
  expect(back.draft.begun).toEqual(EMAIL);
  await back.draft.restoreAttachments();
  expect(back.attachments.imageAttachments).toEqual(message.attachments.imageAttachments);
  expect(back.attachments.fileAttachments).toEqual([{name: 'Plan', type: 'pdf', url: plan.url}]);
});

test('an email that was opened and not changed is not stored', () => {
  const {draft} = open();
  // A save inside `begin` counts as text from the app, not as a change by the member. Closing the
  // composer then leaves nothing to restore.
  draft.begin(() => draft.save(EMAIL)); // a template that has loaded late
  draft.close({html: '', subject: 'Ideas'});
  expect(open().draft.begun).toEqual({html: undefined, subject: undefined});

  const {draft: changed} = open();
  changed.save(EMAIL);
  // The member has already changed this email, so the text that is set inside `begin` is stored as
  // well and replaces the earlier one.
  changed.begin(() => changed.save(OTHER)); // a template for the file that was attached
  expect(open().draft.begun).toEqual(OTHER);
});

test('the draft of an email that sends a file is only restored for the same file and prepared text', () => {
  const emailOf = (fileId: string, htmlBody?: string) =>
    open({...file(fileId), isOpeningStandaloneFile: true, getEmailTemplate: () => ({htmlBody})}).draft;
  // File `a` appears three times with different prepared texts. Each combination of file and text
  // needs its own draft.
  const emails = [['a'], ['b'], ['a', 'Here it is'], ['a', 'It has changed']] as const;
  for (const [fileId, words] of emails) {
    const message = emailOf(fileId, words);
    expect(message.begun?.html).toBeUndefined();
    message.save({html: `${fileId}, ${words}`, subject: ''});
    message.close({html: `${fileId}, ${words}`, subject: ''});
  }
  // This runs after all four were closed, so it would show if a later draft had overwritten an
  // earlier one.
  for (const [fileId, words] of emails) expect(emailOf(fileId, words).begun?.html).toBe(`${fileId}, ${words}`);
  expect(open().draft.begun?.html).toBeUndefined();
});

test('the draft of an email that sends a file is also restored if the text of its template has loaded meanwhile', () => {
  const template = new NonRealmEmailTemplate().specialUpdate({_id: 'offer', subject: 'An offer'});
  const data = {...file('a'), isOpeningStandaloneFile: true, getEmailTemplate: () => template};
  open(data).draft.save(EMAIL);
  // The text arrives after the draft was saved. Unlike the prepared texts in the test above, this
  // template has an id, and its new text must not separate it from the draft.
  template.htmlBody = '<p>Here it is</p>';
  expect(open(data).draft.begun).toEqual(EMAIL);
});

test('after the server has ended a session, only the same member gets drafts and unsaved text back', async () => {
  const words = 'qnWords writer file';
  storage.setItem(words, 'Dear Petra');
  open().draft.save(EMAIL);
  // The stash has to be made before the storage is cleared, as there would be nothing left to put
  // aside.
  stashDrafts('writer');
  await AsyncUtils.clear();

  // Another member gets nothing back, and the attempt must not use up the stash, because `writer`
  // still needs it below.
  restoreDrafts('somebody else');
  expect([open().draft.begun?.html, storage.getItem(words)]).toEqual([undefined, null]);
  restoreDrafts('writer');
  expect([open().draft.begun, storage.getItem(words)]).toEqual([EMAIL, 'Dear Petra']);
});
