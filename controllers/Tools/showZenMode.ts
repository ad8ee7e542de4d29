import {Colors} from '@/constants/Colors';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';

/** A minute of calm on the whole screen, which has a way out of its own. */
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
