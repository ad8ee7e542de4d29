import {managerOf} from './base/managerOf';
import {NonRealmCoverImage} from './NonRealmCoverImage';

export const NonRealmCoverImageManager = managerOf<NonRealmCoverImage>('CoverImage', () => NonRealmCoverImage);
