/*
 * Keeps the shared user entities and offers updates that don't come from a user record: email
 * signatures, referral campaign details and a chosen place. The signature update looks the user up
 * by id, whereas the other two change the entity passed in.
 */
import {NonRealmBaseManager} from './base/NonRealmBaseManager';
import type {RawRecord} from './base/RawRecord';
import {NonRealmEmailSignatureManager} from './NonRealmEmailSignatureManager';
import {NonRealmLocation} from './NonRealmLocation';
import {NonRealmUser} from './NonRealmUser';

type ReferralCampaign = {shortUrl?: string; commissionAmount?: number; discountAmountText?: string};
export type SavedPlace = {state?: string; city?: string; coordinates: [longitude: number, latitude: number]};

export class NonRealmUserManager extends NonRealmBaseManager<NonRealmUser> {
  static readonly instance = new NonRealmUserManager();
  readonly MODEL_NAME = 'NonRealmUser';

  getModelWrapper() {
    return NonRealmUser;
  }

  setEmailSignatures(user: {id?: string | null} | undefined, signatures: RawRecord[] | undefined) {
    const held = this.getById(user?.id);
    // Unknown users and missing signatures change nothing and return undefined; an empty list goes
    // on.
    if (!held || !signatures) return undefined;
    held.emailSignatures = NonRealmEmailSignatureManager.instance.createOrUpdateEntitiesNew(signatures);
    return held;
  }

  setReferralCampaignForUser(user: NonRealmUser, {shortUrl, commissionAmount, discountAmountText}: ReferralCampaign) {
    // A detail that the campaign lacks overwrites the old value with undefined.
    user.shareLink = shortUrl;
    user.commissionAmount = commissionAmount;
    user.discountText = discountAmountText;
  }

  /** The longitude comes first in the coordinates. */
  setUserLocation(user: NonRealmUser, {state, city, coordinates}: SavedPlace) {
    const [long, lat] = coordinates;
    // The location is built directly, without its manager, and gets its id from the coordinates:
    // [-73.9, 40.7] becomes "-73.9,40.7".
    user.location = Object.assign(new NonRealmLocation(), {id: `${long},${lat}`, state, city, long, lat});
  }
}
