import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** Opens a full-screen breathing exercise, which has its own close button. */
export const showZenMode = () =>
  NavigationAdapter.showModal({
    stack: {
      children: [
        {
          component: {
            name: PrivateRoutes.Zen,
            options: {
              modalPresentationStyle: 'fullScreen',
              layout: {backgroundColor: Colors._QUILLNEST},
              statusBar: {visible: false},
              topBar: {visible: false, leftButtons: []},
            },
          },
        },
      ],
    },
  });
