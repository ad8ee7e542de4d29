import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {CloudinaryImage} from '@/core/CloudinaryImage';
import {parseDate} from '@/core/date/parseDate';
import {FirebaseController} from '@/core/FirebaseController';
import {Log} from '@/core/Log';
import {activityMappings, getProperty} from './activityOf';
import {entityWith} from './base/entityWith';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {feedItemFields} from './feedItemFields';
import {NonRealmFileAttachmentManager} from './NonRealmFileAttachmentManager';
import type {NonRealmFlow} from './NonRealmFlow';

const SENT_BY_SERVICE = 2;

export class NonRealmFeedItem extends entityWith(feedItemFields) {
  /** Rejects activities for which the app has no text. */
  static accepts(raw: RawRecord) {
    if (raw.type !== 'activity') return true;
    const data = readRaw<RawRecord>(raw, 'data');
    const objectType = readRaw(data, 'objectType');
    const actionType = readRaw(data, 'actionType');
    const isNamed = Boolean(objectType && actionType);
    const isKnown = isNamed && Boolean(activityMappings(data));
    if (!isKnown) {
      Log.log(`Error: Invalid activity data${isNamed ? ' (2)' : ''}`, objectType, actionType, readRaw(raw, 'id'));
    }
    return isKnown;
  }

  protected relate(raw: RawRecord) {
    const files = readRaw<RawRecord[]>(raw, 'data.files');
    if (!files) return;
    const origin = {feed_item_id: this.id, workspace_id: readRaw(raw, 'feedWorkspaceId')};
    this.files = NonRealmFileAttachmentManager.instance.createOrUpdateEntitiesNew(
      files.map(file => ({...file, ...origin})),
    );
  }

  protected derive(raw: RawRecord) {
    const file = readRaw<RawRecord>(raw, 'data.workspaceFiles.0') || readRaw<RawRecord>(raw, 'data.workspaceFile');
    if (file) {
      this.workspaceId = readRaw(file, 'workspaceId');
      this.workspaceFileId = readRaw(file, 'id');
      this.workspaceFileType = readRaw(file, 'fileType');
      this.workspaceFileTitle = readRaw(file, 'fileTitle');
    }
    const smartFile = this.type === 'workspace_flow_email' && readRaw<RawRecord>(raw, 'data');
    if (smartFile) {
      this.flowId = readRaw(smartFile, 'id');
      this.title = readRaw(smartFile, 'title');
      this.status = readRaw(smartFile, 'status');
    }
  }

  get sentOn() {
    return this.originDate ?? parseDate(this.createdAt ?? '') ?? new Date();
  }

  get inquiryData() {
    return this.type === 'new_inquiry' ? this.data : undefined;
  }

  getProperty = getProperty;

  getActivityParam(key: string) {
    if (!this.activityParams) FirebaseController.firebaseRecordError('FeedItem getActivityParam is not here');
    return this.activityParams?.find(param => param.key === key)?.value;
  }

  activityParamsToHash() {
    return Object.fromEntries((this.activityParams ?? []).map(({key, value}) => [key, value]));
  }

  isQNGenerated() {
    return Boolean(this.systemGenerated) || this.emailTypeCd === SENT_BY_SERVICE;
  }

  /** `size` is the width and height of the thumbnails. */
  getItemsArray({size, flowGetter}: {size: number; flowGetter?: (id: string) => SentFlow | null | undefined}) {
    return [
      ...this.attachedFile(flowGetter),
      ...(this.files ?? []).map(data => ({type: WORKSPACE_FILES._FILE, data})),
      ...(this.images ?? []).map(image => ({type: WORKSPACE_FILES._IMAGE, data: image.toObject(size)})),
    ];
  }

  private attachedFile(flowGetter?: (id: string) => SentFlow | null | undefined) {
    if (this.workspaceFileId) {
      const data = {id: this.workspaceFileId, type: this.workspaceFileType, name: this.workspaceFileTitle};
      return [{type: WORKSPACE_FILES._QN_FILE, data}];
    }
    const flow = this.flowId ? flowGetter?.(this.flowId) : null;
    if (!flow) return [];
    const data = {
      id: this.flowId,
      type: WORKSPACE_FILES._FLOW,
      name: flow.title,
      iconImageUrl: thumbnailUrl(flow.thumbnailImage),
    };
    return [{type: WORKSPACE_FILES._FLOW, data}];
  }
}

type SentFlow = Pick<NonRealmFlow, 'title' | 'thumbnailImage'>;

function thumbnailUrl(image: SentFlow['thumbnailImage']) {
  if (!image) return undefined;
  const {cloudinaryPublicId, url, originalUrl, positionH, positionW, positionX, positionY} = image;
  return new CloudinaryImage(cloudinaryPublicId, url, originalUrl)
    .crop(positionH, positionW, positionX, positionY)
    .toUrl();
}
