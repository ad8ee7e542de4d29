import type {ShareOptions} from './types';

/** For tests. */
export const sharedTexts: string[] = [];

export const shareText = async (text: string, _options?: ShareOptions) => void sharedTexts.push(text);
