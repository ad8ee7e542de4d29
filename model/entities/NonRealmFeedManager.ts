import {managerOf} from './base/managerOf';
import {NonRealmFeed} from './NonRealmFeed';

export const NonRealmFeedManager = managerOf<NonRealmFeed>('NonRealmFeed', () => NonRealmFeed);
