import {buildConfiguration} from '@/platform/buildConfiguration';

/** Settings for development. Production builds ignore them. */
export const DevLocalConfig = {
  QN_ACTIVE_DOMAIN_CONFIG: 7,
  BASE_URL_OFFICE: buildConfiguration.officeServerUrl,
  CURRENT_STAGING_BRANCH: '',
  USER_EMAIL: buildConfiguration.developerEmail,
  OPP_PAGE_SIZE: 12,
  SHOW_SETUP_GUIDE_BUTTONS: false,
  TABS_TO_SHOW: {projects: true, calendar: true, tools: true, notifications: true, settings: true} as Record<
    string,
    boolean
  >,
  IS_HIDE_YELLOW_BOX: true,
  IS_LOG_NETWORK_CONTROLLER: true,
};
