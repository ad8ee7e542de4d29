/**
 * Holds the font family name that `Typography` gives to its styles.
 */
export const DesignFonts = {_PROXIMA_NOVA: 'proxima nova'};
