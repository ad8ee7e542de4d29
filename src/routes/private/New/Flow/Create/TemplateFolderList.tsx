/*
 * Lists the template folders in titled sections and hands a pressed folder to the provider, which
 * opens it. The sections are computed anew in each render, and the context only adds the status
 * and the retry.
 */
import {observer} from 'mobx-react-lite';
import type {ReactElement} from 'react';
import {View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {getFoldersTemplatesSections, type TemplateFolder} from '@/controllers/SmartFiles/Templates/templateFolders';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {LoadFailure} from '@/src/app/Components/lists/LoadFailure';
import {SectionedList} from '@/src/app/Components/lists/SectionedList';
import {useCreateFlowContext} from './CreateFlowProvider';
import {SectionHeader} from './SectionHeader';
import {TemplateFolderRow} from './TemplateFolderRow';

interface TemplateFolderListProps {
  /** The name of this page in analytics events. */
  page: string;
  footer?: ReactElement;
}

export const TemplateFolderList = observer(function TemplateFolderList({page, footer}: TemplateFolderListProps) {
  // The failure message doesn't depend on whether there are rows, so it can stand below folders
  // that are already listed. There is no spinner for a running load.
  const {onPressFolder, folders} = useCreateFlowContext();
  // `page` goes both to the folder's screen and into the event, so both name the list the member
  // came from.
  const open = (folder: TemplateFolder) => {
    onPressFolder(folder, page);
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'folder', {page});
  };
  return (
    <SectionedList<TemplateFolder, {title: string; data: TemplateFolder[]}>
      data={getFoldersTemplatesSections()}
      keyExtractor={({id}) => id}
      renderSectionHeader={SectionHeader}
      renderItem={({item}) => (
        <TemplateFolderRow label={item.path} icon={item.icon} testID={item.testID} onPress={() => open(item)} />
      )}
      ListHeaderComponent={<View style={{height: 20}} />}
      ListFooterComponent={
        <>
          {folders.status === 'failed' ? (
            <LoadFailure text="Folders could not be loaded" onRetry={() => void folders.reload()} />
          ) : null}
          {footer}
        </>
      }
    />
  );
});
