import {supportChat} from '@/platform/integrations/supportChat';

/** Opens the support chat with a message that only has to be sent. */
export const openIntercomMessageComposer = (text: string) => void supportChat.openComposer(text);
