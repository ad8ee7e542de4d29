/** Where the image host keeps the pictures of each kind. `id` names who or what owns them. */
const FOLDERS = {
  cover: id => `companies/${id}/cover/${Date.now()}`,
  icon: id => `company/${id}/icon/`,
  profile_image: id => `user/${id}/profile_image/`,
  workspace_message: id => `workspaces/${id}/message/${Date.now()}/`,
} satisfies Record<string, (id: string) => string>;

export type UploadKind = keyof typeof FOLDERS;

export const uploadFolder = (kind: UploadKind, id: string) => FOLDERS[kind](id);
