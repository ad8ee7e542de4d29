/*
 * Holds the versions of a file, their number and the active content. The plain fields are declared
 * in the call of `entityWith`, while `relate` and `derive` fill the two derived ones from the same
 * raw record.
 */
import {entityWith} from './base/entityWith';
import {always, derived, parts, whenNotNull} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import type {NonRealmActiveContent} from './NonRealmActiveContent';
import {NonRealmActiveContentManager} from './NonRealmActiveContentManager';
import type {NonRealmFileVersion} from './NonRealmFileVersion';
import {NonRealmFileVersionManager} from './NonRealmFileVersionManager';

export class NonRealmFileVersionContainer extends entityWith({
  id: always<string>(),
  draftEditable: whenNotNull<boolean>(),
  versions: parts<NonRealmFileVersion>(() => NonRealmFileVersionManager.instance),
  /** The number of versions of the file, including the one that the member is editing. */
  nVersions: derived<number>(),
  activeContent: derived<NonRealmActiveContent | null>(),
}) {
  protected relate(raw: RawRecord) {
    const content = readRaw<RawRecord>(raw, 'activeContent');
    // A record without content, or with null, leaves the current content in place.
    if (content) {
      const contents = NonRealmActiveContentManager.instance;
      this.activeContent = contents.createOrUpdateEntityWithNoId(content, this.activeContent);
    }
  }

  protected derive(raw: RawRecord) {
    const versions = readRaw<RawRecord[]>(raw, 'versions');
    const count = readRaw<number>(raw, 'nVersions');
    // The list wins over the count. Two listed versions give 3, because the one being edited isn't
    // in the list. A count of 0 is ignored, like a missing one.
    if (versions) {
      this.nVersions = versions.length + 1;
    } else if (count) {
      this.nVersions = count;
      if (this.versions?.length !== count) this.versions = [];
    }
  }
}
