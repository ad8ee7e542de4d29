const groupAssets = (id: string) => `groups/${id || 'new_group'}/group_assets/${Date.now()}-`;
const companyAssets = (id: string) => `companies/${id}/assets/${Date.now()}/`;

/** `id` is the id of the company, project or member that the picture belongs to. */
const FOLDERS = {
  cover: id => `companies/${id}/cover/${Date.now()}`,
  icon: id => `company/${id}/icon/`,
  profile_image: id => `user/${id}/profile_image/`,
  workspace_message: id => `workspaces/${id}/message/${Date.now()}/`,
  logo: id => `company/${id}/logo/`,
  group_message: id => `groups/${id}/message/${Date.now()}/`,
  event_message: id => `events/${id}/message/${Date.now()}/`,
  setup_asset: id => `companies/${id}/setup_assets/${Date.now()}-`,
  group_cover: groupAssets,
  group_logo: groupAssets,
  group_asset: groupAssets,
  company_file: companyAssets,
  group_gallery_image: companyAssets,
  project_gallery_image: id => `network/project/${id}/assets/${Date.now()}/`,
  user_identification_doc: id => `user/${id}/user_identification_doc/${Date.now()}-`,
} satisfies Record<string, (id: string) => string>;

export type UploadKind = keyof typeof FOLDERS;

export const uploadFolder = (kind: UploadKind, id: string) => FOLDERS[kind](id);

/** Returns the folder with a placeholder for the file's name, in the image host's format. Null for an unknown type. */
export const getImageUploadModel = (type: string, id: string) =>
  Object.hasOwn(FOLDERS, type)
    ? {type, id, key: uploadFolder(type as UploadKind, id) + (type === 'cover' ? '' : '$' + '{filename}')}
    : null;
