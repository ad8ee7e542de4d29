/*
 * Shows one contact's page, or a reload or loading view in its place. The view controller supplies
 * the data and the handlers, and this component only chooses the view and lays out the sections. A
 * single scroll offset links the scroll view, which leads, to the header, which follows. The
 * header floats above the content, so the content's padding and minimum height both depend on the
 * header's height.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {createScrollOffset, LeadingScrollView} from '@/platform/scrollOffset';
import {ContactInfoRow} from '@/src/app/Components/domain/ContactInfoRow';
import {Icon} from '@/src/app/Components/images/Icon';
import {ReloadView} from '@/src/app/Components/lists/ReloadView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ClientProjectsSection} from './ClientProjectsSection';
import {ClientWorkspaceHeader, HEADER_HEIGHT} from './ClientWorkspaceHeader';
import {LoadingView} from './LoadingView';
import {type ClientWorkspaceProps, PAGE, useClientWorkspaceViewController} from './useClientWorkspaceViewController';

/**
 * Counts per group, so a contact with active, collaborating and archived projects can have up to
 * 12 rows here.
 */
const MAX_PROJECTS = 4;

/** The page of a contact, with their contact details, projects and private notes. */
export function ClientWorkspaceScreen(props: ClientWorkspaceProps) {
  // A hook, so it has to run before the early returns below.
  const {hasFailed, contact, name, rows, groups, onReloadPress, onEditNotesPress, viewAllProjects} =
    useClientWorkspaceViewController(props);
  // The function itself is passed, not its result, so React calls it once on mount. A new offset
  // on a later render would have to be wired up to the scroll view and the header again.
  const [offset] = useState(createScrollOffset);

  // Comes before the check for a contact, so a failed load shows the reload view even if an
  // earlier contact is at hand.
  if (hasFailed) {
    return (
      <View style={[styles.screen, styles.centred]}>
        <ReloadView onReloadPress={onReloadPress} />
      </View>
    );
  }
  if (!contact) return <LoadingView />;
  // The header comes after the scroll view so that it is drawn on top of it. The number in the
  // projects title covers the full list, and equals the sum of the group titles because a project
  // falls into exactly one group. Empty notes count as missing: they show the grey prompt instead.
  return (
    <View style={styles.screen}>
      <LeadingScrollView offset={offset} contentContainerStyle={styles.content}>
        <SectionTitle text="Contact info" />
        {rows.map(row => (
          <ContactInfoRow key={row.text} {...row} />
        ))}
        <SectionTitle text={`Projects (${contact.workspaces?.length ?? 0})`} icon="projects" />
        <ClientProjectsSection
          groups={groups}
          most={MAX_PROJECTS}
          source={PAGE}
          contactId={props.contactId}
          viewAllProjects={viewAllProjects}
        />
        <SectionTitle text="Private notes" icon="note" onEditPress={onEditNotesPress} />
        <PaperText style={[Typography.body14, styles.grey]}>Only visible to you & team members.</PaperText>
        <PaperText selectable style={[Typography.body16, styles.notes, !contact.notes && styles.grey]}>
          {contact.notes || 'Add some noteworthy info.'}
        </PaperText>
      </LeadingScrollView>
      <ClientWorkspaceHeader name={name} company={contact.companyName} initials={contact.initials} offset={offset} />
    </View>
  );
}

/**
 * The pencil appears only with a handler. As it has no text, its label is built from the title:
 * "Private notes" gives "Edit private notes".
 */
const SectionTitle = ({text, icon, onEditPress}: {text: string; icon?: string; onEditPress?(): void}) => (
  <View style={styles.title}>
    {icon ? <Icon name={icon} color={Colors.GREY._TWO} /> : null}
    <PaperText accessibilityRole="header" aria-level={2} style={[Typography.title18, styles.titleText]}>
      {text}
    </PaperText>
    {onEditPress ? (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`Edit ${text.toLowerCase()}`}
        onPress={onEditPress}
        style={({pressed}) => [styles.edit, pressed && styles.pressed]}
      >
        <Icon name="edit" color={Colors.BLUE._THREE} />
      </Pressable>
    ) : null}
  </View>
);

/**
 * In a scroll view as high as the screen, the minimum height leaves at least HEADER_HEIGHT to
 * scroll. That is 200 or more, while the header's courses end at 120. The top padding keeps the
 * first section clear of the floating header.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  centred: {alignItems: 'center', justifyContent: 'center'},
  // The page is always high enough to scroll until the header has collapsed.
  content: {
    minHeight: SCREEN._HEIGHT + HEADER_HEIGHT,
    paddingTop: HEADER_HEIGHT,
    paddingHorizontal: 16,
    paddingBottom: 40,
  },
  title: {flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginTop: 24, marginBottom: 4},
  titleText: {flex: 1},
  edit: {width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center'},
  pressed: {opacity: 0.6},
  grey: {color: Colors.GREY._TWO},
  notes: {marginTop: 8},
});
