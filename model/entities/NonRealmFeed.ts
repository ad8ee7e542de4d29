import {entityWith} from './base/entityWith';
import {always, derived, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import type {NonRealmFeedItem} from './NonRealmFeedItem';
import {NonRealmFeedItemManager} from './NonRealmFeedItemManager';

/** In the order of the server. */
export class NonRealmFeed extends entityWith({
  id: always<string>(),
  workspaceId: whenTruthy<string>(),
  items: derived<NonRealmFeedItem[]>(),
}) {
  protected relate(raw: RawRecord) {
    const sent = readRaw<RawRecord[]>(raw, 'feedItems');
    if (!sent) return;
    const feed_workspace_id = readRaw(raw, 'workspaceId') || this.workspaceId;
    this.items = NonRealmFeedItemManager.instance.createOrUpdateEntitiesNew(
      sent.map(item => ({...item, feed_workspace_id})),
    );
  }
}
