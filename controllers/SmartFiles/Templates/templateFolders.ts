import {FlowDefaultFolders} from '@/constants/FlowDefaultFolders';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {rootStore} from '@/stores/rootStore';

/** A template, or a file that was sent, in the server's format. */
export type TemplateRecord = RawRecord & {
  readonly _id: string;
  readonly id?: string;
  readonly title?: string;
  readonly path?: string;
  readonly starred?: boolean;
  readonly created_at?: string;
  readonly shared_at?: string;
  readonly project?: {readonly event_name?: string} | null;
  readonly action_block_types?: readonly string[] | null;
  readonly thumbnail_image?: object | null;
};

export interface TemplateFolder {
  id: string;
  /** The name in the list of folders. */
  path: string;
  icon: string;
  testID?: string;
  /** The title of the opened folder, if it differs from `path`. */
  folderName?: string;
  /** The templates come from several folders, so each row shows the name of its folder. */
  isMixed?: boolean;
  templates(): readonly TemplateRecord[];
}

const {_ALL_MY_TEMPLATES, _FAVORITES, _MY_FLOWS} = FlowDefaultFolders;
const store = rootStore.flowTemplatesStore;
const as = (templates: readonly RawRecord[] = []) => templates as readonly TemplateRecord[];

const allTemplates: TemplateFolder = {
  ..._ALL_MY_TEMPLATES,
  id: 'all',
  folderName: 'All my templates',
  isMixed: true,
  templates: () => as(store.allMyTemplates),
};
const starred: TemplateFolder = {
  ..._FAVORITES,
  id: 'starred',
  folderName: 'Favorites',
  templates: () => as(store.favorites),
};
const saved: TemplateFolder = {..._MY_FLOWS, id: 'saved', templates: () => as(store.myTemplates)};

const ownFolders = () =>
  store.folders.map(
    ({id = '', path = ''}): TemplateFolder => ({
      id,
      path,
      icon: 'projects',
      templates: () => as(store.getFolderTemplates(id)),
    }),
  );

export const getFoldersTemplatesSections = () => [
  {title: '', data: [allTemplates]},
  {title: 'MY FOLDERS', data: [starred, saved, ...ownFolders()]},
];

export const getInvoicesTemplateFolder = () => ownFolders().find(({path}) => path === 'Invoices');
