import {Navigation} from '@/platform/navigation';
import {BuilderSheetScreen} from './Builder';
import {Gallery} from './Gallery';
import {gallerySheets} from './Sheets';

/** Returns the gallery, and registers the screens that it opens itself. They aren't in the app's list of routes. */
export function loadGallery() {
  for (const [name, component] of Object.entries({'gallery/builder': BuilderSheetScreen, ...gallerySheets})) {
    Navigation.registerComponent(name, async () => component);
  }
  return Gallery;
}
