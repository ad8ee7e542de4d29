/**
 * The IDs of the open composers, the oldest first. Only the last one can be used, so it alone gets the files and
 * templates that the member chooses.
 */
const open: string[] = [];

export const openComposers = {
  add(componentId: string) {
    open.push(componentId);
    return () => void open.splice(open.indexOf(componentId), 1);
  },
  isLast: (componentId: string) => open.at(-1) === componentId,
};
