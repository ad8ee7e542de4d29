/*
 * Renders one attachment as a row with a preview square, its name and a remove button. The
 * attachment's type drives everything: it selects the preview, the type that is tracked and the
 * viewer that a tap opens. Removal goes straight to the shared attachments object, so the row
 * keeps no state and needs no callback from its parent.
 */
import {Image} from 'expo-image';
import {Pressable, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Colors} from '@/constants/Colors';
import {FileKindIcons} from '@/constants/FileKindIcons';
import {showFile} from '@/controllers/ClassicFiles/showFile';
import type {Attachment, AttachmentsObject} from '@/controllers/Emails/AttachmentsObject';
import {showPhotoScreen} from '@/controllers/Photos/showPhotoScreen';
import {showFlow} from '@/controllers/SmartFiles/showFlow';
import {Log} from '@/core/Log';
import {openExternalUrl} from '@/core/openExternalUrl';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Icon} from '@/src/app/Components/images/Icon';
import {Thumbnail} from '@/src/app/Components/images/Thumbnail';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {endingOf, nameOf} from './attachmentLook';

interface ListItemViewProps {
  attachment: Attachment;
  attachments: AttachmentsObject;
  workspaceId: string;
  componentId: string;
}

const {_FLOW, _QN_FILE, _IMAGE} = WORKSPACE_FILES;
/**
 * Used both for the layout of the square and for the size of the cropped image that is requested.
 * Changing it here keeps the two in step.
 */
const SIZE = 44;

export function ListItemView({attachment, attachments, workspaceId, componentId}: ListItemViewProps) {
  const name = nameOf(attachment);

  const onPress = () => {
    // _QN_FILE is a wrapper type, so the more specific type inside its value is tracked instead.
    // Flows, images and other attachments report their own type.
    const type = attachment.type === _QN_FILE ? attachment.value.type : attachment.type;
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, 'show_file_in_composer', {
      page: 'attachment_list',
      type,
    });
    // The viewer's result is not awaited; void marks that as intended.
    void view(attachment, workspaceId, componentId);
  };

  const remove = () => {
    Log.log(`remove attachment: ${attachment.type}`);
    // Passes the very object that came from the list, not an ID or a position, so the row must not
    // copy the attachment.
    attachments.remove(attachment);
  };

  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={({pressed}) => [styles.file, pressed && styles.pressed]}
      >
        <Square attachment={attachment} />
        <PaperText numberOfLines={2} style={[Typography.body18, styles.name]}>
          {name}
        </PaperText>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Remove ${name}`}
        onPress={remove}
        style={({pressed}) => [styles.trash, pressed && styles.pressed]}
      >
        <Icon name="trash" color={Colors.GREY._TWO} />
      </Pressable>
    </View>
  );
}

/**
 * Images return early with the picture itself. The other types share one box that holds either a
 * thumbnail or text.
 */
function Square({attachment}: {attachment: Attachment}) {
  // The cropped image in the size of the square is preferred, and the full image is used if there
  // is no cropped URL.
  if (attachment.type === _IMAGE) {
    const {item} = attachment;
    return (
      <Image
        source={item.croppedImageUrlBySize(SIZE) || item.fullImageUrl()}
        accessibilityLabel=""
        style={styles.square}
      />
    );
  }
  // A flow shows its own thumbnail with 'templates' as the icon. A _QN_FILE passes no thumbnail
  // data, only the icon for its kind. What remains is a plain file, which shows its extension:
  // "plan.zip" gives "ZIP".
  return (
    <View style={styles.square}>
      {attachment.type === _FLOW || attachment.type === _QN_FILE ? (
        <Thumbnail
          thumbnailData={attachment.type === _FLOW ? attachment.value.thumbnailImage : undefined}
          icon={attachment.type === _FLOW ? 'templates' : FileKindIcons[attachment.value.type ?? '']}
          customStyle={styles.thumbnail}
        />
      ) : (
        <PaperText style={[Typography.title14, styles.ending]}>{endingOf(attachment.item.assetName ?? '')}</PaperText>
      )}
    </View>
  );
}

/**
 * Each check narrows the union type, so the last line can only be reached by an attachment that is
 * not a flow, a _QN_FILE or an image. Such a file has no screen in the app here and opens through
 * its URL. A new attachment type needs its own branch above that line, or it will be treated as a
 * URL too.
 */
function view(attachment: Attachment, workspaceId: string, componentId: string) {
  if (attachment.type === _FLOW) {
    const flowId = attachment.value.id;
    // The flow is opened for viewing from an email that already holds it, so the attach button is
    // hidden.
    return showFlow(
      {flowId, workspaceId, isOpeningStandaloneFile: false, isModal: false, hideAttachButton: true},
      componentId,
    );
  }
  if (attachment.type === _QN_FILE) return showFile(attachment.value.id, {isOpeningStandaloneFile: false});
  if (attachment.type === _IMAGE) return showPhotoScreen(componentId, {url: attachment.item.fullImageUrl() ?? ''});
  return openExternalUrl(attachment.item.url ?? '');
}

/**
 * The file part takes all the width that the 44-wide trash button leaves, so a long name wraps to
 * two lines and doesn't push the button out.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', height: 64, paddingLeft: 14, paddingRight: 4},
  file: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, height: 64},
  pressed: {opacity: 0.6},
  square: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.WHITE._THREE,
  },
  thumbnail: {width: SIZE, marginRight: 0},
  name: {flex: 1},
  ending: {color: Colors.GREY._TWO},
  trash: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
});
