/*
 * Fetches the member's email signatures and referral link once the projects are shown, and stores
 * both on the member's entity. The two loads run side by side, and a failure of one is logged
 * without stopping the other. `getShareLink` uses the stored link first and falls back to the same
 * campaign request.
 */
import {Log} from '@/core/Log';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {UserService} from '@/core/UserService';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {UserStoreAccessors} from '../UserStoreAccessors';
import type {ConnectedUser} from './ConnectedUser';
import {ownId} from './ownId';

export async function getAllEmailSignatures() {
  try {
    // The await is needed: without it, a rejection would bypass the catch below.
    return await UserService.getAllEmailSignatures();
  } catch (error) {
    Log.log('getAllEmailSignatures err', JSON.stringify(error));
    return undefined;
  }
}

export const getUserShareLink = (userId: string) => UserService.getDefaultCampaign(userId);

/** Loads data that isn't needed before the projects are on the screen. */
export function pipelineViewLoaded(user?: ConnectedUser) {
  if (!user?.id) return;
  loadSignatures().catch(error => Log.log('Error in getAllEmailSignatures: ', error));
  loadReferralCampaign(user.id).catch(error => Log.log('Error in getUserShareLink: ', error));
}

async function loadSignatures() {
  const signatures = (await getAllEmailSignatures())?.email_signatures as RawRecord[] | undefined;
  // An empty or failed response leaves the stored signatures as they are.
  if (!signatures?.length) return;
  NonRealmUserManager.instance.setEmailSignatures(UserStoreAccessors.getConnectedUserEntity(), signatures);
}

async function loadReferralCampaign(userId: string) {
  const campaign = await getUserShareLink(userId);
  // Looked up after the request, so the campaign goes to the entity present at that time.
  const member = UserStoreAccessors.getConnectedUserEntity();
  if (!campaign._short_url) return undefined;
  if (member) NonRealmUserManager.instance.setReferralCampaignForUser(member, toCamelCaseKeys(campaign));
  // Returned even if no entity is there to store it, so `getShareLink` still gets its link.
  return campaign._short_url;
}

/** Loaded here if necessary, because a push message can need it before `pipelineViewLoaded` has run. */
export const getShareLink = async () =>
  UserStoreAccessors.getConnectedUserEntity()?.shareLink ?? loadReferralCampaign(ownId());
