import {createHash, randomBytes} from 'node:crypto';

export const newId = () => randomBytes(12).toString('hex');

/** The id of a demo record: the same name always gives the same id. */
export const idOf = (name: string) => createHash('sha256').update(name).digest('hex').slice(0, 24);
