/*
 * Draws a project as a picture card that opens the project when tapped. The lower edge shows
 * either the project date or a row with the creator, and that row has its own tap target leading
 * to the creator's profile. Both targets send an analytics event and then navigate through the
 * deep link controller. The two components are observers, so they render again when the observable
 * project data they read changes.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {publicNameOf} from '@/controllers/Community/memberFacts';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {NetworkProject} from '@/model/entities/NetworkProject';
import {Picture} from '@/platform/picture';
import {CommunityUserImage} from '@/src/app/Components/images/CommunityUserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {pictureTexts} from './pictureTexts';

/**
 * The card itself sets no width, so this is just the width of the picture: a screen of 390 gives
 * 366.
 */
const WIDTH = SCREEN._WIDTH - 24;
const HEIGHT = 196;

interface ProjectViewProps {
  project: NetworkProject;
  analyticsPage: string;
  /** Shows the date of the project instead of its creator. */
  showDate?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const ProjectView = observer(function ProjectView({
  project,
  analyticsPage,
  showDate = false,
  style,
}: ProjectViewProps) {
  // Chooses a random image of the project, and keeps it until the card unmounts.
  const [picture] = useState(() => project.getRandomCloudinaryImage()?.scale().height(HEIGHT).autoFormat().highDpr());
  // Stays undefined if the project has no image. The card then shows its dark background under the
  // gradient.
  const address = picture?.toUrl();
  // With `showDate` set but no project date, the card shows neither a date nor a creator.
  const date = showDate && project.projectDate ? formatWithPattern(project.projectDate, 'MMM D, YYYY') : undefined;

  // Opens the project. It belongs to the card's body only, because the creator row is a sibling of
  // that body and not inside it, so a tap on the creator doesn't open the project as well.
  const open = () => {
    QNAnalyticsController.newTrackWithProperties('tap', 'project_card', {page: analyticsPage});
    DeepLinkingController.actionOnDeepLink({networkProjectId: project.id});
  };

  return (
    <View style={[styles.card, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={project.projectName ?? 'Project'}
        onPress={open}
        style={({pressed}) => [styles.body, pressed && styles.pressed]}
      >
        {address ? <Picture source={address} width={WIDTH} height={HEIGHT} borderRadius={2} /> : null}
        <LinearGradient colors={['#00000000', '#000000bf']} style={styles.shade} />
        <View style={[styles.texts, !showDate && styles.overCreator]}>
          <PaperText numberOfLines={1} style={[Typography.emphasis24, pictureTexts.title]}>
            {project.projectName}
          </PaperText>
          {date ? <PaperText style={[Typography.body16, pictureTexts.title]}>{date}</PaperText> : null}
        </View>
      </Pressable>
      {showDate ? null : <CreatorRow project={project} />}
    </View>
  );
});

/**
 * The strip at the bottom of the card that names the creator. It renders nothing if the project
 * has no creator.
 */
const CreatorRow = observer(({project}: {project: NetworkProject}) => {
  const creator = project.getCreator();
  if (!creator) return null;

  // The row and the image lead to the same profile. `source` keeps them apart in analytics, as
  // "user_row" or "user_image".
  const openFrom = (source: string) => {
    QNAnalyticsController.newTrackWithProperties('tap', 'project_creator', {source, page: 'discover_screen'});
    DeepLinkingController.actionOnDeepLink({networkProfileId: creator.id});
  };
  // The inner Pressable takes the taps on the image, so one tap sends one event. It is hidden from
  // screen readers and from the tab order, since the row around it already offers the same action
  // and a second stop would only repeat it.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => openFrom('user_row')}
      style={({pressed}) => [styles.creator, pressed && styles.pressed]}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={() => openFrom('user_image')}
        style={({pressed}) => pressed && styles.pressed}
      >
        <CommunityUserImage user={creator} imageWidth={16} isNoBorder />
      </Pressable>
      <PaperText numberOfLines={1} style={[Typography.caption12, pictureTexts.title]}>
        {publicNameOf(creator)}
      </PaperText>
    </Pressable>
  );
});

/**
 * `overCreator` follows `texts` in the style list, so its bottom of 38 replaces 12 and lifts the
 * title above the creator's name. That name is centered in a row 44 high, so its middle is 22 from
 * the bottom. Keep the two values in step when one of them changes.
 */
const styles = StyleSheet.create({
  card: {
    height: HEIGHT,
    borderRadius: 2,
    backgroundColor: Colors._DARK_QUILLNEST,
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.25)',
  },
  body: {height: HEIGHT},
  pressed: {opacity: 0.6},
  shade: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 80, pointerEvents: 'none'},
  texts: {position: 'absolute', left: 12, right: 12, bottom: 12},
  overCreator: {bottom: 38},
  creator: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: 44,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
  },
});
