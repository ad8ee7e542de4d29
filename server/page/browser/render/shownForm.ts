/*
 * Provides a form that is only looked at: it starts empty and ignores what is entered.
 */
import type {Form} from './RenderContext';

export const shownForm = (freeTimes: Form['freeTimes'] = {}): Form => ({
  isShownOnly: true,
  entries: {},
  enter: () => {},
  freeTimes,
});
