/*
 * Answers questions about how far a workspace file has come: its status text, who owns it, whether
 * it can be edited, and which of its versions is on screen. It stores nothing itself and reads the
 * fields that the workspace file supplies. Status checks compare the progress number with the
 * codes below, and version checks compare the shown version with the active one. Ownership checks
 * take the connected user from the user store.
 */
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {WORKSPACE_FILE_STATUS_MAP} from '@/constants/DomainConstants/WORKSPACE_FILE_STATUS_MAP';
import {WorkspaceFileStatusTexts} from '@/core/WorkspaceFileStatusTexts';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import {entityFor} from './base/entityWith';
import type {workspaceFileFields} from './workspaceFileFields';

/**
 * The checks below treat these codes as one ascending scale, so a later step needs a larger code.
 * Otherwise a signed file could fail the test for having been seen.
 */
const SENT = WORKSPACE_FILE_STATUS_MAP.proposal_sent.cd;
const CONTRACT_SEEN = WORKSPACE_FILE_STATUS_MAP.agreement_seen.cd;
const SIGNED = WORKSPACE_FILE_STATUS_MAP.agreement_signed.cd;
const PAYMENTS_SEEN = WORKSPACE_FILE_STATUS_MAP.payments_seen.cd;
const DONE = WORKSPACE_FILE_STATUS_MAP.payment_done.cd;

/**
 * The element type admits undefined so that includes() accepts a file whose type is not set. Such
 * a file is in neither list.
 */
const WITHOUT_VERSIONS: readonly (string | undefined)[] = [WORKSPACE_FILES._BROCHURE, WORKSPACE_FILES._QUESTIONNAIRE];
const WITH_CONTRACT: readonly (string | undefined)[] = [WORKSPACE_FILES._AGREEMENT, WORKSPACE_FILES._PROPOSAL];

export class FileProgress extends entityFor<ReturnType<typeof workspaceFileFields>>() {
  /**
   * Without a status, this is not a number, so that all comparisons with it are false. Null counts as the first status.
   */
  private get progress() {
    return this.statusCd === undefined ? Number.NaN : Number(this.statusCd);
  }

  get ownerId() {
    return this.owner?.id;
  }

  /**
   * Without a connected user this is false, even for a file that has no owner either.
   */
  isOwner() {
    const {id} = UserStoreAccessors.getConnectedUser();
    return Boolean(id) && this.ownerId === id;
  }

  /** Whether the file belongs to the member or to a colleague. */
  isOwnerMode() {
    if (this.isOwner()) return true;
    const user = UserStoreAccessors.getConnectedUserEntity();
    const companyId = this.owner?.company?.id;
    // The check of companyId keeps two missing companies from counting as the same one. A
    // colleague has to be a vendor too.
    return Boolean(companyId && user?.isVendor()) && user?.company?.id === companyId;
  }

  isOwnedByCurrUser() {
    return this.ownerId === UserStoreAccessors.getConnectedUserId();
  }

  isBookedVersionM() {
    return this.isBookedVersion;
  }

  hasPendingPaymentM() {
    return this.hasPendingPayment;
  }

  getTypeName() {
    return this.type === WORKSPACE_FILES._AGREEMENT ? 'contract' : this.type;
  }

  /**
   * The order decides which fact is shown: a refund hides a pending payment, and that hides a
   * recurring one. The status itself comes last, and a status that the map doesn't know gives
   * undefined.
   */
  getFileStatus() {
    if (!this.type || !this.status) return undefined;
    const refund = this.refundStatus();
    if (refund) return refund;
    if (this.hasPendingPayment) return this.statusText('_PAYMENT_PENDING_');
    if (this.isRecurringPayment()) return 'recurring';
    const row = WORKSPACE_FILE_STATUS_MAP[this.status];
    return row && this.statusText(row.translationEntry);
  }

  private statusText(entry: string) {
    return WorkspaceFileStatusTexts.translate(`WORKSPACE_FILE.FILE_STATUS.${this.type?.toUpperCase()}.${entry}`);
  }

  private refundStatus() {
    const payments = this.paymentsContainer?.payments ?? [];
    // The length is checked because every() is true for an empty list, which would make a file
    // without payments look refunded. Of two payments, one refunded in full gives
    // "partially_refunded".
    if (payments.length && payments.every(payment => payment.isFullyRefunded())) return 'refunded';
    const isRefunded = payments.some(payment => payment.isFullyRefunded() || payment.isPartiallyRefunded());
    return isRefunded ? 'partially_refunded' : undefined;
  }

  isRecurringPayment() {
    return this.paymentType === 'recurring';
  }

  isComplete() {
    // An agreement is complete once it is signed, whereas other types need the final payment.
    return this.status === 'payment_done' || (this.type === WORKSPACE_FILES._AGREEMENT && this.progress >= SIGNED);
  }

  getBL() {
    const {_NONE, _NEW, _SENT, _SUBMITTED} = WORKSPACE_FILES.INTERACTION;
    // Without an active version, NaN makes this comparison false, so the status decides. With
    // version 1 on screen and version 2 active, the result is _NONE.
    if (Number(this.fileVersion) < Number(this.activeFileVersion ?? Number.NaN)) return _NONE;
    if (this.progress < SENT) return _NEW;
    return this.progress < DONE ? _SENT : _SUBMITTED;
  }

  canEdit() {
    return (
      this.progress < SENT || (Boolean(this.fileVersionContainer?.draftEditable) && this.isOnLastDraftFileVersion())
    );
  }

  /**
   * Cancellation outweighs everything, even an editable draft. A timeline stays open at any
   * progress, while other types close at DONE.
   */
  canInteract() {
    if (this.isCanceled) return false;
    if (this.canEdit()) return true;
    return this.type === WORKSPACE_FILES._TIMELINE || (Boolean(this.type) && this.progress < DONE);
  }

  isSendableDraft() {
    // The type check shuts out null, which the progress number would turn into 0.
    return typeof this.statusCd === 'number' && this.statusCd < SENT && this.isOwner();
  }

  isAgreementSeen() {
    return WITH_CONTRACT.includes(this.type) && this.progress >= CONTRACT_SEEN;
  }

  isAgreementSigned() {
    return WITH_CONTRACT.includes(this.type) && this.progress >= SIGNED;
  }

  isPaymentsSeen() {
    return this.progress >= PAYMENTS_SEEN;
  }

  isSent() {
    return Boolean(this.sentOn);
  }

  isBooked() {
    return Boolean(this.bookedOn);
  }

  isFileCanceled() {
    return this.isCanceled;
  }

  _isVersionLess() {
    return WITHOUT_VERSIONS.includes(this.type);
  }

  isMoreThenOneVersion() {
    return !this._isVersionLess() && (this.fileVersionContainer?.versions?.length ?? 0) > 1;
  }

  isVersionedDraft() {
    return this.isMoreThenOneVersion() && Boolean(this.fileVersionContainer?.draftEditable);
  }

  /** False while the member looks at an older version, because sending the file would then send the older one. */
  isShowingUnsentVersion() {
    return this.isVersionedDraft() && this.isOnLastDraftFileVersion();
  }

  /** Returns the oldest version first. This also sorts the stored list. */
  getFileVersions() {
    return this.fileVersionContainer?.versions?.sort((a, b) => a.fileVersion - b.fileVersion);
  }

  isOnLastActiveFileVersion() {
    return Boolean(this.activeFileVersion) && this.activeFileVersion === this.fileVersion;
  }

  isOnLastDraftFileVersion() {
    // Null says that no version is active yet, so any version counts as the draft, but undefined
    // does not. With version 2 active, version 3 is the draft and version 2 is not.
    if (this.activeFileVersion === null) return true;
    return Boolean(this.activeFileVersion) && Number(this.fileVersion) > Number(this.activeFileVersion);
  }

  isFileAlreadySentAndInDraft() {
    return this.isSent() && this.isOnLastDraftFileVersion();
  }

  /**
   * A new draft starts from the active version, and only while no other draft is open.
   */
  canCreateDraft() {
    return (
      !this._isVersionLess() &&
      !this.fileVersionContainer?.draftEditable &&
      this.isOnLastActiveFileVersion() &&
      this.isOwner()
    );
  }

  canDiscardDraft() {
    return !this._isVersionLess() && this.isFileAlreadySentAndInDraft();
  }

  /**
   * With version 2 active and a draft 3 open, only 3 can be attached. Without an open draft it is
   * 2.
   */
  isFileAttachable() {
    if (!this.isMoreThenOneVersion()) return true;
    return this.isVersionedDraft()
      ? Number(this.fileVersion) > Number(this.activeFileVersion)
      : this.isOnLastActiveFileVersion();
  }

  /**
   * Cancellation hides the stored period, and a file without automatic expiration gives "Never".
   */
  getAutoExpirationPeriod() {
    return this.isCanceled ? 'Expired' : (this.autoExpiration?.getPeriod() ?? 'Never');
  }

  getAutoExpirationPeriodEnum() {
    return this.isCanceled ? 'Expired' : (this.autoExpiration?.getPeriodEnum() ?? 'Never');
  }

  getAutoExpirationPeriodSelected() {
    return this.isCanceled ? 'expired' : (this.autoExpiration?.period ?? 'never');
  }
}
