import {isRecord} from './isRecord';
import {Log} from './Log';

const draftToSent = {
  _NEW_WORKSPACE_CREATE_: 'Draft',
  _WELCOME_EMAIL_SENT_: '',
  _WELCOME_BROCHURE_SEEN_: '',
  _QUESTIONNAIRE_SEEN_: '',
  _QUESTIONNAIRE_ANSWER_: '',
  _PROPOSAL_CREATED_: 'Draft',
  _PROPOSAL_SENT_: 'Sent',
  _PROPOSAL_BROCHURE_SEEN_: '',
};

/** Uses the same text for all steps after the first view of a file, until it is complete. */
const viewed = (text: string) => ({
  _PROPOSAL_SEEN_: text,
  _AGREEMENT_SEEN_: text,
  _AGREEMENT_SIGNED_: text,
  _PAYMENTS_SEEN_: text,
  _RETAINER_PAID_: text,
});

const tree = {
  WORKSPACE_FILE: {
    FILE_STATUS: {
      PROPOSAL: {
        ...draftToSent,
        _PROPOSAL_SEEN_: 'Proposal Viewed',
        _AGREEMENT_SEEN_: 'Contract Viewed',
        _AGREEMENT_SIGNED_: 'Signed',
        _PAYMENTS_SEEN_: 'Payment Viewed',
        _PAYMENT_PENDING_: 'Payment Pending',
        _RETAINER_PAID_: 'Retainer Paid',
        _PAYMENT_DONE_: 'Complete',
      },
      INVOICE: {
        ...draftToSent,
        ...viewed('Viewed'),
        _PAYMENT_PENDING_: 'Pending',
        _RETAINER_PAID_: 'Paid',
        _PAYMENT_DONE_: 'Complete',
      },
      QUESTIONNAIRE: {...draftToSent, ...viewed('Viewed'), _PAYMENT_DONE_: 'Submitted'},
      BROCHURE: {...draftToSent, ...viewed('Brochure Viewed'), _PAYMENT_DONE_: 'Submitted'},
      TIMELINE: {...draftToSent, ...viewed('Timeline Viewed'), _PAYMENT_DONE_: 'Complete'},
      AGREEMENT: {
        ...draftToSent,
        _PROPOSAL_SEEN_: 'Viewed',
        _AGREEMENT_SEEN_: 'Viewed',
        _AGREEMENT_SIGNED_: 'Signed',
        _PAYMENTS_SEEN_: 'Signed',
        _RETAINER_PAID_: 'Signed',
        _PAYMENT_DONE_: 'Signed',
      },
    },
  },
};

/** The texts of the status badge of classic files. The same status has different texts for different types of files. */
export const WorkspaceFileStatusTexts = {
  ...tree,

  /** The text at a path such as "WORKSPACE_FILE.FILE_STATUS.INVOICE._PROPOSAL_SENT_". */
  translate(key: string): string | undefined {
    let found: unknown = tree;
    for (const part of key.split('.')) {
      if (!isRecord(found)) {
        Log.log(`bad translation entry ${key}`);
        return undefined;
      }
      found = found[part];
    }
    return found as string | undefined;
  },
};
