/**
 * Names the steps of saving an image to a workspace file, for a cover and for a payable service.
 * Both share uploading, saving to the library and the final save, while the service also has
 * selecting and removing. The last part of the string repeats between the two, so identify a step
 * by its whole string.
 */
export const PROCESS_STEPS = {
  WORKSPACE_FILE: {
    SAVE_COVER_IMAGE: {
      _UPLOAD_IMAGE: 'step.workspace_file.save_cover_image.upload_image',
      _SAVE_IMAGE_TO_LIBRARY: 'step.workspace_file.save_cover_image.save_image_to_library',
      _SAVE_IMAGE_FINAL: 'step.workspace_file.save_cover_image.save_image_final',
    },
    SAVE_PAYABLE_SERVICE_IMAGE: {
      _SELECT_IMAGE: 'step.workspace_file.save_payable_service_image.select_image',
      _UPLOAD_IMAGE: 'step.workspace_file.save_payable_service_image.upload_image',
      _SAVE_IMAGE_TO_LIBRARY: 'step.workspace_file.save_payable_service_image.save_image_to_library',
      _SAVE_IMAGE_FINAL: 'step.workspace_file.save_payable_service_image.save_image_final',
      _REMOVE_IMAGE: 'step.workspace_file.save_payable_service_image.remove_image',
    },
  },
} as const;
