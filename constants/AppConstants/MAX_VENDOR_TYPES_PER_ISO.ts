/**
 * Caps the vendor types at five; the constant enforces nothing by itself, so code that adds one
 * has to compare first.
 */
export const MAX_VENDOR_TYPES_PER_ISO = 5;
