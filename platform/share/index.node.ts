/** For tests. */
export const sharedTexts: string[] = [];

export const shareText = async (text: string) => void sharedTexts.push(text);
