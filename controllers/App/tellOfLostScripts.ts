import {notices} from '@/navigation/notices';
import {onLostScript} from '@/platform/uncaughtErrors';

// The missing script belongs to the tool, sheet or step that the member has just tried to open.
onLostScript(() => notices.error('This could not be opened. Check your connection and try again.'));
