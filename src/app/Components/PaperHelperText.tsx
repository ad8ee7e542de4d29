/*
 * Wraps Paper's helper text with the app's theme and font, and has screen readers announce changes
 * politely.
 */
import type {ComponentProps} from 'react';
import {HelperText} from 'react-native-paper';
import {FONTS} from '@/constants/AppConstants/FONTS';
import {getTheme} from '@/src/app/Components/getTheme';
import {unmasked} from '@/src/app/Components/unmasked';

/**
 * Comes before the caller's `style`, which can therefore replace the font.
 */
const base = {fontFamily: FONTS._PROXIMA_NOVA};

/** The line under a field. */
export const PaperHelperText = ({style, ...props}: ComponentProps<typeof HelperText>) => (
  <HelperText theme={getTheme()} aria-live="polite" {...props} style={[unmasked, base, style]} />
);
