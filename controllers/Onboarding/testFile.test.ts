/*
 * Follows the test file from the chosen intent to the created file, with a test server in place of
 * the real one. The tests set answers in the onboarding store, call the controller and then
 * compare the store, the saved guide data or the requests that the server received. Failures are
 * queued with failNext and dropNext just before the call that should meet them, so the order of
 * these lines matters.
 */
import {expect, test} from 'vitest';
import {connectFeatures} from '@/controllers/App/connectFeatures';
import {parseAmount} from '@/core/common/parseAmount';
import {PersistenceController} from '@/core/PersistenceController';
import {UserController} from '@/model/controllers/UserController';
import {serverWithMember} from '@/model/testing';
import {rootStore} from '@/stores/rootStore';
import {AlternateOnboardingController} from './AlternateOnboardingController';
import {QuizQuestionsKeys} from './quiz';
import {ensureTestFile} from './testFile';

const server = serverWithMember();
connectFeatures();
const store = rootStore.alternateOnboardingStore;
/**
 * A function, because the path contains the id of the member who is connected at the time of the
 * call.
 */
const template = (step: string) => `users/${rootStore.userStore.id}/onboarding_sequence/${step}`;

/**
 * Refreshes the member first, so that the entry is not taken from an older copy of the user.
 */
const guideData = async () => {
  const {userUiPersistences} = await UserController.refreshConnectedUser(true);
  return userUiPersistences?.find(({key}) => key === 'setupGuideData')?.value;
};

// The last row is an answer in the member's own words, which matches no known key and so leads to
// the invoice.
test.each([
  {intent: 'contracts', title: 'Contract'},
  {intent: 'tasks', title: 'Invoice'},
  {intent: 'everything at once', title: 'Invoice'},
])('a member who signs up for $intent gets the template "$title"', async ({intent, title}) => {
  store.setAlternateOnboardingData({intentData: {[QuizQuestionsKeys.SELECT_INTENT]: intent}});
  await AlternateOnboardingController.getOnboardingTemplate();
  expect(store.alternateOnboardingData.onboardingTemplate).toMatchObject({title});
});

test('a member who signed up for contracts gets a contract even after a restart of the app, until the logout', async () => {
  // Disposing the store drops the answer from memory, so the right template can be found only
  // through the intent that was kept on the device.
  const firstFile = async () => {
    store.dispose(); // as after a restart of the app
    await AlternateOnboardingController.getOnboardingTemplate();
    return store.alternateOnboardingData.onboardingTemplate;
  };
  store.setAlternateOnboardingData({
    intentData: {[QuizQuestionsKeys.SELECT_INTENT]: 'contracts'},
    companyName: 'Fern & Thread',
    password: 'Green!fern4',
  });
  await AlternateOnboardingController.alternateCreateUser(
    {email: 'robin@fern.example', fullName: 'Robin Field'},
    'form',
  );
  expect(await firstFile()).toMatchObject({title: 'Contract'});
  // Removes the kept intent. With no answer left in the store or on the device, the choice falls
  // back to the invoice.
  await PersistenceController.deleteAll();
  expect(await firstFile()).toMatchObject({title: 'Invoice'});
});

test("a template that didn't load is requested again, and the test file is created only once", async () => {
  await server.failNext(template('import_onboarding_flow_template'));
  await AlternateOnboardingController.getOnboardingTemplate();
  // getOnboardingTemplate logs the error and resolves, so the missing template is the only sign of
  // the failure.
  expect(store.alternateOnboardingData.onboardingTemplate).toBeUndefined();

  // Has to load the template itself before it can create the file.
  const id = await ensureTestFile();
  expect(await ensureTestFile()).toBe(id);
  // The id of the file is saved in the guide data together with that of its project.
  expect(await guideData()).toMatchObject({setupGuideTestFileId: id, testProjectId: expect.any(String)});
});

test('the test file contains the typed services and prices, and a failure resolves with false', async () => {
  // The first price is read as 1200. The empty one ends up as 0 in the file, so the amount
  // expected below is 1200 + 0 = 1200.
  const invoiceServices = [
    {displayName: 'Bridal bouquet', price: '$1,200'},
    {displayName: 'Table flowers', price: ''},
  ];
  store.setAlternateOnboardingData({invoiceServices});
  expect(await AlternateOnboardingController.updateInvoiceServices()).toBe(true);
  const {onboardingSmartFile} = store.alternateOnboardingData;
  const {blocks, variables} = onboardingSmartFile as unknown as Record<string, {type: string}[]>;
  expect(blocks.find(({type}) => type === 'services_block')).toMatchObject({
    content: {
      items: [
        {name: 'Bridal bouquet', price: 1200},
        {name: 'Table flowers', price: 0},
      ],
    },
  });
  expect(variables).toMatchObject([{value: {amount: 1200}}]);

  // The template is updated before a file is created, so this failure stops the attempt early and
  // the store keeps the very same file object.
  await server.failNext(template('update_onboarding_flow'));
  expect(await AlternateOnboardingController.updateInvoiceServices()).toBe(false);
  expect(store.alternateOnboardingData.onboardingSmartFile).toBe(onboardingSmartFile);

  // Here the update works and the creation fails. The call after it has to succeed, which shows
  // that a failed attempt doesn't block the next one.
  await server.failNext('flow/instance');
  expect(await AlternateOnboardingController.updateInvoiceServices()).toBe(false);
  expect(await AlternateOnboardingController.updateInvoiceServices()).toBe(true);
});

test.each([
  {change: 'the same prices', price: '$1,200', isSame: true},
  {change: 'another price', price: '$900', isSame: false},
])('after a lost response, a retry with $change uses the latest price', async ({price, isSame}) => {
  const sell = (price: string) => {
    store.setAlternateOnboardingData({invoiceServices: [{displayName: 'Bridal bouquet', price}]});
    return AlternateOnboardingController.updateInvoiceServices();
  };
  // Loaded beforehand, so that the attempt below goes straight to the update and the creation.
  await AlternateOnboardingController.getOnboardingTemplate();
  // The server handles the creation but its response is lost, and the failing pipeline request
  // makes the attempt end with false.
  await server.dropNext('flow/instance', {drop: 'afterwards'});
  await server.failNext('workspaces/pipeline');
  expect(await sell('$1,200')).toBe(false);

  expect(await sell(price)).toBe(true);
  const {variables} = store.alternateOnboardingData.onboardingSmartFile as unknown as Record<string, object[]>;
  // Expects 1200 in the first row and 900 in the second, so a file with the old price would be
  // noticed.
  expect(variables).toMatchObject([{value: {amount: parseAmount(price)}}]);
  const made = (await server.requests()).filter(({path}) => path.endsWith('flow/instance'));
  // With the same price, the file from the lost response is taken over, so one creation is enough.
  // With $900 that file would be outdated, and a second creation is needed.
  expect(made).toHaveLength(isSame ? 1 : 2);
});
