/*
 * Builds the tree of text identifiers for the app's screens and their controls. The tree `keys`
 * gives the structure, with 0 at every leaf, and `given` is a flat table of exceptions, addressed
 * by the dotted path of a leaf. Both go to `identifiers` with the prefix 'screens' once, when the
 * module loads, and the result is the only export. A leaf without an entry in `given` gets its
 * text from its keys, so the names in the tree are data and not just labels.
 */
import {identifiers} from './identifiers';

/**
 * The 0 at a leaf carries no information; only the path to it counts. Renaming or moving a key
 * therefore changes a text made from that path, and an entry in `given` has to follow, as it is
 * found by the exact, case-sensitive path: 'TwoFactorAuth._CLOSE', for example. Leaves mostly
 * start with an underscore, which lets a leaf and a group stand side by side, as _MOVE_TO_STAGE
 * and MOVE_TO_STAGE do in PIPELINE.WORKSPACE. The underscore doesn't prove a leaf, though:
 * MY_TEMPLATES._PREVIEW is a group, and WEB.CLOSE is a leaf.
 */
const keys = {
  _STORY_BOOK_WRAPPER: 0,
  _PLAYGROUND: 0,
  _SHOWCASE: 0,
  _ROOT: 0,
  _CODE_PUSH: 0,
  _ALERT: 0,
  _WEB: 0,
  ONBOARDING: {
    _WALKTROUGH: 0,
    _BACK: 0,
    _SKIP: 0,
    CHOOSE_ENV: {
      _CLOSE: 0,
    },
    INTENT_QUESTION: {
      SOMETHING_ELSE: {
        _CLOSE: 0,
      },
    },
    WORKFLOW: {
      REGISTER: {
        _PUSH_ENABLING: 0,
        INVOICE: {
          _SKIP: 0,
        },
      },
      REGISTER_NEW: {
        NAME: {
          _VIEW: 0,
          _CLOSE: 0,
        },
        OCCUPATION: {
          _VIEW: 0,
          _BACK: 0,
        },
        HOW_DID_YOU_HEAR_ABOUT_US: {
          _VIEW: 0,
          _BACK: 0,
        },
        QUIZ: {
          '0': {
            _VIEW: 0,
            _SKIP: 0,
            _BACK: 0,
          },
          '1': {
            _VIEW: 0,
            _SKIP: 0,
            _BACK: 0,
          },
          '2': {
            _VIEW: 0,
            _SKIP: 0,
            _BACK: 0,
          },
          '3': {
            _VIEW: 0,
            _SKIP: 0,
            _BACK: 0,
          },
          '4': {
            _VIEW: 0,
            _SKIP: 0,
            _BACK: 0,
          },
        },
        FINAL: {
          _VIEW: 0,
          _BACK: 0,
        },
      },
    },
    LOGIN: {
      _VIEW: 0,
      _CLOSE: 0,
    },
    BRANDING: {
      SERVICES: {
        _CLOSE: 0,
      },
    },
  },
  TwoFactorAuth: {
    _CLOSE: 0,
  },
  CALENDAR: {
    MAIN: {
      _CLOSE: 0,
      _VIEW: 0,
      _TODAY: 0,
      _CREATE: 0,
      _FILTER: 0,
    },
    MEETING: {
      _CLOSE: 0,
      _DELETE: 0,
      _EDIT: 0,
      EDIT: {
        _VIEW: 0,
        _SAVE: 0,
        _BACK: 0,
        _CLOSE: 0,
      },
      CREATE: {
        _VIEW: 0,
        _CREATE: 0,
        _CLOSE: 0,
      },
    },
  },
  ZEN: {
    _CLOSE: 0,
  },
  TRACK_TIME: {
    _CLOSE: 0,
    _SAVE: 0,
  },
  TASKS: {
    MAIN: {
      _VIEW: 0,
      _CLOSE: 0,
      _CREATE: 0,
    },
    CREATE: {
      _VIEW: 0,
      _CLOSE: 0,
      _CREATE: 0,
    },
  },
  NEW: {
    FLOW: {
      _CLOSE: 0,
      _BACK: 0,
      _THREE_DOTS: 0,
      _PREVIEW: 0,
      PREVIEW: {
        _CLOSE: 0,
        _SEND_TEST_FLOW_BUTTON: 0,
      },
      CONTRACT: {
        _CLOSE: 0,
      },
      PAYMENTS: {
        _CLOSE: 0,
        _USE_TEMPLATE: 0,
      },
      CONFIGURE: {
        _CLOSE: 0,
        EXPIRATION: {
          _BACK: 0,
          _PREVIEW: 0,
        },
      },
      INVOICE: {
        REORDER: {
          _DONE: 0,
        },
        PAYMENTS: {
          _CLOSE: 0,
          _CARD_BANK: 0,
        },
      },
    },
    SEARCH: {
      ALL: {
        _BACK: 0,
        _TEXT_CHANGED: 0,
      },
      CONTACT: {
        _BACK: 0,
        _CREATE: 0,
        _TEXT_CHANGED: 0,
      },
    },
    USER: {
      ATTACH: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
        _SKIP: 0,
      },
    },
    PROJECT: {
      FEED_MESSAGE: {
        _BACK: 0,
        _CLOSE: 0,
        _STATS: 0,
        _EMAIL_DELIVERABILITY: 0,
      },
      USER: {
        _VIEW: 0,
        _CLOSE: 0,
        EDIT: {
          _BACK: 0,
          _CLOSE: 0,
          _SAVE: 0,
        },
        REMOVE: {
          _VIEW: 0,
        },
      },
    },
    SESSION: {
      PICKER: {
        _VIEW: 0,
      },
      INFO: {
        _VIEW: 0,
      },
    },
  },
  WORKSPACE_FILE: {
    FLOW: {
      SELECT: {
        _CLOSE: 0,
        _BACK: 0,
        _THREE_DOTS: 0,
        _PREVIEW: 0,
      },
      ATTACH_LIST_EXPENDED: {
        _BACK: 0,
      },
      ATTACH_LIST: {
        _BACK: 0,
        _CLOSE: 0,
      },
    },
    INVOICE: {
      ATTACH_LIST_EXPENDED: {
        _VIEW: 0,
        _BACK: 0,
      },
      ATTACH_LIST: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
      },
      SELECT: {
        _VIEW: 0,
        _BACK: 0,
        _THREE_DOTS: 0,
        _DRAFT: 0,
        _CLOSE: 0,
        _ONBOARDING_VIEW: 0,
      },
      SETTINGS: {
        _VIEW: 0,
        _CLOSE: 0,
        _EXPORT: 0,
      },
      PAYMENT_AND_EXPIRATION: {
        _VIEW: 0,
        _CLOSE: 0,
      },
      TEMPLATE: {
        _VIEW: 0,
        _CLOSE: 0,
      },
      GRAND_TOTAL: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
        _EDIT_TAX: 0,
      },
      PAYMENT_PLAN: {
        _VIEW: 0,
        _CLOSE: 0,
        _CREATE: 0,
        DATE: {
          _VIEW: 0,
          _BACK: 0,
        },
        MARK_AS_PAID: {
          _VIEW: 0,
          _BACK: 0,
        },
        REFUND: {
          _VIEW: 0,
          _BACK: 0,
          _QUESTION: 0,
        },
      },
      ITEM_LIST: {
        _VIEW: 0,
        _CLOSE: 0,
        _CREATE: 0,
        IMAGE: {
          _VIEW: 0,
          _BACK: 0,
        },
      },
      ITEM_ADD: {
        _VIEW: 0,
        _BACK: 0,
      },
    },
    PROPOSAL: {
      CONTRACT: {
        _VIEW: 0,
        _BACK: 0,
        _CANCEL: 0,
        _SAVE: 0,
      },
      ATTACH_LIST_EXPENDED: {
        _VIEW: 0,
        _BACK: 0,
      },
      ATTACH_LIST: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
      },
      SELECT: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
        _THREE_DOTS: 0,
        _DRAFT: 0,
      },
      SETTINGS: {
        _VIEW: 0,
        _CLOSE: 0,
        _EXPORT: 0,
      },
      PAYMENT_AND_EXPIRATION: {
        _VIEW: 0,
        _CLOSE: 0,
      },
      TEMPLATE: {
        _VIEW: 0,
        _CLOSE: 0,
      },
      GRAND_TOTAL: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
        _EDIT_TAX: 0,
      },
      PAYMENT_PLAN: {
        _VIEW: 0,
        _CLOSE: 0,
        _CREATE: 0,
        DATE: {
          _VIEW: 0,
          _BACK: 0,
        },
        MARK_AS_PAID: {
          _VIEW: 0,
          _BACK: 0,
        },
        REFUND: {
          _VIEW: 0,
          _BACK: 0,
          _QUESTION: 0,
        },
      },
      ITEM_LIST: {
        _VIEW: 0,
        _CLOSE: 0,
        _CREATE: 0,
        IMAGE: {
          _VIEW: 0,
          _BACK: 0,
        },
      },
      ITEM_ADD: {
        _VIEW: 0,
        _BACK: 0,
      },
    },
    BROCHURE: {
      ATTACH_LIST_EXPENDED: {
        _VIEW: 0,
        _BACK: 0,
      },
      ATTACH_LIST: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
      },
      SELECT: {
        _VIEW: 0,
        _BACK: 0,
        _THREE_DOTS: 0,
        _CLOSE: 0,
      },
      TEMPLATE: {
        _VIEW: 0,
        _CLOSE: 0,
      },
      SETTINGS: {
        _VIEW: 0,
        _CLOSE: 0,
      },
    },
    QUESTIONNAIRE: {
      ATTACH_LIST_EXPENDED: {
        _VIEW: 0,
        _BACK: 0,
      },
      ATTACH_LIST: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
      },
      SELECT: {
        _VIEW: 0,
        _BACK: 0,
        _THREE_DOTS: 0,
        _CLOSE: 0,
      },
      TEMPLATE: {
        _VIEW: 0,
        _CLOSE: 0,
      },
      SETTINGS: {
        _VIEW: 0,
        _CLOSE: 0,
      },
    },
    AGREEMENT: {
      ATTACH_LIST_EXPENDED: {
        _VIEW: 0,
        _BACK: 0,
      },
      ATTACH_LIST: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
      },
      SELECT: {
        _VIEW: 0,
        _BACK: 0,
        _THREE_DOTS: 0,
        _DRAFT: 0,
        _CLOSE: 0,
        _CANCEL: 0,
        _SAVE: 0,
      },
      TEMPLATE: {
        _VIEW: 0,
        _CLOSE: 0,
      },
      SETTINGS: {
        _VIEW: 0,
        _CLOSE: 0,
      },
    },
    EXPIRATION: {
      _VIEW: 0,
      _CLOSE: 0,
      _BACK: 0,
    },
    SMART_FIELD: {
      CUSTOMIZE: {
        _VIEW: 0,
        _CLOSE: 0,
        _SAVE: 0,
      },
      NAME: {
        _VIEW: 0,
        _BACK: 0,
      },
    },
    SELECT_VERSION: {
      _VIEW: 0,
      _CLOSE: 0,
    },
    PAYMENTS: {
      _CLOSE: 0,
    },
    CLIENT: {
      _CLOSE: 0,
    },
  },
  COMPANY_LIBRARY: {
    _CLOSE: 0,
    _QUESTION_MARK: 0,
  },
  MY_TEMPLATES: {
    _CLOSE: 0,
    _PREVIEW: {
      _BACK: 0,
      _USE_TEMPLATE: 0,
    },
    _SHOW_TEMPLATE_ID: 0,
  },
  LEAD_FORMS: {
    _CLOSE: 0,
    _PREVIEW: {
      _BACK: 0,
      _SHARE: 0,
    },
  },
  CLIENT_WORKSPACE: {
    _CLOSE: 0,
    _THREE_DOTS: 0,
  },
  CLIENT_WORKSPACE_All_PROJECTS: {
    _CLOSE: 0,
  },
  COMPOSER: {
    _HORIZONTAL_THREE_DOTS_MENU_PRESSED: 0,
    FILES: {
      _VIEW: 0,
      _CLOSE: 0,
      _BACK: 0,
    },
    DEFAULT: {
      _VIEW: 0,
      _CLOSE: 0,
    },
    QUICK: {
      _VIEW: 0,
      _BACK: 0,
    },
    LIBRARY_FILES: {
      _VIEW: 0,
      _CLOSE: 0,
      _BACK: 0,
    },
    EDIT_LINK: {
      _VIEW: 0,
    },
    _SEND: 0,
  },
  PIPELINE: {
    _INTERCOM: 0,
    WORKSPACE: {
      _VIEW: 0,
      _CLOSE: 0,
      _BACK: 0,
      _DOTS: 0,
      _CLIP: 0,
      _MOVE_TO_STAGE: 0,
      ADD_PARTICIPANTS: {
        _VIEW: 0,
        _CLOSE: 0,
        _SAVE: 0,
        TEAM_MEMBERS: {
          _BACK: 0,
        },
      },
      NOTES: {
        _VIEW: 0,
        _CLOSE: 0,
      },
      MOVE_TO_STAGE: {
        _VIEW: 0,
        _BACK: 0,
        _CLOSE: 0,
      },
    },
    CREATE_PROJECT: {
      _VIEW: 0,
      _CLOSE: 0,
      _BACK: 0,
      _SAVE: 0,
    },
    ATTACH_PROJECT: {
      _VIEW: 0,
      _BACK: 0,
      _CLOSE: 0,
    },
    EDIT_PROJECT: {
      _VIEW: 0,
      _SAVE: 0,
      _CANCEL: 0,
    },
    TEMPLATES: {
      _VIEW: 0,
      _BACK: 0,
      _CLOSE: 0,
    },
  },
  COMMUNITY: {
    CHOOSE_ISO_TYPE: {
      _VIEW: 0,
      _CLOSE: 0,
    },
    _FIRST_GLANCE: 0,
    DEFINE_ISO: {
      _VIEW: 0,
      _BACK: 0,
      _CLOSE: 0,
      _NEXT: 0,
    },
    SELECT_VENDOR_TYPE: {
      _VIEW: 0,
      _BACK: 0,
    },
    ISO_MORE_DETAILS: {
      _VIEW: 0,
      _BACK: 0,
      _SAVE: 0,
    },
    _SELECT_VDL_CHAPTER: 0,
    _SELECT_VDL_CHAPTER_MODAL: 0,
    ISO: {
      _FULL_VIEW: 0,
      LIKES: {
        _VIEW: 0,
        _CLOSE: 0,
        _BACK: 0,
      },
      MY_POSTS: {
        _VIEW: 0,
        _CLOSE: 0,
      },
    },
  },
  GENERAL: {
    _SELECT_LOCATION: 0,
    SELECT_LOCATION: {
      _VIEW: 0,
      _BACK: 0,
      _CLOSE: 0,
    },
    PHOTO: {
      _VIEW: 0,
      _BACK: 0,
      _CLOSE: 0,
    },
    IMAGE_CROP: {
      _VIEW: 0,
      _BACK: 0,
      _SAVE: 0,
    },
  },
  DISCOVER: {
    _VIEW: 0,
    _CLOSE: 0,
    PROFILE: {
      ME: {
        _VIEW: 0,
        _EDIT: 0,
      },
      _VIEW: 0,
      _SHARE: 0,
      _CLOSE: 0,
    },
    _SEARCH: 0,
    _FILTER: 0,
    _INFO: 0,
  },
  EDIT_PROFILE: {
    _VIEW: 0,
    _BACK: 0,
    _SAVE: 0,
  },
  EDIT_COMPANY: {
    _VIEW: 0,
    _BACK: 0,
    _SAVE: 0,
  },
  SETTINGS: {
    _EDIT_PROFILE: 0,
    COMPANY_BRAND: {
      _SAVE: 0,
      _CLOSE: 0,
    },
    BANK_ACCOUNT: {
      VALUE_PROPOSITION: {
        _BACK: 0,
      },
      FAQ: {
        _CLOSE: 0,
      },
      PREPARE_FEW_THINGS: {
        _BACK: 0,
        _CLOSE: 0,
        EXAMPLE_SS4_FORM: {
          _CLOSE: 0,
        },
      },
      CHOOSE_BUSINESS_TYPE: {
        _BACK: 0,
      },
    },
    SECURITY_NUMBER: {
      CODE_VERIFICATION: {
        _BACK: 0,
        _CLOSE: 0,
      },
      ADD_PHONE_NUMBER: {
        _BACK: 0,
        _CLOSE: 0,
      },
    },
  },
  HTML_VIEW: {
    _VIEW: 0,
    _BACK: 0,
  },
  WEB: {
    CLOSE: 0,
    REFRESH: 0,
  },
  WEB_SHAREABLE: {
    SCREEN: {
      _VIEW: 0,
      _CLOSE: 0,
    },
  },
  TOS: {
    BLOCKING: {
      _VIEW: 0,
    },
    WEB: {
      _VIEW: 0,
      _CLOSE: 0,
    },
  },
  SETUP_GUIDE: {
    SCREEN: {
      _VIEW: 0,
      _CLOSE: 0,
    },
    DESKTOP: {
      _VIEW: 0,
      _BACK: 0,
    },
    _DESKTOP: 0,
    BUTTONS: {
      _CLOSE: 0,
    },
  },
  TABS: {
    SETTINGS: {
      _VIEW: 0,
      _MOBILE_NOTIFICATIONS: {
        _BACK: 0,
      },
      _APP_PREFERENCE: {
        _BACK: 0,
      },
    },
    ME: {
      SETTINGS: {
        _VIEW: 0,
        _BACK: 0,
      },
      REFERRAL: {
        _VIEW: 0,
        _CLOSE: 0,
        _QUESTION: 0,
      },
    },
    _TOOLS: 0,
    _PROJECTS: 0,
    _DISCOVER: 0,
    NOTIFICATION: {
      _VIEW: 0,
      _MARK_ALL_AS_READ: 0,
      INQUIRY: {
        _REPLY: 0,
        _CLOSE: 0,
        MAGIC_DRAFT: {
          _CLOSE_ABOUT_MAGIC_DRAFT: 0,
        },
      },
    },
    _NOTIFICATION: 0,
  },
  TOOLS: {
    FINANCE: {
      DASHBOARD: {
        _BACK: 0,
      },
      TRANSACTIONS_FEED: {
        _BACK: 0,
      },
      TRANSACTION_DETAILS_SHEET: {
        _CLOSE: 0,
      },
    },
  },
  OPPORTUNITIES: {
    FEED: {
      _VIEW: 0,
      _CLOSE: 0,
      _DOTS: 0,
    },
    FILTER_FEED: {
      _VIEW: 0,
    },
    SETTINGS: {
      _VIEW: 0,
      _CLOSE: 0,
    },
  },
  DEFAULT_WEBVIEW: {
    _CLOSE: 0,
  },
  EXPENSE_CATEGORIZATION: {
    _CLOSE: 0,
  },
  CONTENT_FEED: {
    _VIEW: 0,
    _CLOSE: 0,
  },
} as const;

/** Texts that can't be made from their keys. */
const given = {
  _PLAYGROUND: 'screens.test.playground',
  _SHOWCASE: 'screens.test.showcase',
  _ROOT: 'screens.main.root',
  _CODE_PUSH: 'screens.codepush',
  'ONBOARDING._WALKTROUGH': 'screens.onboarding.walkthrough',
  'ONBOARDING._BACK': 'screens.newonboarding.back',
  'ONBOARDING._SKIP': 'screens.newonboarding.skip',
  'ONBOARDING.CHOOSE_ENV._CLOSE': 'screens.onboarding.walkthrough.chooseenv.close',
  'ONBOARDING.INTENT_QUESTION.SOMETHING_ELSE._CLOSE': 'scrrens.onboarding.intent.question.something.else.close',
  'ONBOARDING.WORKFLOW.REGISTER_NEW.HOW_DID_YOU_HEAR_ABOUT_US._VIEW':
    'screens.onboarding.workflow.register.new.hdyhau.view',
  'ONBOARDING.WORKFLOW.REGISTER_NEW.HOW_DID_YOU_HEAR_ABOUT_US._BACK':
    'screens.onboarding.workflow.register.new.hdyhau.back',
  'TwoFactorAuth._CLOSE': 'screens.2fa.close',
  'TRACK_TIME._CLOSE': 'screens.tracktime.close',
  'TRACK_TIME._SAVE': 'screens.tracktime.save',
  'NEW.FLOW.INVOICE.PAYMENTS._CARD_BANK': 'screens.new.flow.invoice.payments.bank',
  'NEW.SEARCH.ALL._BACK': 'screens.search.all.back',
  'NEW.SEARCH.ALL._TEXT_CHANGED': 'screens.search.all.text.changed',
  'NEW.SEARCH.CONTACT._BACK': 'screens.search.contact.back',
  'NEW.SEARCH.CONTACT._CREATE': 'screens.search.contact.create',
  'NEW.SEARCH.CONTACT._TEXT_CHANGED': 'screens.search.contact.text.changed',
  'NEW.USER.ATTACH._VIEW': 'screens.user.attach.view',
  'NEW.USER.ATTACH._BACK': 'screens.user.attach.back',
  'NEW.USER.ATTACH._CLOSE': 'screens.user.attach.close',
  'NEW.USER.ATTACH._SKIP': 'screens.user.attach.skip',
  'WORKSPACE_FILE.FLOW.SELECT._CLOSE': 'screens.workspace.flow.close',
  'WORKSPACE_FILE.FLOW.SELECT._BACK': 'screens.workspace.flow.back',
  'WORKSPACE_FILE.FLOW.SELECT._THREE_DOTS': 'screens.workspace.flow.three.dots',
  'WORKSPACE_FILE.FLOW.SELECT._PREVIEW': 'screens.workspace.flow.preview',
  'WORKSPACE_FILE.FLOW.ATTACH_LIST_EXPENDED._BACK': 'screens.workspace.flow.attach.list.expended.back',
  'WORKSPACE_FILE.FLOW.ATTACH_LIST._BACK': 'screens.workspace.flow.attach.list.back',
  'WORKSPACE_FILE.FLOW.ATTACH_LIST._CLOSE': 'screens.workspace.flow.attach.list.close',
  'WORKSPACE_FILE.INVOICE.ITEM_ADD._BACK': 'screens.workspace.file.invoice.item.back.back',
  'WORKSPACE_FILE.PROPOSAL.ITEM_ADD._BACK': 'screens.workspace.file.proposal.item.back.back',
  'MY_TEMPLATES._PREVIEW._BACK': 'screens.my.templates.back',
  'LEAD_FORMS._PREVIEW._BACK': 'screens.lead.forms.back',
  'COMPOSER._HORIZONTAL_THREE_DOTS_MENU_PRESSED': 'composer.three.dots.pressed',
  'PIPELINE.WORKSPACE.ADD_PARTICIPANTS.TEAM_MEMBERS._BACK':
    'screens.pipeline.workspace.add.participants.team.member.back',
  'PIPELINE.WORKSPACE.NOTES._VIEW': 'screens.pipeline.workspace.description.view',
  'PIPELINE.WORKSPACE.NOTES._CLOSE': 'screens.pipeline.workspace.description.close',
  'COMMUNITY._SELECT_VDL_CHAPTER': 'community.select.vdl.chapter',
  'COMMUNITY._SELECT_VDL_CHAPTER_MODAL': 'community.select.vdl.chapter.modal',
  'COMMUNITY.ISO._FULL_VIEW': 'screens.community.iso.full_view',
  'GENERAL.IMAGE_CROP._VIEW': 'screens.general.image_crop.view',
  'GENERAL.IMAGE_CROP._BACK': 'screens.general.image_crop.back',
  'GENERAL.IMAGE_CROP._SAVE': 'screens.general.image_crop.save',
  'SETTINGS.BANK_ACCOUNT.VALUE_PROPOSITION._BACK': 'screens.settings.company.bank.account.value.proposition.back',
  'SETTINGS.BANK_ACCOUNT.FAQ._CLOSE': 'screens.settings.company.bank.account.faq.back',
  'SETTINGS.BANK_ACCOUNT.PREPARE_FEW_THINGS._BACK': 'screens.settings.company.bank.account.prepare.few.things.back',
  'SETTINGS.BANK_ACCOUNT.PREPARE_FEW_THINGS._CLOSE': 'screens.settings.company.bank.account.prepare.few.things.close',
  'SETTINGS.BANK_ACCOUNT.PREPARE_FEW_THINGS.EXAMPLE_SS4_FORM._CLOSE':
    'screens.settings.company.bank.account.prepare.few.things.example.ss4.form.close',
  'SETTINGS.BANK_ACCOUNT.CHOOSE_BUSINESS_TYPE._BACK': 'screens.settings.company.bank.account.choose.business.type.back',
  'TABS.SETTINGS._MOBILE_NOTIFICATIONS._BACK': 'screens.settings.mobile.notification.back',
  'TABS.SETTINGS._APP_PREFERENCE._BACK': 'screens.settings.app.preference.back',
} as const;

/**
 * Combines both tables. For PIPELINE.WORKSPACE.NOTES._VIEW, `given` supplies
 * 'screens.pipeline.workspace.description.view', where the key NOTES would not lead to the word
 * 'description'. An entry holds the full text, including its start:
 * COMPOSER._HORIZONTAL_THREE_DOTS_MENU_PRESSED has 'composer.three.dots.pressed', without the
 * prefix 'screens'. To add an identifier, put a leaf with 0 into `keys`, and add its dotted path
 * to `given` only if the text has to differ from what the keys yield. `as const` on both tables
 * keeps the exact paths and texts visible to the type checker.
 */
export const Screens = identifiers('screens', keys, given);
