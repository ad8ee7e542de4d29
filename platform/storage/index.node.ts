import {inMemory} from './inMemory';

export const storage = inMemory();
