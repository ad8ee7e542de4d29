/*
 * Derives ids from names, so seeds that use the same name mean the same record without passing ids
 * around.
 */
import {idOf} from '../storage/ids';

export const ids = {
  owner: idOf('Mara Lind'),
  admin: idOf('Theo Park'),
  member: idOf('Ines Ruiz'),
  client: idOf('Priya Nair'),
  temporary: idOf('Tomas Weber'),
  expired: idOf('Edda Holm'),
  new: idOf('Noor Haddad'),
  birthday: idOf('Bea Winter'),

  studio: idOf('Juniper Lane Studio'),
  paper: idOf('Harbour Paper'),
  plannersOffice: idOf('Copper Beech Events'),
  freshBusiness: idOf('Noor Films'),
};

/**
 * The prefix keeps a project apart from an event of the same name.
 */
export const projectId = (name: string) => idOf(`project ${name}`);
export const eventId = (name: string) => idOf(`event ${name}`);
