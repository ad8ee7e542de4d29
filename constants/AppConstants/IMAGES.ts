/*
 * Builds the addresses of hosted images from the image host and cloud name in the build
 * configuration. The animated image sits directly under the upload root and the icons in a folder
 * below it, so a change of host moves them all together.
 */
import {buildConfiguration} from '@/platform/buildConfiguration';

/**
 * The parts are joined with their own slashes, so the configured host must not end in one.
 */
const host = `${buildConfiguration.imageHostUrl}/${buildConfiguration.imageCloudName}/image/upload`;
/**
 * Extends the upload root, so _FLOW, for instance, becomes that root followed by
 * /system_web/svg_icons/flow-16.svg.
 */
const folder = `${host}/system_web/svg_icons`;

export const IMAGES = {
  _SCHEDULING: `${host}/mobile_app/Scheduling-onboarding-GIF-580x350-_textual-link.gif`,
  _TIMELINE: `${folder}/timeline-16.svg`,
  _FLOW: `${folder}/flow-16.svg`,
  _INVOICE: `${folder}/Invoice-16.svg`,
  _PROPOSAL: `${folder}/proposal-16.svg`,
  _QUESTIONNAIRE: `${folder}/questionnaire-16.svg`,
  _AGREEMENT: `${folder}/agreement-16.svg`,
  _BROCHURE: `${folder}/brochure-16.svg`,
  _ARROW_RIGHT: `${folder}/arrow-right-16.svg`,
  _ARROW_DOWN: `${folder}/arrow-down-16.svg`,
} as const;
