import type {Form} from './RenderContext';

/** The form of a file that can be read, but not filled in. */
export const shownForm = (freeTimes: Form['freeTimes'] = {}): Form => ({
  isShownOnly: true,
  entries: {},
  enter: () => {},
  freeTimes,
});
