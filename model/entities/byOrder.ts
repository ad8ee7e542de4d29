/** Those without a place stay where they are. */
export const byOrder = ({order: a}: {order?: number}, {order: b}: {order?: number}) =>
  a === undefined || b === undefined ? 0 : a - b;
