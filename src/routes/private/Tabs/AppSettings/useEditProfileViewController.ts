/*
 * Supplies the press handlers of the profile row: the row tracks the tap and opens the editor,
 * while the picture opens the photo screen.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {showPhotoScreen} from '@/controllers/Photos/showPhotoScreen';
import {openEditProfileScreen} from '@/controllers/Profile/openEditProfileScreen';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';

export const useEditProfileViewController = (componentId: string) => ({
  editProfileProps: {
    onEditProfilePress() {
      QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'edit_profile', {
        page: 'profile_settings',
      });
      void openEditProfileScreen();
    },

    onProfileImagePress() {
      // Read at the time of the press, so it is the current picture. Without a URL the tap does
      // nothing.
      const url = UserController.getConnectedUser().getIconImageUrl(SCREEN._WIDTH);
      if (url) void showPhotoScreen(componentId, {url});
    },
  },
});
