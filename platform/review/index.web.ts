import {settings} from '../settings';

/** No browser has such a question; a setting says that it was shown. */
export const requestReview = async () => settings.isReviewShown === true;
