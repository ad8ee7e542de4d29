/** Members' pages have no such box. */
export const disableLogBox = () => {};
