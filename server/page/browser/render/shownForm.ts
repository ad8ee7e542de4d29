import type {Form} from './RenderContext';

/** The form of a file that is only looked at. */
export const shownForm = (freeTimes: Form['freeTimes'] = {}): Form => ({
  isShownOnly: true,
  entries: {},
  enter: () => {},
  freeTimes,
});
