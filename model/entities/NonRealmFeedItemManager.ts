import {managerOf} from './base/managerOf';
import {NonRealmFeedItem} from './NonRealmFeedItem';

export const NonRealmFeedItemManager = managerOf<NonRealmFeedItem>('NonRealmFeedItem', () => NonRealmFeedItem);
