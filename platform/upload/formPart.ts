import type {FilePart} from './types';

/** Phones read the file by its path during the upload. */
export async function formPart(form: FormData, name: string, {path, name: fileName, type}: FilePart) {
  form.append(name, {uri: path, name: fileName, type} as unknown as Blob);
}
