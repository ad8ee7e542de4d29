/*
 * Requests the connected member's referral link and turns the server's answer into plain values
 * that the referral code can use without further checks for missing fields.
 */
import {Log} from '@/core/Log';
import {UserController} from '@/model/controllers/UserController';

export interface ReferralLinkData {
  name: string;
  firstName: string;
  /** In the server's words, such as "50% off". */
  discountAmountText: string;
  shortUrl: string;
  maxCommissionAmount: number;
}

/** Resolves with undefined if there is no link or the request fails. */
export async function fetchCampaign(): Promise<ReferralLinkData | undefined> {
  try {
    const {id, name, firstName} = UserController.getConnectedUser();
    const response = await UserController.getUserShareLink(id ?? '');
    const {_short_url, discount_amount_text, max_commission_amount} = response as Record<string, unknown>;
    // Without a link there is nothing to share, so the other fields don't matter.
    if (!_short_url) return;
    // Missing values become an empty text or 0. The fallback comes before `String`, which would
    // otherwise turn a missing discount into the text "undefined".
    return {
      name: name ?? '',
      firstName: firstName ?? '',
      discountAmountText: String(discount_amount_text ?? ''),
      shortUrl: String(_short_url),
      maxCommissionAmount: Number(max_commission_amount ?? 0),
    };
  } catch (error) {
    Log.log('fetchReferralData error: ', error);
  }
}
