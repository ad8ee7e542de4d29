import type {FilePart} from './types';

/** The phone reads the file itself while it sends. */
export async function formPart(form: FormData, name: string, {path, name: fileName, type}: FilePart) {
  form.append(name, {uri: path, name: fileName, type} as unknown as Blob);
}
