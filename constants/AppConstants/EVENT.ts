/**
 * Gathers the app's event names in a tree by feature, so that sender and listener share one
 * string. Spelling varies between dotted, camel-case and snake-case forms, so a name can't be
 * derived from its path. Some leaves aren't event names: CROP holds a 1500 by 500 size (3:1), and
 * _MSG_SAVE_IMAGE and _MSG_SAVE_PROJECT hold readable text. Under WORKSPACE_FILE, INBOUND strings
 * start with 'qn_app_' and OUTBOUND ones with 'file_', which keeps the two directions apart even
 * for _VALIDATE_AGREEMENT, present in both. _COMMUNITY is a string, whereas COMMUNITY is a group;
 * one underscore decides which you get.
 */
export const EVENT = {
  WEBVIEW: {
    _WEBVIEW_NOT_RESPONDING: 'webview_not_responding',
    _WEBVIEW_DESTROYED: 'webview_destroyed',
    _REVIVE_COMPLETED: 'revive_completed',
  },
  FLOW: {
    _GENERATE_OR_UPDATE_URL: 'event.flow.generate.or.update.url',
    _SEND_TEST_FLOW_BUTTON: 'flow.builder.preview.send.test.flow.button',
    _PAYMENT_ACTIONS_ERROR: 'event.flow.payment.action.error',
    _SERVER_ERROR: 'event.flow.server.error',
    _CHANGE_TAKEN: 'event.flow.change.taken',
  },
  PROJECT: {
    EDIT: {
      FIELD: {
        _SELECT_TYPE: 'event.project.edit.field.select.type',
        _SELECT_LEAD_SOURCE: 'event.project.edit.field.select.lead.source',
        _SELECT_LOCATION: 'event.project.edit.field.select.location',
        _SELECT_TIMEZONE: 'event.project.edit.field.select.timezone',
        SELECT_DATE: {
          START: {
            _DATE: 'event.project.edit.select.date.start.date',
            _TIME: 'event.project.edit.select.date.start.time',
          },
          END: {
            _DATE: 'event.project.edit.select.date.end.date',
            _TIME: 'event.project.edit.select.date.end.time',
          },
        },
      },
      _CLOSE_SCREEN: 'edit.project.event.close.screen',
      _UPDATE_STATE: 'edit.project.event.update.state',
      _CHANGE_ERROR_STATE: 'edit.project.event.change.error.state',
      IMAGE_SAVING: {
        _UPDATED_EVENT: 'edit.project.image.saving.updated.event',
        _STATE_UPLOADING_IMAGE: 'uploading.image',
        _STATE_IMAGE_UPLOADED: 'image.uploaded',
        _STATE_LIBRARY_IMAGE_READY: 'library.image.ready',
        _STATE_EVENT_IMAGE_SAVED: 'event.image.saved',
        _STATE_SAVE_DETAILS_COMPLETE: 'edit.project.image.saving.event.save.complete',
      },
      NOTIFICATION: {
        _MSG_UPLOAD_PROGRESS: 'msg_upload_progress',
        _MSG_ERROR: 'msg_error',
        _MSG_SAVE_IMAGE: 'Saving image to library...',
        _MSG_SAVE_PROJECT: 'Saving project...',
      },
      CROP: {
        _COVER_IMAGE_CROP_WIDTH: 1500,
        _COVER_IMAGE_CROP_HEIGHT: 500,
      },
    },
  },
  LOADING: {
    _DISMISS: 'event.loading.dismiss',
  },
  ONBOARDING: {
    _SCALE_DOWN_IMAGE: 'event.onboarding.scale.down.image',
    _SCALE_UP_IMAGE: 'event.onboarding.scale.up.image',
    _SHOW_NUMBER: 'event.onboarding.show.number',
    _HIDE_NUMBER: 'event.onboarding.hide.number',
    _SCALE_UP_AND_EXPAND: 'event.onboarding.scale.up.and.expand',
    _SCALE_DOWN_AND_SHRINK: 'event.onboarding.scale.down.and.shrink',
    _BRANDING: {
      _UPLOAD_DEVICE_PHOTOS_PROGRESS: 'event.onboarding.branding.upload.device.photos.progress',
    },
  },
  IN_APP_NOTIFICATION: {
    _STATUS_BAR: 'event.in.app.notification.status.bar',
    _DISMISS_CHEAT_OVERLAY: 'event.in.app.notification.cheat.overlay',
  },
  COMPANY: {
    _SWITCH: 'event.company.switch',
  },
  PAYABLE: {
    _ITEM_FOCUSED: 'event.payable.item.focused',
    _ITEM_UPDATED: 'event.payable.item.updated',
    _ITEM_UPDATING: 'event.payable.item.updating',
    _ITEM_CREATED: 'event.payable.item.created',
    _SCROLLING: 'event.payable.item.scrolling',
    _ADD_BILL_TO: 'event.payable.add.bill.to',
  },
  PROGRESS: {
    _NEW_PROGRESS_HAS_BEEN_MADE: 'newProgressHasBeenMade',
  },
  SETUP_GUIDE: {
    _PLAY_VIDEO: 'event.setup.guide.play.video',
    _UPDATE: 'event.setup.guide.update',
    _BUSY: 'event.setup.guide.busy',
    _OPEN_ACTION: 'event.setup.guide.open.action',
  },
  WORKFLOW: {
    PROJECT: {
      CREATION: {
        _SUCCESS: 'event.workflow.project.creation.success',
        _FAILURE: 'event.workflow.project.creation.failure',
      },
    },
  },
  WORKSPACE: {
    _TITLE_PRESSED: 'event.workspace.title.pressed',
    _STAGE_UPDATED_REFRESH: 'workspaceStageUpdatedRefresh',
    _LAST_ACTIVITY_DATE_UPDATED: 'workspaceLastActivityUpdated',
    _DELETED: 'workspaceDeleted',
    _STAGE_UPDATED: 'workspaceStageUpdated',
  },
  PIPELINE: {
    _UPDATED: 'pipelineUpdated',
    _SCROLL_TO_TOP_AND_REFRESH: 'pipelineScrollToTopAndRefresh',
  },
  PUSH: {
    _REGISTERED_DEVICE_TOKEN: 'registered.device.token',
  },
  SETTINGS: {
    _CHECK_TOS: 'checkTOS',
    _USER_NOTIFICATIONS_HAVE_BEEN_REFRESHED: 'userNotificationsHaveBeenRefreshed',
    _USER_FEED_FILTER_REFRESH: 'userFeedFilterRefresh',
  },
  LOGIN: {
    _START_ANIMATION: 'loginStartAnimation',
    _LOGOUT: 'logout',
    _ADD_SECURITY_NUMBER_SESSION: 'login.add.security.number.session',
    FLOW: {
      _NORMAL: 'normalFlow',
      _FACEBOOK: 'facebookFlow',
      _GOOGLE: 'googleFlow',
      _APPLE: 'appleFlow',
      _NORMAL_2FA: 'normalFlowWith2FA',
    },
  },
  APPSTATE: {
    _ACTIVE: 'appStateActive',
    _INACTIVE: 'appStateInactive',
  },
  KEYBOARD: {
    _HIDE_ICON: 'hideNativeKeyboardIcon',
  },
  NOTES: {
    _FOCUS: 'event.description.focus',
  },
  MODAL: {
    _REFRESH_FEED: 'modalRefreshFeed',
    _REFRESH_FEED_VIEW: 'modalRefreshFeedView',
    _REFRESH_FILE_LIST_: 'modalRefreshWorkspaceFileList',
    _REFRESH_WORKSPACE: 'modalRefreshWorkspace',
    _REFRESH_TASKS_COUNT: 'modalRefreshTasksCount',
  },
  MESSAGE_BAR: {
    _HIDE: 'hideQNMessageBar',
  },
  NAVIGATION_BAR_MESSAGE: {
    _HIDE: 'hideQNNavigationBarMessage',
  },
  STATUS_BAR: {
    _REPLACE_TEXT: 'replaceTextQNStatusBar',
  },
  PROFILE: {
    _CONNECTED_USER_UPDATED: 'connectedUserProfileUpdated',
  },
  WEB_VIEW: {
    _SHOW: 'showWebView',
    _CLOSE_WEBVIEW: 'closeWebview',
  },
  CALENDAR: {
    _AUTHORIZATION_UPDATE: 'event.calendar.authorization.update',
    _MEETING_CREATE: 'Create',
    _MEETING_EDIT: 'Edit',
    _CALENDAR_MEETING: 'Calendar meeting',
  },
  TASKS: {
    _COUNTS_UPDATED: 'tasks.counts.updated',
    _FILTER_SELECTED: 'tasks.filter.selected',
    _TASK_ITEM_UPDATED: 'tasks.item.updated',
  },
  CREATE_OPPORTUNITY: {
    VENDOR_TYPE: {
      _REFRESH: 'refreshCreateOpportunityVendorType',
      _CHANGE_SEARCH_INPUT: 'createOppVendorTypeChangeSearchInput',
    },
    MORE_DETAILS: {
      _REFRESH: 'refreshCreateOpportunityMoreDetails',
    },
  },
  _COMMUNITY: 'opportunityEvent',
  COMMUNITY: {
    _TELEPORT: 'event.community.teleport',
    _CREATE_ISO_TEXT_CHANGED: 'createIsoTextChangeCommunity',
    _TYPE_COMMENT_ISO_FULL_VIEW: 'typeCommentIsoFullView',
    _ISO_HAS_BEEN_CREATED: 'isoHasBeenCreated',
    _USER_LOCATION_HAS_BEEN_CHANGED: 'userLocationHasBeenChanged',
    _USER_LOCATION_IS_BEING_CHANGED: 'userLocationIsBeingChanged',
    _SHARE: 'communityShare',
    _THREE_DOTS_PRESSED: 'communityMoreOptionsPressed',
    _CREATE_ISO: 'createIsoCommunityEvent',
    _UPDATE_ISO: 'updateIsoCommunityEvent',
  },
  PREFERENCES: {
    _NAME: 'preferencesEvent',
    TYPE: {
      _LOCATION: 'preferencesLocation',
    },
  },
  COMPOSER: {
    _UPLOAD_DEVICE_PHOTOS_PROGRESS: 'uploadDevicePhotosProgress',
    TEMPLATES: {
      _PRESSED: 'event.composer.templates.pressed',
    },
    _FILE_CHOSEN: 'event.composer.file.chosen',
    _FILE_REFRESH: 'event.composer.file.refresh',
  },
  WORKSPACE_FILE: {
    _COVER_IMAGE_SAVE_PROGRESS: 'event.workspace_file.cover_image_save_progress',
    _PAYABLE_SERVICE_IMAGE_SAVE_PROGRESS: 'event.workspace_file.payable_service_image_save_progress',
    _UPDATED: 'event.workspace.file.updated',
    _MINIMAL_UPDATED: 'event.workspace.file.minimal.updated',
    _DISCARD: 'event.workspace.file.discard',
    SMART_FIELD: {
      _NAME: 'event.workspace.file.smart.field.name',
      _VALUE: 'event.workspace.file.smart.field.value',
      _EDIT: 'qn_app_edit_agreement_field',
    },
    INBOUND: {
      _SIGNATURE_OPENED: 'qn_app_sign_opened',
      _FILE_UPDATED: 'qn_app_file_updated',
      _ADD_SIGNATURE: 'qn_app_add_signature',
      _VALIDATE_AGREEMENT: 'qn_app_validate_agreement_result',
      _FILE_LOADED: 'qn_app_workspace_file_loaded',
      _FILE_STEP_ACTIVE: 'qn_app_file_step_active',
    },
    OUTBOUND: {
      _EDIT_AGREEMENT_FIELD: 'file_edit_agreement_field',
      _EDIT_AGREEMENT_FIELD_CANCEL: 'file_edit_agreement_field_cancel',
      _VALIDATE_AGREEMENT: 'file_validate_agreement',
      _UPDATE_AGREEMENT: 'file_update_agreement',
      _SIGNATURE_COMPLETED: 'file_sign_completed',
      _SIGNATURE_CANCELED: 'file_sign_cancel',
      _FILE_GO_TO_STEP: 'file_go_to_step',
    },
  },
  NAVIGATOR: {
    _DISABLE_BUTTONS: 'event.disable.navigator.buttons',
    _ENABLE_BUTTONS: 'event.enable.navigator.buttons',
  },
  COMPANY_LIBRARY: {
    _UPLOAD: 'uploadImages',
  },
  BANK_ACCOUNT: {
    SECURITY_PHONE_NUMBER: {
      _CONTINUE_WITH_ADD_SECURITY_NUMBER: 'bank.account.security.phone.number.continue.with.add.security.number',
    },
  },
  HANDLE_WORKSPACE_EVENTS: {
    _ARCHIVE: 'archiveWorkspace',
    _SEND_MESSAGE_AND_ARCHIVE: 'sendMessageAndArchiveInquiry',
    _SEND_MESSAGE: 'sendMessage',
    _MOVE_TO_STAGE: 'moveToStage',
    _CREATE: 'createInquiry',
    _SEND_MESSAGE_TO_FEED: 'sendMessageToFeed',
  },
  USER_CLICK: {
    _PROFILE: 'userClickOnProfile',
    _PHONE: 'userClickOnPhone',
    _SMS: 'userClickOnSMS',
    _FACETIME: 'userClickOnFaceTime',
    _COPY_PHONE: 'userCopyPhone',
    _COPY_EMAIL: 'userCopyEmail',
    _SEND_EMAIL: 'userSendEmail',
  },
  LOGIN_SCREEN: {
    _SHOW_CLIENT_DIALOG_NATIVE: 'login.screen.show.client.dialog.native',
    _USER_COMPANY_FETCH_ERROR: 'login.screen.user.fetch.error.dialog',
    _INVALID_CREDENTIALS: 'login.screen.invalid.credentials',
    _FACEBOOK_ACCOUNT_DOES_NOT_EXIST: 'login.screen.facebook.account.does.not.exist',
    _SOCIAL_LOGIN_ERROR: 'login.screen.social.provider.error',
    _PASSWORD_EXPIRED_ERROR: 'login.screen.password.expired.error',
  },
  VDL: {
    SELECT_CHAPTER: {
      _CLOSE: 'closeSelectVdlChapter',
    },
  },
  SHARED: {
    _TAP_ON_TOP: 'tap_on_top',
    _TAP_ON_ITEM: 'tap_on_item',
  },
} as const;
