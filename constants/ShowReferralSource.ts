export const ShowReferralSource = {
  TRIGGER: 'trigger',
  TOOLS: 'tools',
  SETTINGS: 'settings',
  DEEP_LINK: 'deep_link',
} as const;
