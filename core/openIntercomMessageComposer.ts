import {supportChat} from '@/platform/integrations/supportChat';

/** Opens the support chat with this text already entered, so that the member only has to send it. */
export const openIntercomMessageComposer = (text: string) => void supportChat.openComposer(text);
