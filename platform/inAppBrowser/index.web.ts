/*
 * Hands the address to `openTab`; the options have no effect here.
 */
import {openTab} from '../openTab.web';
import type {OpenInAppBrowser} from './types';

export const openInAppBrowser: OpenInAppBrowser = async address => openTab(address);
