/** In the order in which they were opened. Only the last one is written in: what is chosen belongs to it alone. */
const open: string[] = [];

export const openComposers = {
  add(componentId: string) {
    open.push(componentId);
    return () => void open.splice(open.indexOf(componentId), 1);
  },
  isLast: (componentId: string) => open.at(-1) === componentId,
};
