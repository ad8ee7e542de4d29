/**
 * Holds field types and crop sizes for the forms of workspace files. The cover here is 1250 by
 * 500, a ratio of 2.5:1, whereas a project's cover in EVENT is 1500 by 500, or 3:1, so the two
 * sizes aren't interchangeable.
 */
export const FORMS = {
  WORKSPACE_FILES: {
    TYPES: {
      _SHORT_TEXT: 'shortText',
      _SHORT_TEXT_TAPABLE: 'shortTextTapable',
      _TOGGLE_BUTTON: 'toggableButton',
    },
    CROP: {
      _COVER_IMAGE_CROP_WIDTH: 1250,
      _COVER_IMAGE_CROP_HEIGHT: 500,
      _SQUARE_IMAGE_CROP_RESOLUTION_SMALL: 1200,
    },
  },
} as const;
