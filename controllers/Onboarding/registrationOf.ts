/*
 * Merges the details from a form or a social account with the stored onboarding answers into one
 * registration request.
 */
import type {rootStore} from '@/stores/rootStore';

type Answers = typeof rootStore.alternateOnboardingStore.alternateOnboardingData;

interface SocialAccountFacts {
  ssoToken: string;
  ssoType: string;
  idToken: string;
  photo?: string;
  appleId?: string;
}

export type NewMember = {email?: string; fullName?: string} & Partial<SocialAccountFacts>;

/**
 * The details in the first argument win over the answers, and an empty string counts as given,
 * because ?? replaces only null and undefined. The presence of ssoToken alone decides whether
 * is_sso and is_firebase are true.
 */
export function registrationOf(
  {email, fullName, ssoToken, ssoType, idToken, photo, appleId}: NewMember,
  answers: Answers,
) {
  const {industry} = answers;
  return {
    company_name: answers.companyName,
    company_type: industry?.type ?? '',
    email: email ?? answers.email,
    name: fullName ?? answers.fullName,
    password: answers.password,
    registration_variant: 'mobile_onboarding',
    company_other: industry?.type === 'other' ? industry.displayName : '',
    is_sso: !!ssoToken,
    auth_token: ssoToken ?? '',
    id_token: idToken ?? '',
    auth_code: ssoToken ?? '',
    sso_type: ssoType ?? '',
    is_firebase: !!ssoToken,
    mobile_onboarding: true,
    apple_id: appleId ?? '',
    profile_image: photo ?? '',
    is_fullstory_record_enabled: answers.fullStory || null,
  };
}
