import type {Entity} from './Entity';
import {type EntityClass, NonRealmBaseManager} from './NonRealmBaseManager';

/** `model` is a function, because entity classes import each other in circles and may not be defined yet. */
export function managerOf<E extends Entity & {id?: string}>(kind: string, model: () => EntityClass<E>) {
  class Manager extends NonRealmBaseManager<E> {
    readonly MODEL_NAME = kind;

    getModelWrapper() {
      return model();
    }
  }
  return {instance: new Manager()};
}
