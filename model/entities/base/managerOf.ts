import type {Entity} from './Entity';
import {type EntityClass, NonRealmBaseManager} from './NonRealmBaseManager';

/** The manager of a kind that needs no operations of its own. Kinds refer to each other, so each names its class late. */
export function managerOf<E extends Entity & {id?: string}>(kind: string, model: () => EntityClass<E>) {
  class Manager extends NonRealmBaseManager<E> {
    readonly MODEL_NAME = kind;

    getModelWrapper() {
      return model();
    }
  }
  return {instance: new Manager()};
}
