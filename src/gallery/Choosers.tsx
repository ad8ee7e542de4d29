import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {CompanyViewController} from '@/controllers/Company/CompanyViewController';
import {TasksViewController} from '@/controllers/Tasks/TasksViewController';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {openModal} from '@/navigation/openModal';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {QNActionButton} from '@/src/app/Components/QNActionButton';
import {Row, Section} from './Section';

const nothing = () => {};
const analytics = {eventName: 'gallery', pageName: ANALYTICS_PAGES._ACTION_SHEET};

const scenes = ['vineyard', 'lake', 'roses', 'lanterns', 'beach'];
const images = () =>
  scenes.map(
    scene =>
      new NonRealmCoverImage({
        id: scene,
        name: scene,
        cloudinary_public_id: `juniper/${scene}`,
        width: 1600,
        height: 1200,
      }),
  );
const files = () =>
  ['Price list.pdf', 'A timeline with a very long name that takes two lines.docx'].map(
    asset_name => new NonRealmAsset({id: asset_name, asset_name}),
  );

const library = (data: object) =>
  openModal({
    name: PrivateRoutes.FileChooserList,
    title: 'Library photos',
    closeId: 'screens.composer.library.files.close',
    passProps: {data: {isModal: true, ...data}},
  });

const choosers: Record<string, () => unknown> = {
  Menu: () =>
    ActionSheetPresenter.showListPicker({
      title: 'Wedding collection',
      noFixedHeight: true,
      analytics,
      getSections: () => [
        {
          data: [
            {title: 'View published smart file', icon: 'eye', callBack: nothing},
            {
              title: 'Configure smart file',
              icon: 'preferences',
              extraTextBelow: 'Rename, set an expiration date, or expire the smart file',
              callBack: nothing,
            },
            {title: 'Copy link to smart file', icon: 'link', isNew: true, callBack: nothing},
          ],
        },
        {hasDivider: true, data: [{title: 'Delete smart file', icon: 'trash', isDestructive: true, callBack: nothing}]},
      ],
    }),
  Sorting: () =>
    ActionSheetPresenter.showListPicker({
      title: 'Sort by',
      noFixedHeight: true,
      analytics,
      getData: () =>
        ['Recent activity', 'Project date', 'Project name'].map((title, index) => ({
          title,
          isSelected: !index,
          callBack: nothing,
        })),
    }),
  Companies: CompanyViewController.showSelectCompanyActionSheet,
  'Task filters': () =>
    TasksViewController.openTasksFilterView({
      selectedFilter: 'today',
      loadCounts: async () => ({all: 112, today: 3, this_week: 9, overdue: 0, approvals: 1, tasks: 8, completed: 40}),
    }),
  'Archive reasons': () =>
    NavigationAdapter.showLightBox({
      screen: PrivateRoutes.NotInterestedContainer,
      passProps: {data: {title: 'Why do you want to archive?', onNotInterestedClick: nothing}},
      style: {tapBackgroundToDismiss: true},
    }),
  'Desktop only': () => ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.NotAvailableActionSheet}),
  'One photo': () =>
    library({
      imageDataSource: images,
      selectMultiple: false,
      imageCropParams: {width: 750, height: 300},
      callback: (_: object, componentId: string) => NavigationAdapter.dismissModal(componentId),
    }),
  'Several files': () => library({imageDataSource: images, fileDataSource: files, onFilesChosen: nothing}),
  'Empty library': () => library({imageDataSource: () => []}),
};

export const Choosers = () => (
  <Section name="Choosers">
    <Row>
      {Object.entries(choosers).map(([name, open]) => (
        <QNActionButton key={name} theme="secondary" text={name} onPress={() => void open()} />
      ))}
    </Row>
  </Section>
);
