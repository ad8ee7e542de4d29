/*
 * Builds the commands for members, signatures and templates in a contract. Member records are
 * first cut down and renamed by `without` and `formatMember`, and `command` then wraps the result.
 */
import {ACTIONS_NAME} from '@/constants/webviewApi/ACTIONS_NAME';
import {toSnakeCaseKeys} from '@/core/toSnakeCaseKeys';
import {command} from './command';

type Member = {readonly id?: string | null; readonly name?: string | null; readonly [key: string]: unknown};
type User = Member & {company?: object | null};

/**
 * Returns a copy, so the caller's record stays unchanged.
 */
const without = (record: object, ...keys: string[]) =>
  Object.fromEntries(Object.entries(record).filter(([key]) => !keys.includes(key)));

/**
 * Without a member the result is `undefined`, which JSON leaves out: `updateContact` then sends
 * only `userId` and `isNewMember`.
 */
export function formatMember(member?: Member) {
  if (!member) return undefined;
  // `id` and `name` are removed first, as they would otherwise be sent under both their old and
  // new names.
  return {...toSnakeCaseKeys<object>(without(member, 'id', 'name')), _id: member.id, full_name: member.name};
}

export const contractCommands = {
  addMember(user: User) {
    const known = without(user, 'emailSignatures', 'jobTitle', 'cloudinaryIconImage', 'isSubscribed');
    const company = user.company && without(user.company, 'about');
    // The shortened company replaces the full one that is still in `known`, so it must come after
    // it.
    return command(ACTIONS_NAME._ADD_MEMBER, {member: formatMember({...known, ...(company && {company})})});
  },
  updateContact: (userId: string, isNewMember: boolean, member?: Member) =>
    command(ACTIONS_NAME._UPDATE_CONTACT, {userId, isNewMember, member: formatMember(member)}),
  updateAssigneeOfSignature: (blockId: string, signeeId: string) =>
    command(ACTIONS_NAME._UPDATE_ASSIGNEE_OF_CONTRACT, {blockId, signeeId}),

  applyTemplate: (templateId: string, blockId: string, blockType: string) =>
    command(ACTIONS_NAME._APPLY_TEMPLATE, {templateId, blockId, blockType}),
  /** Without a template the block starts empty. */
  applyReusableSFTemplate: ({template, blockType, blockId}: {template?: object; blockType: string; blockId?: string}) =>
    command(ACTIONS_NAME._APPLY_REUSABLE_SF_TEMPLATE, {template, blockId, blockType}),

  editAgreementCancel: () => command(ACTIONS_NAME._FILE_EDIT_AGREEMENT_FIELD_CANCEL),
};
