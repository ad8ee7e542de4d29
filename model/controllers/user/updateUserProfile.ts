/*
 * Sends the given profile fields of the member to the server and stores the user from the
 * response. A failure is logged and passed on to the caller.
 */
import {Log} from '@/core/Log';
import {UserService} from '@/core/UserService';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {ownId} from './ownId';

/**
 * A key that is missing here never reaches the server, even if the caller passes it.
 */
const PROFILE_KEYS = [
  'full_name',
  'about',
  'company_name',
  'company_type',
  'vendor_type',
  'other_company_type',
  'website_url',
  'instagram_url',
  'facebook_url',
  'pinterest_url',
  'affiliation_vdl',
  'affiliation_vdl_chapter',
  'profile_image',
  'company_icon_image',
  'city',
  'state',
  'country',
  'coordinates',
] as const;

type ProfileFields = Partial<Record<(typeof PROFILE_KEYS)[number], unknown>>;

export async function updateUserProfile(fields: ProfileFields) {
  // Only undefined counts as not given: `{city: '', state: undefined}` sends the empty city and
  // leaves out the state.
  const given = PROFILE_KEYS.filter(key => fields[key] !== undefined).map(key => [key, fields[key]]);
  try {
    const userId = ownId();
    const response = await UserService.updateUserProfile(userId, Object.fromEntries(given));
    Log.log('successfully updated user profile');
    return NonRealmUserManager.instance.createOrUpdateEntityNew(undefined, response);
  } catch (error) {
    Log.log('failed to update profile: ', error);
    throw error;
  }
}
