import {notices} from '@/navigation/notices';
import {onLostScript} from '@/platform/uncaughtErrors';

// The tool, the sheet or the step that the member has just asked for.
onLostScript(() => notices.error('This could not be opened. Check your connection and try again.'));
