/**
 * Names the row types and section types of the project details screen. Both sets contain 'header',
 * so that string alone doesn't say which set it came from. Scheduled sessions are
 * 'scheduledSessions' as a row but 'scheduled_sessions' as a section.
 */
export const PROJECT_DETAILS = {
  TYPES: {
    _HEADER: 'header',
    _SHORT_TEXT: 'shortText',
    _SHORT_TEXT_TAPABLE: 'shortTextTapable',
    _LONG_TEXT: 'longText',
    _DATES_AND_LOCATIONS: 'datesAndLocations',
    _OWN_CALENDAR: 'ownCalendar',
    _SCHEDULED_SESSIONS: 'scheduledSessions',
    _NOTES: 'notes',
  },
  SECTION_TYPES: {
    _HEADER: 'header',
    _PUBLIC: 'public',
    _PRIVATE: 'private',
    _PRIVATE_2: 'private_2',
    _SCHEDULED_SESSIONS: 'scheduled_sessions',
  },
} as const;
