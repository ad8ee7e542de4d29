import {buildConfiguration} from '@/platform/buildConfiguration';

const {imageHostUrl, imageCloudName} = buildConfiguration;

/** The photo that every new member once got; it says no more than initials do. */
export const BAD_ASSETS = {_USER_IMAGE: `${imageHostUrl}/${imageCloudName}/image/upload/default-profile.png`} as const;
