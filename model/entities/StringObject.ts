/**
 * Turns a string into a plain `{value}` record; an update ignores the held record and makes a new
 * one.
 */
export class StringObject {
  static readonly schema = {name: 'StringObject', properties: {value: 'string'}} as const;

  constructor(readonly value: string) {}

  static createEntity(value: string) {
    return {value};
  }

  static updateEntity(_held: unknown, value: string) {
    return StringObject.createEntity(value);
  }

  toString() {
    return this.value;
  }
}
