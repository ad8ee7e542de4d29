import {Navigation} from '@/platform/navigation';
import {BuilderSheetScreen} from './Builder';
import {Gallery} from './Gallery';
import {gallerySheets} from './Sheets';

/** Gives the gallery, and names to what it opens itself: the app has none for that. */
export function loadGallery() {
  for (const [name, component] of Object.entries({'gallery/builder': BuilderSheetScreen, ...gallerySheets})) {
    Navigation.registerComponent(name, async () => component);
  }
  return Gallery;
}
