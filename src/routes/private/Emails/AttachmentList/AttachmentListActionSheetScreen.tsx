/*
 * Shows the composer's attachments in an action sheet, with a row on top for attaching more. The
 * sheet works on the composer's own attachments object, which it passes to each row for removal
 * and to the attach modal for additions. As a MobX observer, it renders again when observable
 * values that it read while rendering change.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {AttachmentsObject} from '@/controllers/Emails/AttachmentsObject';
import {openAttachFilesModal} from '@/controllers/Emails/composerSheets';
import {Log} from '@/core/Log';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {Icon} from '@/src/app/Components/images/Icon';
import {useModalScreen} from '@/src/app/Components/screens/useModalScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {nameOf} from './attachmentLook';
import {ListItemView} from './ListItemView';

interface AttachmentListProps {
  componentId: string;
  data: {
    type?: string;
    /** The same object as in the composer, so that changes appear in both places. */
    attachments: AttachmentsObject;
    workspaceId: string;
  };
}

/**
 * Truncated to whole units: a screen height of 800 gives 463.2, so the sheet is 463 high.
 */
const HEIGHT = Math.trunc(0.579 * SCREEN._HEIGHT);
const ANALYTICS = {
  mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
  eventName: 'attachment list',
  pageName: 'Attach List Screen View',
  props: {page: 'attachment_list'},
};

export const AttachmentListActionSheetScreen = observer(function AttachmentListActionSheetScreen({
  componentId,
  data: {attachments, workspaceId},
}: AttachmentListProps) {
  // Two steps are kept apart here: close acts on the sheet, while dismiss acts on the screen that
  // hosts it. The code below calls close, and dismiss is given to the sheet as its onClose.
  const {actionSheetRef, close} = useUltraActionSheet();
  const [dismiss] = useModalScreen(componentId, ANALYTICS, close, NavigationAdapter.ORDER._MODAL);
  // Both values are read during render, which is what lets the observer track them. A count of 3
  // gives the title "3 Attachments"; 0 is falsy and gives "No attachments".
  const {attachmentsArray, numberOfAttachments: count} = attachments;
  // Logs the names once, as they are when the sheet opens. Later additions and removals don't log
  // the list again.
  useOnMount(() => void Log.log('attachments', attachmentsArray.map(nameOf)));

  // The sheet closes only after the promise of openAttachFilesModal has resolved, so it stays in
  // place until then.
  const addAttachment = async () => {
    await openAttachFilesModal(workspaceId, attachments);
    close();
  };

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      onClose={dismiss}
      height={HEIGHT}
      fullScreenAllowed
      accessibilityLabel="Attachments"
      HeaderComponent={
        <PaperText accessibilityRole="header" style={[Typography.title18, styles.title]}>
          {count ? `${count} Attachments` : 'No attachments'}
        </PaperText>
      }
      flatListProps={{
        data: attachmentsArray,
        // The key is the position, so two entries for the same file can't clash. After a removal,
        // a mounted row may be given a different attachment, so ListItemView must keep deriving
        // what it shows from its props and not from state of its own.
        keyExtractor: (_, index) => String(index),
        // Each row gets its own attachment and also the whole collection, since removal is a call
        // on the collection.
        renderItem: ({item}) => (
          <ListItemView
            attachment={item}
            attachments={attachments}
            workspaceId={workspaceId}
            componentId={componentId}
          />
        ),
        showsVerticalScrollIndicator: false,
        ListHeaderComponent: (
          <Pressable
            accessibilityRole="button"
            onPress={() => void addAttachment()}
            style={({pressed}) => [styles.row, pressed && styles.pressed]}
          >
            <View style={styles.square}>
              <Icon name="plus" color={Colors.BLUE._THREE} />
            </View>
            <PaperText style={Typography.body18}>Attach More...</PaperText>
          </Pressable>
        ),
      }}
    />
  );
});

const styles = StyleSheet.create({
  title: {lineHeight: 34, textAlign: 'center'},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, height: 64, paddingHorizontal: 14},
  pressed: {opacity: 0.6},
  square: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.BLUE._THREE_OPACITY_08,
  },
});
