/*
 * Builds the user object for Statsig from the member, the account, the company and the server's
 * configuration. Facts about sent invoices are looked up in the member's stored UI entries and
 * merged into the custom fields. The result is a new object, and the member isn't changed.
 */
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {Globals} from './Globals';
import type {GonConfig} from './getGonConfig';

type UiPersistence = {key: string; value?: unknown};

/** The signed-in member, or the response to a sign-up, which has the same fields. */
export type ExperimentUser = Partial<NonRealmUser>;

const noSurvey = {numberOfSentFilesBeforeTrigger: 0, isTriggered: false};

function invoiceFacts(entries: UiPersistence[] = []) {
  // The value of an entry is itself an object, so wasInvoiceSent needs a second `value` to reach
  // the flag.
  const entry = (key: string) => entries.find(held => held.key === key)?.value as {value?: unknown} | undefined;
  const wasSent = entry('wasInvoiceSent')?.value;
  // A missing survey entry spreads as nothing and leaves the defaults. Stored fields replace them
  // one by one.
  const survey = {...noSurvey, ...entry('paymentSurvey')};
  // A sent invoice with a file count of 1 and no triggered survey gives true. A count of 0 or 2
  // gives false.
  return {
    was_invoice_sent: wasSent,
    sent_invoice_in_first_file: !!wasSent && survey.numberOfSentFilesBeforeTrigger === 1 && !survey.isTriggered,
  };
}

/** Throws if the member has no account or company. */
export function statsigUser(user: ExperimentUser, gon: GonConfig) {
  const {account, company, abTests, featuresVariations, statsigStableId} = user;
  if (!account || !company) throw new Error('the user has no account or company');
  // A member without a value for the test gets false, so the field is always present.
  const variation = (name: string) => abTests?.[name] ?? false;

  // Spreading false or undefined adds no key, so the stable ID and the staging name are left out
  // when they don't apply. For has_smart_files an explicit false in the variations overrides the
  // account flag, because `??` skips only null and undefined. For has_legacy_files either flag is
  // enough to make it false.
  return {
    userID: user.id,
    email: user.email,
    customIDs: {account_id: account.id, ...(statsigStableId && {stableID: statsigStableId})},
    ...(!Globals.IS_PROD_ENV && !Globals.IS_DEBUG && {staging_env_name: gon.staging_env_name}),
    custom: {
      intent: user.userIntent,
      onboarding_start_device: user.onboardingContainer?.onboardingStartDevice,
      company_id: user.companyId || company.id,
      is_demo: user.qnUserType === 'demo',
      is_activated: user.isActivated,
      otam_group: user.otamGroup,
      verticalization_bucket: user.verticalizationBucket,
      verticalization_group_number: user.verticalizationGroupNumber,
      account_id: account.id,
      has_smart_files: featuresVariations?.oneFlowTemplates ?? Boolean(account.enableFlowFlag),
      has_legacy_files: !(featuresVariations?.flowsBlockFiles || account.blockFilesFlag),
      is_account_owner: user.isAccountOwner,
      company_type: company.type === 'other' ? company.otherCompanyType : company.type,
      is_nev: gon.non_event_company_type_enum?.includes(company.type ?? '') ?? false,
      is_active: user.isActive,
      company_vertical: company.companyVertical,
      is_pro: user.isPro,
      intent_infra_variation: variation('intentInfra'),
      account_setup_copy_variation: variation('accountSetupCopy'),
      cio_variant: variation('contractIntentOnboardingV2'),
      is_home_payments_poc_audience: variation('homePaymentsPoc'),
      ...invoiceFacts(user.userUiPersistences),
    },
  };
}
