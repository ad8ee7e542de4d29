import {buildConfiguration} from '@/platform/buildConfiguration';

const {imageHostUrl, imageCloudName} = buildConfiguration;

/** The photo that all new members used to get. The app shows the member's initials instead. */
export const BAD_ASSETS = {_USER_IMAGE: `${imageHostUrl}/${imageCloudName}/image/upload/default-profile.png`} as const;
