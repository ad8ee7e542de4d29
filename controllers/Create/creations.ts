/*
 * Defines what a member can create, as entries with a title, an icon, a type for analytics and a
 * function that opens the matching screen. The entries hold no state and decide nothing about who
 * sees them; the menu picks from them. Controllers are called inside arrow functions, so nothing
 * is opened while the module loads.
 */
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {pushAttachFile} from '@/controllers/ClassicFiles/attachLists';
import {FILE_KINDS, type FileType} from '@/controllers/ClassicFiles/fileKinds';
import {createStandaloneContact} from '@/controllers/Contacts/contactForm';
import {openCreateEventModal} from '@/controllers/Projects/createProjectScreen';
import {openAttachList} from '@/controllers/SmartFiles/openAttachList';
import {showCreateFlowScreen} from '@/controllers/SmartFiles/showCreateFlowScreen';
import {openCreateTaskModal} from '@/controllers/Tasks/openTaskEditor';
import {TimeTrackerViewController} from '@/controllers/TimeTracker/TimeTrackerViewController';

export interface Creation {
  title: string;
  icon: string;
  /**
   * Sent to analytics as the chosen type, so a changed value splits the statistics of an entry.
   */
  type: string;
  create(): unknown;
}

/**
 * The type selects the title from FILE_KINDS and is also handed to pushAttachFile. The contract
 * entry therefore has the type "agreement".
 */
const classicFile = (type: FileType, icon: string): Creation => ({
  title: FILE_KINDS[type].title,
  icon,
  type,
  create: () => pushAttachFile(type, {isOpeningStandaloneFile: true}),
});

/**
 * Shared by two entries that look the same in the menu and in analytics but open different
 * screens.
 */
const SMART_FILE = {title: 'Smart file', icon: 'templates', type: 'flow'};

/**
 * satisfies checks the entries against Creation and still keeps their exact names, so a misspelt
 * name is a type error where it is used.
 */
export const creations = {
  project: {title: 'Project', icon: 'projects', type: 'project', create: () => openCreateEventModal('pipeline')},
  contact: {title: 'Contact', icon: 'person', type: 'contact', create: () => createStandaloneContact('pipeline')},
  meeting: {title: 'Meeting', icon: 'calendar', type: 'meeting', create: () => CalendarViewController.createMeeting()},
  task: {title: 'Task', icon: 'tasks', type: 'task', create: () => openCreateTaskModal()},
  trackTime: {
    title: 'Time tracker',
    icon: 'time-tracker',
    type: 'track_time',
    create: () => TimeTrackerViewController.showTrackTimeSheet(),
  },
  smartInvoice: {
    title: 'Invoice',
    icon: 'invoice',
    type: 'invoice_smart_file',
    // Opens the same flow screen as the smart file, but with the flag for going directly to the
    // invoice. Its own type keeps it apart from the classic invoice, which has the same title here
    // and the type "invoice".
    create: () => showCreateFlowScreen({isOpeningStandaloneFile: true, isGoToInvoiceDirectly: true}),
  },
  smartFile: {...SMART_FILE, create: () => showCreateFlowScreen({isOpeningStandaloneFile: true})},
  /** Members without template folders start from a list of smart files instead. */
  listedSmartFile: {...SMART_FILE, create: () => openAttachList(undefined, {isOpeningStandaloneFile: true})},
  proposal: classicFile('proposal', 'note'),
  contract: classicFile('agreement', 'signature'),
  invoice: classicFile('invoice', 'invoice'),
} satisfies Record<string, Creation>;
