/*
 * Lists the templates of one folder, with their number and a button for the sort order above them.
 * The folder and what to do with a chosen template come in through data, while the loading flag is
 * read from the shared flowTemplatesStore. On each render the folder is asked for its templates,
 * which are sorted and passed to LoadedList. Choosing another order changes local state and so
 * sorts them again; pressing a template tracks the press and then calls the handler from data. An
 * empty folder offers to start from blank instead.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {Screens} from '@/constants/Screens';
import {SortTemplateProperties} from '@/constants/SortTemplateProperties';
import {showTemplateSortBy, type TemplateOrder} from '@/controllers/SmartFiles/Templates/showTemplateSortBy';
import type {TemplatesFolderData} from '@/controllers/SmartFiles/Templates/showTemplatesFolderScreen';
import type {TemplateRecord} from '@/controllers/SmartFiles/Templates/templateFolders';
import {getCreatedAtString, getItemFolderNameByPath} from '@/controllers/SmartFiles/Templates/templateTexts';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {CompanyController} from '@/model/controllers/CompanyController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {Icon} from '@/src/app/Components/images/Icon';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import emptyFolder from '@/src/assets/illustrations/empty-folder.svg';
import {rootStore} from '@/stores/rootStore';
import {TemplateListItemView} from './TemplateListItemView';

interface TemplatesFolderScreenProps {
  componentId: string;
  data: TemplatesFolderData;
}

const {_LOAD, _TAPPED, _ACTION} = ANALYTICS_EVENT_NAMES;

/**
 * It has to stay an observer: isLoading is read from the store while rendering, and without the
 * wrapper the end of loading wouldn't by itself draw the list.
 */
export const TemplatesFolderScreen = observer(function TemplatesFolderScreen(props: TemplatesFolderScreenProps) {
  const {componentId, data} = props;
  const {folder, page, onPress, startFromBlankFlow} = data;
  // Kept in this screen alone, so a newly opened folder starts with the first entry of
  // SortTemplateProperties again.
  const [order, setOrder] = useState<TemplateOrder>(SortTemplateProperties[0]);
  // This status counts just while the store says it's loading; see isKnown below.
  const {status, reload} = useLoaded(CompanyController.fetchAllMyFlowTemplates);

  const leave = () => NavigationAdapter.pop(componentId);
  const analytics = {mainEvent: _LOAD, eventName: 'templates_folder', pageName: 'Templates folder'};
  useNavigationScreen(componentId, analytics, leave, buttonId => {
    // Pressing the back button in the top bar takes the same way out as the leave handler given to
    // the hook.
    if (buttonId === Screens.COMPOSER.FILES._BACK) leave();
  });
  useOnMount(() => QNAnalyticsController.newTrackWithProperties(_LOAD, 'folder', {page}));

  // Handed to the sort sheet together with the current order. The new state renders the screen
  // again, and the sorting happens there.
  const onChangeSortBy = (chosen: TemplateOrder) => {
    setOrder(chosen);
    // Looked up by selectorName, the same text the header button shows. Changing that text also
    // means changing the key in the analytics types, or type becomes undefined.
    const type = SmartFilesUtil.getAnalyticsSortingTypes()[chosen.selectorName];
    QNAnalyticsController.newTrackWithProperties(_ACTION, 'sort_by', {type, page: 'start_from'});
  };
  const onPressTemplate = (template: TemplateRecord) => {
    QNAnalyticsController.newTrackWithProperties(_TAPPED, 'template', {page});
    onPress(template);
  };

  // Once the store has finished loading, the list is ready whatever the request's own status says.
  // Until then that status goes to LoadedList, which also gets the failure text and reload.
  const isKnown = !rootStore.flowTemplatesStore.isLoading;
  // The spread gives sortData a new array, so sorting can't reorder the one that
  // folder.templates() returned. While loading the value is undefined, not an empty array, which
  // keeps "not known yet" apart from "this folder is empty". The head is hidden in both cases, as
  // neither has a length above 0; one template reads "1 template", two read "2 templates".
  const templates = isKnown ? SmartFilesUtil.sortData([...folder.templates()], order.key) : undefined;
  return (
    <View style={styles.screen}>
      {templates?.length ? (
        <View style={styles.head}>
          <PaperText style={[Typography.body14, styles.quiet]}>
            {`${templates.length} ${templates.length === 1 ? 'template' : 'templates'}`}
          </PaperText>
          <Pressable
            accessibilityRole="button"
            accessibilityHint="Changes the order"
            onPress={() => void showTemplateSortBy(order, onChangeSortBy)}
            style={({pressed}) => [styles.order, pressed && styles.pressed]}
          >
            <PaperText style={Typography.subtitle14}>{order.selectorName}</PaperText>
            <Icon name="chevron-down-16" color={Colors.GREY._TWO} />
          </Pressable>
        </View>
      ) : null}
      <LoadedList
        data={templates}
        status={isKnown ? 'ready' : status}
        reload={reload}
        failureText="Templates could not be loaded"
        keyExtractor={({id, _id}) => id ?? _id}
        renderItem={({item}) => (
          <TemplateListItemView
            title={item.title}
            actionBlockTypes={item.action_block_types}
            subtitleTwo={
              folder.isMixed ? `in ${getItemFolderNameByPath(item.path)}` : getCreatedAtString(item.created_at)
            }
            isStarred={item.starred}
            thumbnailData={item.thumbnail_image}
            onPress={() => onPressTemplate(item)}
          />
        )}
        empty={
          <EmptyState
            picture={emptyFolder}
            title="This folder is feeling empty"
            text="Manage the content of your template folders from our website or just start from blank."
            button={{text: 'START FROM BLANK', onPress: startFromBlankFlow}}
          />
        }
      />
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16},
  quiet: {color: Colors.GREY._TWO},
  order: {flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44},
  pressed: {opacity: 0.6},
});
