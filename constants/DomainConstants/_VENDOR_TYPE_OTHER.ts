/** What a business type that the member typed in is made from. */
export const _VENDOR_TYPE_OTHER = {type: 'other', icon: 'person', isCustom: true} as const;
