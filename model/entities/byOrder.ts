/** Entries without an order keep their position. */
export const byOrder = ({order: a}: {order?: number}, {order: b}: {order?: number}) =>
  a === undefined || b === undefined ? 0 : a - b;
