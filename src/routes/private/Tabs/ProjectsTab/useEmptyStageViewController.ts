/*
 * Chooses what an empty stage shows. The hook starts from general texts and lays the entry for the
 * stage's type over them, then the contact form pitch where it applies. Buttons carry their own
 * handlers, which track the tap before they open something.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {PIPELINE} from '@/constants/AppConstants/PIPELINE';
import {PIPELINE_STAGES_TYPES} from '@/constants/DomainConstants/PIPELINE_STAGES_TYPES';
import {TestIds} from '@/constants/TestIds';
import {EventViewController} from '@/controllers/Projects/EventViewController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {CompanyController} from '@/model/controllers/CompanyController';
import {PipelineStagesController} from '@/model/controllers/PipelineStagesController';
import type {Shape} from '@/platform/svg/types';
import archive from '@/src/assets/illustrations/empty-archive.svg';
import completed from '@/src/assets/illustrations/empty-completed.svg';
import followUp from '@/src/assets/illustrations/empty-follow-up.svg';
import generic from '@/src/assets/illustrations/empty-generic.svg';
import inquiry from '@/src/assets/illustrations/empty-inquiry.svg';
import planning from '@/src/assets/illustrations/empty-planning.svg';
import proposalSent from '@/src/assets/illustrations/empty-proposal-sent.svg';
import proposalSigned from '@/src/assets/illustrations/empty-proposal-signed.svg';
import retainerPaid from '@/src/assets/illustrations/empty-retainer-paid.svg';
import {askForContactFormHelp} from './askForContactFormHelp';

/**
 * The finished content: image and texts are present, and only the button may be missing.
 */
interface EmptyStageContent {
  image: Shape;
  title: string;
  subtitle: string;
  button?: {text: string; testID: string; onPress(): void};
}

const PLAY = 'Play around and test Quillnest out.\nPsst, you can always delete it.';

const trackTap = (action: string, properties: Record<string, unknown>) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, properties);

const createProject = {
  text: 'CREATE PROJECT',
  testID: TestIds.GENERAL_NAVIGATION._STATE_CREATE_PROJECT_BUTTON,
  // Tracking comes first and the modal isn't awaited, so the tap is counted however the modal
  // ends.
  onPress() {
    trackTap('add_event_pipeline', {page: 'pipeline', source: 'empty_state'});
    void EventViewController.openCreateEventModal('pipeline empty state');
  },
};

const getContactForm = {
  text: 'GET CONTACT FORM',
  testID: TestIds.GENERAL_NAVIGATION._EMPTY_STATE_GET_CONTACT_FORM_BUTTON,
  onPress() {
    trackTap('request_contact_form_consultation', {page: 'pipeline'});
    void askForContactFormHelp();
  },
};

/**
 * Has no image, so the one of the inquiry stage stays when this is laid over it.
 */
const CONTACT_FORM_PITCH: Omit<EmptyStageContent, 'image'> = {
  title: 'Install the Contact Form and Get Instantly Notified',
  subtitle: 'Clients are 3x more likely to book if responded within 5mins.',
  button: getContactForm,
};

/**
 * Entries are partial: what they leave out comes from the general content. The active projects
 * have no image here and get the generic one, while the archive replaces image, title and subtitle
 * but has no button. The keys are pseudo stage ids and stage types together, so they must not
 * overlap.
 */
const CONTENT: Record<string, Partial<EmptyStageContent> | undefined> = {
  [PIPELINE.ACTIVE_PROJECTS._KEY]: {
    title: 'Get started with your first project',
    subtitle: PLAY,
    button: createProject,
  },
  [PIPELINE.ARCHIVED._KEY]: {
    image: archive,
    title: `No Projects in ${PIPELINE.ARCHIVED._TITLE}`,
    subtitle: PLAY,
  },
  [PIPELINE_STAGES_TYPES.inquiry]: {image: inquiry},
  [PIPELINE_STAGES_TYPES.followup]: {image: followUp},
  [PIPELINE_STAGES_TYPES.sent]: {image: proposalSent},
  [PIPELINE_STAGES_TYPES.signed]: {image: proposalSigned},
  [PIPELINE_STAGES_TYPES.paid]: {image: retainerPaid},
  [PIPELINE_STAGES_TYPES.inprogress]: {image: planning},
  [PIPELINE_STAGES_TYPES.closed]: {image: completed},
};

export function useEmptyStageViewController(stageId: string): EmptyStageContent {
  const stage = PipelineStagesController.getStageById(stageId);
  // Real stages are looked up by type, as their ids don't appear in CONTENT. An id without a
  // stage, or a stage without a type, is looked up by the id itself.
  const key = stage?.type ?? stageId;
  // With no connected company this is false as well, so the inquiry stage then shows the pitch.
  const hasContactForm = !!CompanyController.getConnectedCompany()?.contactForm;

  // The order matters, because later spreads win. For an inquiry stage without a contact form, the
  // image comes from CONTENT, and title, subtitle and button come from the pitch. For a type that
  // isn't in CONTENT the spread of undefined adds nothing, so the generic image and the texts with
  // the stage's name remain.
  return {
    image: generic,
    title: `No Projects in ${stage?.nameCaps ?? 'here'}`,
    subtitle: `Projects in the ${stage?.nameCaps ?? 'current'} stage will show here`,
    ...CONTENT[key],
    ...(key === PIPELINE_STAGES_TYPES.inquiry && !hasContactForm && CONTACT_FORM_PITCH),
  };
}
