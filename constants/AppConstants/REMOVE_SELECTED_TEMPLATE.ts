/**
 * A shared name for removing the selected template, held once so that its uses can't drift apart.
 */
export const REMOVE_SELECTED_TEMPLATE = 'removeSelectedTemplate';
