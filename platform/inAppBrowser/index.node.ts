/*
 * Records the addresses in their order instead of opening them, and ignores the options.
 */
import type {OpenInAppBrowser} from './types';

export const openedPages: string[] = [];

export const openInAppBrowser: OpenInAppBrowser = async address => void openedPages.push(address);
