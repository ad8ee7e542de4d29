/*
 * Opens the app's menus, pickers and the photo library with sample data, and lists what was
 * chosen. Each button calls an entry of `choosers` with `tell`, and the handlers inside that entry
 * report through it. The choices gather in the state of `Choosers`, so the callbacks of several
 * sheets can be compared one after the other.
 */
import {useState} from 'react';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {CompanyViewController} from '@/controllers/Company/CompanyViewController';
import {type ChooserData, openListPicker} from '@/controllers/Library/openListPicker';
import {TasksViewController} from '@/controllers/Tasks/TasksViewController';
import {NonRealmAsset} from '@/model/entities/NonRealmAsset';
import {NonRealmCoverImage} from '@/model/entities/NonRealmCoverImage';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PrivateRoutes} from '@/navigation/RouteNames';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Row, Section} from './Section';

type Tell = (choice: string) => void;

const analytics = {eventName: 'gallery', pageName: ANALYTICS_PAGES._ACTION_SHEET};

const scenes = ['vineyard', 'lake', 'roses', 'lanterns', 'beach'];
/**
 * A function, so the images are made when the library asks for them. The scene serves as id and
 * name and must be unique in the list.
 */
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

/**
 * `data` is spread last, so its `imageDataSource` replaces the empty one, which is there for
 * callers that give none.
 */
const library = (data: Partial<ChooserData>) => openListPicker('Library photos', {imageDataSource: () => [], ...data});

/**
 * The keys are the texts of the buttons. The result may be anything, a promise included, because
 * the caller throws it away. `Companies` is the function itself, so it receives `tell` as its
 * first argument.
 */
const choosers: Record<string, (tell: Tell) => unknown> = {
  Menu: tell =>
    ActionSheetPresenter.showListPicker({
      title: 'Wedding collection',
      noFixedHeight: true,
      analytics,
      // Two sections, so that the divider sets the destructive entry apart from the rest.
      getSections: () => [
        {
          data: [
            {title: 'View published smart file', icon: 'eye', callBack: () => tell('View')},
            {
              title: 'Configure smart file',
              icon: 'preferences',
              extraTextBelow: 'Rename, set an expiration date, or expire the smart file',
              callBack: () => tell('Configure'),
            },
            {title: 'Copy link to smart file', icon: 'link', isNew: true, callBack: () => tell('Copy')},
          ],
        },
        {
          hasDivider: true,
          data: [{title: 'Delete smart file', icon: 'trash', isDestructive: true, callBack: () => tell('Delete')}],
        },
      ],
    }),
  Sorting: tell =>
    ActionSheetPresenter.showListPicker({
      title: 'Sort by',
      noFixedHeight: true,
      analytics,
      // `!index` is true for 0 alone, so "Recent activity" is marked as selected. A choice is
      // reported but not kept, and the mark is in the same place next time.
      getData: () =>
        ['Recent activity', 'Project date', 'Project name'].map((title, index) => ({
          title,
          isSelected: !index,
          callBack: () => tell(title),
        })),
    }),
  Companies: CompanyViewController.showSelectCompanyActionSheet,
  'Task filters': tell =>
    TasksViewController.openTasksFilterView({
      selectedFilter: 'today',
      onFilterChanged: tell,
      // Fixed counts with one, two and three digits and a zero, so that the different widths can
      // be seen.
      loadCounts: async () => ({all: 112, today: 3, this_week: 9, overdue: 0, approvals: 1, tasks: 8, completed: 40}),
    }),
  'Archive reasons': tell =>
    NavigationAdapter.showLightBox({
      screen: PrivateRoutes.NotInterestedContainer,
      passProps: {
        data: {
          workspaceId: 'gallery',
          title: 'Why do you want to archive?',
          // The reason may be missing, but `tell` needs a string.
          onNotInterestedClick: ({reason}) => tell(reason ?? ''),
        },
      },
      style: {tapBackgroundToDismiss: true},
    }),
  'Desktop only': () => ActionSheetPresenter.showActionSheetOverlay({screen: PrivateRoutes.NotAvailableActionSheet}),
  'One photo': tell =>
    library({
      imageDataSource: images,
      selectMultiple: false,
      imageCropParams: {width: 750, height: 300},
      // The picker passes its own `componentId`, and closing it is left to this callback. That
      // happens for entries of other types too, which are not reported.
      callback(entry, componentId) {
        if (entry.type === 'image') tell(`${entry.item.name}, ${entry.croppedImage?.cropRect?.width} pixels wide`);
        NavigationAdapter.dismissModal(componentId);
      },
    }),
  'Several files': tell =>
    library({
      imageDataSource: images,
      fileDataSource: files,
      // Files and images come together in one answer: two files and three images are reported as
      // "2 files, 3 images".
      onFilesChosen: ({item}: {item: {files: object[]; images: object[]}}) =>
        tell(`${item.files.length} files, ${item.images.length} images`),
    }),
  'Empty library': () => library({imageDataSource: () => []}),
};

export function Choosers() {
  const [choices, setChoices] = useState<string[]>([]);
  // Adds to the newest list and not to the one from the render in which the sheet was opened. A
  // sheet that stays open and calls an older `tell` therefore loses no earlier choice: "View" and
  // then "Copy" gives "View, Copy".
  const tell = (choice: string) => setChoices(earlier => [...earlier, choice]);
  return (
    <Section name="Choosers">
      <PaperText>Chosen: {choices.join(', ')}</PaperText>
      <Row>
        {Object.entries(choosers).map(([name, open]) => (
          <QNActionButton key={name} theme="secondary" text={name} onPress={() => void open(tell)} />
        ))}
      </Row>
    </Section>
  );
}
