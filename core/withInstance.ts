/** A controller is one plain object. Under the name `instance` callers find the same object, not another half of it. */
export const withInstance = <Members extends object>(members: Members) => Object.assign(members, {instance: members});
