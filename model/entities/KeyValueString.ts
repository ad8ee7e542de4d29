/**
 * Describes a stored pair of strings and builds such pairs, where an update replaces the held pair
 * entirely.
 */
export type KeyValue<Value = string> = {key: string; value: Value};

const createEntity = <Value>({key, value}: KeyValue<Value>): KeyValue<Value> => ({key, value});

export const KeyValueString = {
  schema: {name: 'KeyValueString', properties: {key: 'string', value: 'string'}} as const,
  createEntity,
  updateEntity: <Value>(_held: unknown, pair: KeyValue<Value>) => createEntity(pair),
};
