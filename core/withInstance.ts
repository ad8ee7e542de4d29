/** Lets callers use a controller both directly and through its property `instance`, which is the same object. */
export const withInstance = <Members extends object>(members: Members) => Object.assign(members, {instance: members});
