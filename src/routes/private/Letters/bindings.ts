import {nothing, notReady} from '@/src/routes/Binding';

export const lettersBindings = {
  NewComposer: {load: () => import('./Composer/ComposerScreen').then(module => module.ComposerScreen)},
  SessionPicker: {load: notReady, hasGestureRoot: true},
  LeadCapturePicker: {load: notReady, hasGestureRoot: true},
  EditLink: {load: notReady, hasGestureRoot: true},
  AttachmentList: {load: notReady, hasGestureRoot: true},
  AttachFiles: {load: notReady},
  AttachActionSheet: {load: notReady, hasGestureRoot: true},
  AddAttachmentToEmailActionSheet: {load: notReady, hasGestureRoot: true},
  SendEmptySubjectActionSheet: {load: notReady, hasGestureRoot: true},
  TemplateChooserList: {load: notReady},
  FeedMessage: {load: notReady},
  FeedEmailStats: {
    load: () => import('./FeedEmailStats/FeedEmailStatsScreen').then(module => module.FeedEmailStatsScreen),
    hasGestureRoot: true,
  },
  ScheduleEmail: {load: notReady, hasGestureRoot: true},
  CancelScheduleActionSheet: {
    load: () => import('./CancelSchedule/CancelScheduleActionSheet').then(module => module.CancelScheduleActionSheet),
    hasGestureRoot: true,
  },
  CancelScheduleFlowActionSheet: {load: notReady, hasGestureRoot: true},
  SessionDetails: {load: notReady},
  Inquiry: {load: notReady, hasGestureRoot: true},
  ThumbsDownActionSheet: {load: notReady, hasGestureRoot: true},
  AboutMagicDraftView: {load: notReady, hasGestureRoot: true},
  AboutMagicDraftTitle: {load: nothing},
  UseMagicDraftOverride: {load: notReady, hasGestureRoot: true},
  MagicDraftEditOptions: {load: notReady, hasGestureRoot: true},
} as const;
