import {settings} from '../settings';

/** Browsers have no such dialog. A test can set that it was shown. */
export const requestReview = async () => settings.isReviewShown === true;
