/*
 * Lists a client's projects by group, cutting long groups short and offering a way to the complete
 * list. The groups arrive ready-made from the parent, so nothing is filtered or sorted here. A
 * group's title counts its projects before the cut, while the rows below it stop at `most`.
 * Presses on the two kinds of buttons go back to the parent through one callback, which is told
 * which of them was used.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ClientProjectRow} from './ClientProjectRow';
import type {ProjectGroup} from './projectGroups';

interface ClientProjectsSectionProps {
  groups: ProjectGroup[];
  /**
   * Limits the rows of a single group, not of the whole section. Left out, it is infinity, so
   * `slice` keeps the entire group and neither button appears.
   */
  most?: number;
  source: string;
  contactId: string;
  /**
   * Gets 'view_more' from the button inside a group and 'view_all_projects' from the link below
   * the groups, so that the analytics can tell them apart.
   */
  viewAllProjects?(page: string): void;
}

export function ClientProjectsSection({
  groups,
  most = Number.POSITIVE_INFINITY,
  source,
  contactId,
  viewAllProjects,
}: ClientProjectsSectionProps) {
  // `projectGroups` drops empty groups, so an empty array means that the contact has no projects
  // at all.
  if (!groups.length) {
    return (
      <PaperText style={[Typography.body16, styles.grey]}>
        This is where you’ll see projects with this client.
      </PaperText>
    );
  }
  // With `most` = 4 and groups of 6 and 2 projects, the first is titled with 6, shows 4 rows and
  // "+2 more", and the second shows both rows. One shortened group is enough to show the link at
  // the end. Titles serve as keys, so two groups must not share one.
  return (
    <>
      {groups.map(({title, projects}) => (
        <View key={title} style={styles.group}>
          <PaperText style={[Typography.emphasis14, styles.title]}>{`${title}: ${projects.length}`}</PaperText>
          {projects.slice(0, most).map(project => (
            <ClientProjectRow key={project.workspaceId} workspace={project} source={source} contactId={contactId} />
          ))}
          {projects.length > most ? (
            <Pressable
              accessibilityRole="button"
              onPress={() => viewAllProjects?.('view_more')}
              style={({pressed}) => [styles.more, pressed && styles.pressed]}
            >
              <PaperText style={Typography.emphasis14}>{`+${projects.length - most} more`}</PaperText>
            </Pressable>
          ) : null}
        </View>
      ))}
      {groups.some(({projects}) => projects.length > most) ? (
        <Pressable
          accessibilityRole="link"
          onPress={() => viewAllProjects?.('view_all_projects')}
          style={({pressed}) => [styles.all, pressed && styles.pressed]}
        >
          <PaperText style={[Typography.emphasis16, styles.link]}>View all projects</PaperText>
          <Icon name="arrow-right-16" color={Colors.BLUE._THREE} />
        </Pressable>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  grey: {color: Colors.GREY._TWO},
  group: {marginBottom: 16},
  title: {marginBottom: 8, letterSpacing: 0.4, color: Colors.GREY._TWO},
  more: {
    alignSelf: 'flex-start',
    height: 44,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.GREY._FOUR,
  },
  pressed: {opacity: 0.6},
  all: {flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'center', gap: 6, height: 44},
  link: {color: Colors.BLUE._THREE},
});
