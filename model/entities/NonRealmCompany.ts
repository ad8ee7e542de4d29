/*
 * Turns raw company records into a company with its team, templates, images and forms, and answers
 * questions about them. One hook passes nested templates and members to their managers, and
 * another works out the flags for contact forms and thank-you emails. Both change only what the
 * record mentions, so a partial record leaves the rest alone. The getters treat missing lists as
 * empty.
 */
import {AUTOMATION} from '@/constants/AppConstants/AUTOMATION';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {CloudinaryImage} from '@/core/CloudinaryImage';
import {DBUtils} from '@/core/DBUtils';
import {FirebaseController} from '@/core/FirebaseController';
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {rootStore} from '@/stores/rootStore';
import {entityWith} from './base/entityWith';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import {type CompanyPermission, companyFields} from './companyFields';
import {NonRealmAsset} from './NonRealmAsset';
import {NonRealmCoverImage} from './NonRealmCoverImage';
import {NonRealmEmailTemplateManager} from './NonRealmEmailTemplateManager';
import {NonRealmUserManager} from './NonRealmUserManager';
import {stockCompanyIcons} from './stockCompanyIcons';

type Automation = {
  automationType: string;
  isAutomationOn: boolean;
  brochureContainerTemplateId?: string | null;
  questionnaireTemplateId?: string | null;
};

/** Whether new inquiries get an automatic thank-you email. This also needs a file that is sent with it. */
function areInquiriesThanked(automations: Automation[]) {
  // A company without this automation gives false, as does one whose automation is on but has
  // neither a brochure nor a questionnaire.
  const thanks = automations.find(({automationType}) => automationType === AUTOMATION._INQUIRY_REPLY_THANK_YOU);
  return Boolean(thanks?.isAutomationOn && (thanks.brochureContainerTemplateId || thanks.questionnaireTemplateId));
}

export class NonRealmCompany extends entityWith(companyFields()) {
  protected relate(raw: RawRecord) {
    const templates = readRaw<Record<string, RawRecord>>(raw, 'emailTemplates'); // an array, or an object by ids
    if (templates) {
      this.emailTemplates = NonRealmEmailTemplateManager.instance.createOrUpdateEntitiesNew(Object.values(templates));
    }

    const members = readRaw<RawRecord[]>(raw, 'teamMembers');
    if (members) {
      // Permissions come in a list of their own beside the members, so they are merged in before
      // the user manager gets the members.
      const permissions = toCamelCaseKeys<CompanyPermission[]>(readRaw(raw, 'userPermissions') ?? []);
      const team = this.addPermissionsToTeamMembers(members, permissions);
      this.teamMembers = NonRealmUserManager.instance.createOrUpdateEntitiesNew(team);
    }
  }

  protected derive(raw: RawRecord) {
    const form = readRaw<RawRecord>(raw, 'contactForm');
    // Only an explicit null marks the form as unpublished.
    const isPublished = form && readRaw(form, 'lastPublishTimestamp') !== null;
    // The flag is only ever switched on here. A later record with 0 requests therefore doesn't
    // clear it, and a missing number compares as false.
    if (isPublished || Number(readRaw(raw, 'widgetRequests')) > 0) this.contactForm = true;

    const automations = readRaw<RawRecord[]>(raw, 'workflowAutomationInfos');
    // Anything but an array is reported and leaves the flag unchanged, as does an empty array.
    if (automations && !Array.isArray(automations)) {
      FirebaseController.firebaseRecordError('CompanyManager updateEntity is not here');
    } else if (automations?.length) {
      this.automationOn = areInquiriesThanked(toCamelCaseKeys(automations));
    }
  }

  /**
   * Members with a permission are copied, so the raw records stay unchanged, and the others are
   * passed on as they are. If a user is listed twice, the last permission counts.
   */
  addPermissionsToTeamMembers(members: RawRecord[], permissions: CompanyPermission[]) {
    const permissionOf = new Map(permissions.map(({userId, companyPermission}) => [userId, companyPermission]));
    return members.map(member => {
      const permission = permissionOf.get(readRaw<string>(member, 'id') ?? '');
      return permission ? {...member, permission} : member;
    });
  }

  get ownerId() {
    return this.owner?.id;
  }

  getIsSuperAdmin() {
    // Looks only at the connected user's own entry, so without one the answer is false.
    const own = this.userPermissions?.find(({userId}) => userId === rootStore.userStore.id);
    return own?.companyPermission === 'super_admin';
  }

  /** The whole team, including the owner. */
  getAllTeam() {
    const team = this.teamMembers ?? [];
    // The owner is added at the end, and only if the list lacks them. Members "a" and "b" with
    // owner "c" give three people, but with owner "b" still two.
    return this.owner && !team.some(({id}) => id === this.ownerId) ? [...team, this.owner] : team;
  }

  /**
   * Leaves out the owner, even if the server lists them as a member.
   */
  getTeamMembers() {
    return (this.teamMembers ?? []).filter(({id}) => id !== this.ownerId);
  }

  getTeamMemberById(userId: string) {
    return this.getAllTeam().find(({id}) => id === userId);
  }

  getTeamMembersExclusive(userId: string) {
    return this.getAllTeam().filter(({id}) => id !== userId);
  }

  /** Returns only published forms, because the others have no link to share. */
  filterContactFormsByType(flowType: 'default' | 'gift_card') {
    return (this.contactForms ?? []).filter(form => form.contactFormFlowType === flowType && form.lastPublishTimestamp);
  }

  get filteredContactForms() {
    return this.filterContactFormsByType('default');
  }

  get filteredGiftCards() {
    return this.filterContactFormsByType('gift_card');
  }

  /**
   * A flow counts only if it is a template and has at least one block of this type.
   */
  getFlowTemplatesByType(blockType: string) {
    return (this.flows ?? []).filter(
      flow => flow.flowType === 'flow_template' && flow.actionBlockTypes?.includes(blockType),
    );
  }

  /** Leaves out recurring invoices, because they can't be used as templates. */
  getTemplates(fileType: string) {
    // The payment type matters only for invoices and proposals, so other files stay in the list
    // whatever theirs is.
    const isPriced = fileType === WORKSPACE_FILES._INVOICE || fileType === WORKSPACE_FILES._PROPOSAL;
    return (this.files ?? []).filter(file => file.type === fileType && !(isPriced && file.paymentType === 'recurring'));
  }

  getImagesById(ids?: string[]) {
    return DBUtils.getItemsByIds(ids, this.coverImages ?? []);
  }

  getImageById(id: string) {
    return DBUtils.getItemById(id, this.coverImages);
  }

  getAssetsById(ids?: string[]) {
    return DBUtils.getItemsByIds(ids, this.companyAssets ?? []);
  }

  /** Returns copies, because screens change them. */
  getCompanyAssets() {
    return (this.companyAssets ?? []).map(asset => new NonRealmAsset().specialUpdate(asset));
  }

  /** Returns copies, the newest image first. */
  getCoverImages() {
    // map() makes a new array, so reversing it doesn't disturb the stored order.
    return (this.coverImages ?? []).map(image => new NonRealmCoverImage().specialUpdate(image)).reverse();
  }

  getIconImageUrl(width: number) {
    // The uploaded icon comes first, and the bare Cloudinary id is used only if that gives no
    // image.
    const image =
      this.iconImage?.toCloudinaryImage() ??
      (this.cloudinaryIconImage ? new CloudinaryImage(this.cloudinaryIconImage) : undefined);
    const url = image?.scale().width(width).autoFormat().highDpr().toUrl();
    // A stock icon is recognized by its id within the finished address. The result is then
    // undefined, just as for a company without an icon, so callers need only one check.
    return stockCompanyIcons.some(icon => url?.includes(icon)) ? undefined : url;
  }
}
