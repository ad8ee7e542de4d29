/**
 * Maps the name of each email screen or sheet to a `load` function that resolves to its React
 * component. The modules are reached through dynamic `import()`, so importing this table runs none
 * of them; a module is evaluated when its loader is first called, and later calls reuse it. A
 * loader's promise rejects if its import fails, and nothing here catches that. `as const` keeps
 * the keys and loader types exact for code that derives types from the table.
 */
export const emailsBindings = {
  NewComposer: {
    // Only the first result is used. The editor is imported for its effect on the module cache: it
    // is ready by the time the composer component is handed over. If either import fails, the
    // whole load fails.
    async load() {
      // The editor's module is as large as the screen's, so both are loaded at the same time.
      const [{ComposerScreen}] = await Promise.all([
        import('./Composer/ComposerScreen'),
        import('@/platform/richTextEditor/RichTextEditor'),
      ]);
      return ComposerScreen;
    },
  },
  SessionPicker: {
    // `import()` resolves to the module object, not to the component, so `then` picks the named
    // export. Renaming that export means changing it here too.
    load: () =>
      import('./SessionPicker/SessionPickerActionSheetScreen').then(module => module.SessionPickerActionSheetScreen),
  },
  LeadCapturePicker: {
    load: () =>
      import('./LeadCapturePicker/LeadCapturePickerActionSheetScreen').then(
        module => module.LeadCapturePickerActionSheetScreen,
      ),
  },
  EditLink: {
    load: () => import('./EditLink/EditLinkScreen').then(module => module.EditLinkScreen),
  },
  AttachmentList: {
    load: () =>
      import('./AttachmentList/AttachmentListActionSheetScreen').then(module => module.AttachmentListActionSheetScreen),
  },
  AttachFiles: {
    load: () => import('./AttachFiles/AttachFilesScreen').then(module => module.AttachFilesScreen),
  },
  AttachActionSheet: {
    load: () => import('./AttachSheets/AttachActionSheet').then(module => module.AttachActionSheet),
  },
  AddAttachmentToEmailActionSheet: {
    load: () =>
      import('./AttachSheets/AddAttachmentToEmailActionSheet').then(module => module.AddAttachmentToEmailActionSheet),
  },
  SendEmptySubjectActionSheet: {
    load: () =>
      import('./SendEmptySubject/SendEmptySubjectActionSheet').then(module => module.SendEmptySubjectActionSheet),
  },
  TemplateChooserList: {
    load: () => import('./TemplateChooser/TemplateChooser').then(module => module.TemplateChooser),
  },
  FeedMessage: {load: () => import('./FeedMessage/FeedMessageScreen').then(module => module.FeedMessageScreen)},
  FeedEmailStats: {
    load: () => import('./FeedEmailStats/FeedEmailStatsScreen').then(module => module.FeedEmailStatsScreen),
  },
  ScheduleEmail: {
    load: () => import('./ScheduleEmail/ScheduleEmailActionSheet').then(module => module.ScheduleEmailActionSheet),
  },
  CancelScheduleActionSheet: {
    load: () => import('./CancelSchedule/CancelScheduleActionSheet').then(module => module.CancelScheduleActionSheet),
  },
  CancelScheduleFlowActionSheet: {
    load: () =>
      import('./CancelSchedule/CancelScheduleFlowActionSheet').then(module => module.CancelScheduleFlowActionSheet),
  },
  SessionDetails: {
    // The key need not match the component's name: `SessionDetails` resolves to
    // `SchedulingSessionDetailsView`. Callers depend on the key alone.
    load: () =>
      import('./SessionDetails/SchedulingSessionDetailsView').then(module => module.SchedulingSessionDetailsView),
  },
  Inquiry: {
    load: () => import('./Inquiry/InquiryScreen').then(module => module.InquiryScreen),
  },
  ThumbsDownActionSheet: {
    // The free-text page is imported statically by this sheet, so it arrives with the same load
    // and needs no entry of its own.
    load: () => import('./ThumbsDown/ThumbsDownActionSheet').then(module => module.ThumbsDownActionSheet),
  },
  AboutMagicDraftView: {
    load: () => import('./AboutMagicDraft/AboutMagicDraftView').then(module => module.AboutMagicDraftView),
  },
  AboutMagicDraftTitle: {
    load: () => import('./AboutMagicDraft/AboutMagicDraftTitle').then(module => module.AboutMagicDraftTitle),
  },
  UseMagicDraftOverride: {
    load: () => import('./MagicDraft/UseMagicDraftOverride').then(module => module.UseMagicDraftOverride),
  },
  MagicDraftEditOptions: {
    load: () => import('./MagicDraft/MagicDraftEditOptions').then(module => module.MagicDraftEditOptions),
  },
} as const;
