import type {CreativeType} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES';
import {EXTENDED_CREATIVE_TYPES_MAP} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES_MAP';
import {capitalizeFirstLetter} from '@/core/common/text';

/** A kind of creative business for whom a post is meant, or whose posts somebody follows. */
export type CreativeTag = Pick<CreativeType, 'type' | 'displayName'>;

/** The server names a tag by its type alone, and may know types that the app does not. */
export const tagOfType = (type: string): CreativeTag =>
  EXTENDED_CREATIVE_TYPES_MAP[type] ?? {type, displayName: capitalizeFirstLetter(type)};
