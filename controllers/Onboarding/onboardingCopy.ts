/*
 * Picks the onboarding texts that fit what the member wants to use the app for. The answer from
 * getIntent is the key into a table of text sets, and an answer without an entry, or no answer,
 * leads to the invoice texts. Callers therefore get a full set in each case.
 */
import {getIntent} from './getIntent';
import {OnboardingIntentKeys} from './quiz';

/**
 * Also the base of the texts for tasks and the fallback, so a change here shows up there too.
 */
const invoices = {
  allowNotifications: 'Get notified when your client\npays an invoice or sends\na message',
  userCreatedCTA: 'CREATE YOUR FIRST INVOICE',
  editColorTitle: 'Brand your invoice',
  editServicesTitle: 'Now, list your services',
  finalStepTitle: 'Congrats on your first invoice!',
  finalStepSubTitle: 'You can add more services and customize with descriptions, images, a payment schedule...',
  finalStepSendTestCTA: 'SEND MYSELF A TEST INVOICE',
  finalStepCustomizeCTA: 'CUSTOMIZE YOUR INVOICE',
  testSentTitle: 'Your test file was emailed!',
  testSentSubTitle: 'Check your email and open the file to view\n the client experience.',
};

/**
 * For 'tasks', allowNotifications stands after the spread and so replaces the invoice text; the
 * other nine texts are shared.
 */
const copy = {
  [OnboardingIntentKeys.INVOICES]: invoices,
  [OnboardingIntentKeys.CONTRACTS]: {
    allowNotifications: 'Get notified when your\nclient eSigns a contract or\nsends a message',
    userCreatedCTA: 'CREATE YOUR FIRST CONTRACT',
    editColorTitle: 'Brand your contract',
    editServicesTitle: 'Add services that’ll be\ncovered by your contract',
    finalStepTitle: 'Your contract is ready\n...and you got an invoice too!',
    finalStepSubTitle: 'Sending an invoice can get you paid 3x faster. You can easily remove it.',
    finalStepSendTestCTA: 'SEND MYSELF A TEST CONTRACT',
    finalStepCustomizeCTA: 'CUSTOMIZE YOUR CONTRACT',
    testSentTitle: 'Your test file was emailed!',
    testSentSubTitle: 'Check this lawyer-prepared contract and see\nhow easy it is for clients to eSign it.',
  },
  [OnboardingIntentKeys.TASKS]: {
    ...invoices,
    allowNotifications: 'Get notified when it’s time\nfor something on your\nto-do list',
  },
};

/** An answer in the member's own words gets the texts for invoices. */
export const useOnboardingCopyByIntent = () => copy[getIntent() as keyof typeof copy] ?? invoices;
