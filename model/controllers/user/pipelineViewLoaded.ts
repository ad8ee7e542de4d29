import {Log} from '@/core/Log';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {UserService} from '@/core/UserService';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {UserStoreAccessors} from '../UserStoreAccessors';
import type {ConnectedUser} from './ConnectedUser';

export async function getAllEmailSignatures() {
  try {
    return await UserService.getAllEmailSignatures();
  } catch (error) {
    Log.log('getAllEmailSignatures err', JSON.stringify(error));
    return undefined;
  }
}

export const getUserShareLink = (userId: string) => UserService.getDefaultCampaign(userId);

/** What can wait until the projects are on screen. */
export function pipelineViewLoaded(user?: ConnectedUser) {
  if (!user?.id) return;
  loadSignatures().catch(error => Log.log('Error in getAllEmailSignatures: ', error));
  loadReferralCampaign(user, user.id).catch(error => Log.log('Error in getUserShareLink: ', error));
}

async function loadSignatures() {
  const signatures = (await getAllEmailSignatures())?.email_signatures as RawRecord[] | undefined;
  if (!signatures?.length) return;
  NonRealmUserManager.instance.setEmailSignatures(UserStoreAccessors.getConnectedUserEntity(), signatures);
}

async function loadReferralCampaign(user: ConnectedUser, userId: string) {
  const campaign = await getUserShareLink(userId);
  if (!campaign._short_url) return;
  NonRealmUserManager.instance.setReferralCampaignForUser(user, toCamelCaseKeys(campaign));
}
