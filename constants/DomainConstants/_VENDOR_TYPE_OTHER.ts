/** The base of a business type that the member has typed in instead of choosing one from the list. */
export const _VENDOR_TYPE_OTHER = {type: 'other', icon: 'person', isCustom: true} as const;
