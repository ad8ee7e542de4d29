import type {CreativeTag} from './creativeTags';

const SEPARATORS = /[\s,\\.]+/;
/** Shorter words must be a whole name, like "dj". */
const MIN_PART_LENGTH = 4;

function isMeant({displayName}: CreativeTag, word: string) {
  const name = displayName.toLowerCase();
  return name.split(' / ').includes(word) || (word.length >= MIN_PART_LENGTH && name.includes(word));
}

/** Returns each type only once, so that a removed tag doesn't come back. */
export class TaggingController {
  private readonly recognised = new Set<string>();

  constructor(private readonly list: readonly CreativeTag[]) {}

  hit(text: string): CreativeTag | undefined {
    for (const word of text.toLowerCase().split(SEPARATORS)) {
      const tag = this.list.find(each => !this.recognised.has(each.type) && isMeant(each, word));
      if (!tag) continue;
      this.recognised.add(tag.type);
      return tag;
    }
  }
}
