/*
 * Fetches the path first, because a browser's form needs a blob.
 */
import type {FilePart} from './types';

export async function formPart(form: FormData, name: string, {path, name: fileName}: FilePart) {
  form.append(name, await (await fetch(path)).blob(), fileName);
}
