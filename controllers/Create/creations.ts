import {Screens} from '@/constants/Screens';
import {CalendarViewController} from '@/controllers/Calendar/CalendarViewController';
import {createStandaloneContact} from '@/controllers/Contacts/contactForm';
import {openCreateEventModal} from '@/controllers/Projects/createProjectScreen';
import {showCreateFlowScreen} from '@/controllers/SmartFiles/showCreateFlowScreen';
import {openCreateTaskModal} from '@/controllers/Tasks/openTaskEditor';
import {TimeTrackerViewController} from '@/controllers/TimeTracker/TimeTrackerViewController';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import type {RouteName} from '@/navigation/ScreenProps';

export interface Creation {
  title: string;
  icon: string;
  /** What the analytics call it. */
  type: string;
  create(): unknown;
}

/** The templates of a kind of classic file; the project is chosen after that. */
const classicFile = (title: string, icon: string, type: string, name: RouteName, closeId: string): Creation => ({
  title,
  icon,
  type,
  create: () =>
    openModal({
      name,
      passProps: {data: {isOpeningStandaloneFile: true}},
      title,
      closeId,
      options: {modalPresentationStyle: 'pageSheet'},
    }),
});

const {PROPOSAL, AGREEMENT, INVOICE} = Screens.WORKSPACE_FILE;

export const creations = {
  project: {title: 'Project', icon: 'projects', type: 'project', create: () => openCreateEventModal('pipeline')},
  contact: {title: 'Contact', icon: 'person', type: 'contact', create: () => createStandaloneContact('pipeline')},
  meeting: {title: 'Meeting', icon: 'calendar', type: 'meeting', create: () => CalendarViewController.createMeeting()},
  task: {title: 'Task', icon: 'tasks', type: 'task', create: () => openCreateTaskModal()},
  trackTime: {
    title: 'Time tracker',
    icon: 'time-tracker',
    type: 'track_time',
    create: () => TimeTrackerViewController.instance.showTrackTimeSheet(),
  },
  smartInvoice: {
    title: 'Invoice',
    icon: 'invoice',
    type: 'invoice_smart_file',
    create: () => showCreateFlowScreen({isOpeningStandaloneFile: true, isGoToInvoiceDirectly: true}),
  },
  smartFile: {
    title: 'Smart file',
    icon: 'templates',
    type: 'flow',
    create: () => showCreateFlowScreen({isOpeningStandaloneFile: true}),
  },
  proposal: classicFile('Proposal', 'note', 'proposal', PrivateRoutes.ProposalAttachList, PROPOSAL.ATTACH_LIST._CLOSE),
  contract: classicFile(
    'Contract',
    'signature',
    'agreement',
    PrivateRoutes.AgreementAttachList,
    AGREEMENT.ATTACH_LIST._CLOSE,
  ),
  invoice: classicFile('Invoice', 'invoice', 'invoice', PrivateRoutes.InvoiceAttachList, INVOICE.ATTACH_LIST._CLOSE),
} satisfies Record<string, Creation>;
