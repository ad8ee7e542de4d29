/*
 * Builds the top bar of a file screen: the bar, its title component and the buttons on the right.
 * `FILE_KINDS` picks one of two looks: a transparent bar drawn over the content for payable kinds,
 * an opaque one for the others. `fileTopBar` also works before the file exists, so a bare title is
 * enough for it, while `getTopRightButtons` needs a loaded file, because it asks about ownership
 * and drafts.
 */
import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {leaveButton} from '@/navigation/leaveButton';
import {PublicRoutes} from '@/navigation/RouteNames';
import type {ButtonOptions, TopBarOptions} from '@/platform/navigation/types';
import {FILE_KINDS, type FileType} from './fileKinds';

/** A file that has not been created yet has only a title. */
export type ShownFile = NonRealmWorkspaceFile | {title: string};

const testID = 'e2e_rules';

export const fileBarColor = (type: FileType) => (FILE_KINDS[type].isPayable ? Colors.WHITE._ONE : Colors.BLACK._TWO);

export function getFileTitleComponent(file: ShownFile, titleColor?: string) {
  // The method's presence tells a loaded file from a bare title, which gets the status "Draft" and
  // no version. A list of 0 versions gives no version either, as `||` turns 0 into `undefined`.
  const known = 'getFileStatus' in file ? file : undefined;
  const data = {
    titleColor,
    fileName: file.title,
    fileStatus: known ? known.getFileStatus() : 'Draft',
    fileVersion: known?.fileVersionContainer?.versions?.length || undefined,
    isDraft: Boolean(known?.fileVersionContainer?.draftEditable),
    isCanceled: known?.isCanceled,
  };
  return {component: {name: PublicRoutes.NavBarFileTitle, alignment: 'fill' as const, passProps: {data}}};
}

export function fileTopBar(type: FileType, file: ShownFile, isModal: boolean): TopBarOptions {
  const {isPayable, screens} = FILE_KINDS[type];
  const color = fileBarColor(type);
  return {
    visible: true,
    animate: true,
    title: getFileTitleComponent(file, isPayable ? color : undefined),
    leftButtons: [{...leaveButton(!isModal, screens.SELECT), color, testID}],
    ...(isPayable
      ? {background: {color: Colors._TRANSPARENT}, elevation: 0, noBorder: true, drawBehind: true}
      : {background: {color: Colors.WHITE._ONE}, elevation: 1, noBorder: false, drawBehind: false}),
  };
}

/** The menu comes last, so that it doesn't move when the "edit" button disappears. */
export function getTopRightButtons(file: NonRealmWorkspaceFile, color: string): ButtonOptions[] {
  if (!file.isOwner()) return [];
  const {SELECT} = FILE_KINDS[file.type as FileType].screens;
  const menu = {
    id: SELECT._THREE_DOTS,
    icon: ICON_IMAGE.NAV_BAR._THREE_DOTS,
    color,
    accessibilityLabel: 'File menu',
    testID,
  };
  // The `in` check also lets TypeScript accept `SELECT._DRAFT` below, since the ids of a kind may
  // lack it.
  if (!('_DRAFT' in SELECT && file.canCreateDraft())) return [menu];
  return [{id: SELECT._DRAFT, icon: ICON_IMAGE.NAV_BAR._PENCIL, color, testID}, menu];
}
