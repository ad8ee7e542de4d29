import type {CreativeType} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES';
import {EXTENDED_CREATIVE_TYPES_MAP} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES_MAP';
import {capitalizeFirstLetter} from '@/core/common/text';

/** A type of creative business. A post is tagged with the types that it looks for, and members follow such tags. */
export type CreativeTag = Pick<CreativeType, 'type' | 'displayName'>;

/** The server returns only the type of a tag, and may have types that are missing in the app's list. */
export const tagOfType = (type: string): CreativeTag =>
  EXTENDED_CREATIVE_TYPES_MAP[type] ?? {type, displayName: capitalizeFirstLetter(type)};
