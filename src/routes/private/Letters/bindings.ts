/**
 * Maps the name of each screen to a `load` function that imports the screen's module on demand and
 * resolves to the component itself, not to the module object. Nothing is imported when this table
 * is read: a module is fetched and run at the first `load` call, and later calls get the cached
 * module. A failed import rejects the promise, as no entry catches errors. `as const` keeps the
 * exact keys and the literal `true` in the type, and makes the entries readonly.
 */
export const lettersBindings = {
  NewComposer: {
    // Both imports start at once, and the screen is returned only when both are done. The editor's
    // exports are dropped, because its import is here just to have the module ready. If either
    // import fails, the whole load rejects, so the composer isn't returned without its editor.
    async load() {
      // The editor weighs as much as the screen, so both come side by side.
      const [{ComposerScreen}] = await Promise.all([
        import('./Composer/ComposerScreen'),
        import('@/platform/letterEditor/LetterEditor'),
      ]);
      return ComposerScreen;
    },
  },
  SessionPicker: {
    load: () =>
      import('./SessionPicker/SessionPickerActionSheetScreen').then(module => module.SessionPickerActionSheetScreen),
    hasGestureRoot: true,
  },
  LeadCapturePicker: {
    load: () =>
      import('./LeadCapturePicker/LeadCapturePickerActionSheetScreen').then(
        module => module.LeadCapturePickerActionSheetScreen,
      ),
    hasGestureRoot: true,
  },
  EditLink: {
    load: () => import('./EditLink/EditLinkScreen').then(module => module.EditLinkScreen),
    hasGestureRoot: true,
  },
  AttachmentList: {
    load: () =>
      import('./AttachmentList/AttachmentListActionSheetScreen').then(module => module.AttachmentListActionSheetScreen),
    hasGestureRoot: true,
  },
  AttachFiles: {
    // An entry without `hasGestureRoot` lacks the key altogether, so code that reads it from such
    // an entry gets `undefined`, not `false`.
    load: () => import('./AttachFiles/AttachFilesScreen').then(module => module.AttachFilesScreen),
  },
  AttachActionSheet: {
    load: () => import('./AttachSheets/AttachActionSheet').then(module => module.AttachActionSheet),
    hasGestureRoot: true,
  },
  AddAttachmentToEmailActionSheet: {
    load: () =>
      import('./AttachSheets/AddAttachmentToEmailActionSheet').then(module => module.AddAttachmentToEmailActionSheet),
    hasGestureRoot: true,
  },
  SendEmptySubjectActionSheet: {
    load: () =>
      import('./SendEmptySubject/SendEmptySubjectActionSheet').then(module => module.SendEmptySubjectActionSheet),
    hasGestureRoot: true,
  },
  TemplateChooserList: {
    load: () => import('./TemplateChooser/TemplateChooser').then(module => module.TemplateChooser),
  },
  FeedMessage: {load: () => import('./FeedMessage/FeedMessageScreen').then(module => module.FeedMessageScreen)},
  FeedEmailStats: {
    load: () => import('./FeedEmailStats/FeedEmailStatsScreen').then(module => module.FeedEmailStatsScreen),
    hasGestureRoot: true,
  },
  ScheduleEmail: {
    load: () => import('./ScheduleEmail/ScheduleEmailActionSheet').then(module => module.ScheduleEmailActionSheet),
    hasGestureRoot: true,
  },
  CancelScheduleActionSheet: {
    load: () => import('./CancelSchedule/CancelScheduleActionSheet').then(module => module.CancelScheduleActionSheet),
    hasGestureRoot: true,
  },
  CancelScheduleFlowActionSheet: {
    // A module of its own, so loading the other cancel sheet from the same folder doesn't load
    // this one.
    load: () =>
      import('./CancelSchedule/CancelScheduleFlowActionSheet').then(module => module.CancelScheduleFlowActionSheet),
    hasGestureRoot: true,
  },
  SessionDetails: {
    // The key and the component's name differ here, so a search for one doesn't find the other.
    load: () =>
      import('./SessionDetails/SchedulingSessionDetailsView').then(module => module.SchedulingSessionDetailsView),
    hasGestureRoot: true,
  },
  Inquiry: {
    load: () => import('./Inquiry/InquiryScreen').then(module => module.InquiryScreen),
    hasGestureRoot: true,
  },
  ThumbsDownActionSheet: {
    load: () => import('./ThumbsDown/ThumbsDownActionSheet').then(module => module.ThumbsDownActionSheet),
    hasGestureRoot: true,
  },
  AboutMagicDraftView: {
    load: () => import('./AboutMagicDraft/AboutMagicDraftView').then(module => module.AboutMagicDraftView),
    hasGestureRoot: true,
  },
  AboutMagicDraftTitle: {
    load: () => import('./AboutMagicDraft/AboutMagicDraftTitle').then(module => module.AboutMagicDraftTitle),
  },
  UseMagicDraftOverride: {
    load: () => import('./MagicDraft/UseMagicDraftOverride').then(module => module.UseMagicDraftOverride),
    hasGestureRoot: true,
  },
  MagicDraftEditOptions: {
    load: () => import('./MagicDraft/MagicDraftEditOptions').then(module => module.MagicDraftEditOptions),
    hasGestureRoot: true,
  },
} as const;
