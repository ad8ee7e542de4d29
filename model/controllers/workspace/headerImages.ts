/*
 * Builds the header images of a project from its event's Cloudinary picture, one small and
 * blurred, the other wide and sharp. Both functions share the lookup of the picture and the
 * shading, and return undefined for a project without an event.
 */
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {CloudinaryImage} from '@/core/CloudinaryImage';
import type {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';
import {IS_IPHONE} from '@/platform/device';

type PlainEvent = {cloudinaryPublicId?: string | null; url?: string | null};
/** In the rows of lists, the event is a plain object. */
type WithEvent = Pick<NonRealmWorkspace, 'event'> | {event?: PlainEvent | null};

const SHADE = '00000099';
const BLURRED = {width: 100, blur: 300};
const IPHONE_WIDTH = 825;

function getCloudinaryImage(workspace?: WithEvent | null) {
  const event = workspace?.event;
  if (!event) return undefined;
  // Event entities build their image themselves. Plain objects lack this method, so theirs is made
  // from the public id, and without one there is no image.
  if ('cloudinaryImage' in event) return event.cloudinaryImage(true);
  return event.cloudinaryPublicId
    ? new CloudinaryImage(event.cloudinaryPublicId, (event as PlainEvent).url)
    : undefined;
}

const shaded = (image: CloudinaryImage, width: number) => image.width(width).gradient(undefined, '-1.0', SHADE);

/** Blurred, for the background of a project's header. */
export function getSmallImage(workspace?: WithEvent | null) {
  const image = getCloudinaryImage(workspace);
  return image && shaded(image, BLURRED.width).scale().blur(BLURRED.blur).JPG();
}

export function getHighDefImage(workspace?: WithEvent | null) {
  const image = getCloudinaryImage(workspace);
  // Other devices get one and a half times the screen's width, rounded down to a whole number: 411
  // gives 616.
  const width = IS_IPHONE ? IPHONE_WIDTH : Math.floor(SCREEN._WIDTH * 1.5);
  return image && shaded(image, width).fill().highDpr().JPG();
}
