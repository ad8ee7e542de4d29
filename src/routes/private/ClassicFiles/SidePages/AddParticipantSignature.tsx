/*
 * Shows a bottom sheet that asks who should sign a file and passes the answer on to the file's
 * signee. The candidates come from a callback in the props. Both kinds of row, an existing person
 * and the one for adding someone, end in the same chooser, which accepts one tap, records it,
 * closes the sheet and then starts the chosen action. For a new participant that action opens the
 * attach flow, and the signee is updated only once that flow reports an id.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {updateClientSignee} from '@/controllers/ClassicFiles/fileDetails';
import {showAttachUserTo} from '@/controllers/Projects/attachUser';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {WorkspaceController} from '@/model/controllers/WorkspaceController';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {BaseLightbox, type LightboxProps} from '@/src/app/Components/screens/BaseLightbox';
import {BottomInset} from '@/src/app/Components/screens/BottomInset';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface AddParticipantSignatureProps extends LightboxProps {
  /**
   * The type is used here only as the file type in analytics, so it may be left out without
   * changing the choice itself.
   */
  data: LightboxProps['data'] & {
    workspaceId: string;
    fileId: string;
    type?: string;
    getPotentialSignees(): NonRealmUser[];
  };
}

const PAGE = 'add participant signature';

export class AddParticipantSignature extends BaseLightbox<AddParticipantSignatureProps> {
  /**
   * Read once per dialog, so the rows stay the same for as long as it is open.
   */
  private readonly signees = this.props.data.getPotentialSignees();
  /**
   * May be missing, in which case the role of a person is worked out from undefined instead of
   * from the project.
   */
  private readonly project = WorkspaceController.getWorkspaceById(this.props.data.workspaceId);
  /**
   * A plain field rather than React state: it changes at once, so a second tap that arrives before
   * any render already sees true.
   */
  private isChosen = false;

  componentDidMount() {
    super.componentDidMount();
    QNAnalyticsController.startScreen('Add Signature ');
  }

  _getAnalyticsPage() {
    return PAGE;
  }

  /** Ignores further taps while the dialog closes. */
  private choose(type: string, action: () => unknown) {
    if (this.isChosen) return;
    this.isChosen = true;
    this.trackAnalytics(ANALYTICS_EVENT_NAMES._TAPPED, 'select_person', {type, file_type: this.props.data.type});
    // Closing is requested before the action starts, because the action may open a screen of its
    // own.
    this._dismiss();
    void action();
  }

  /**
   * The final false marks a person who was already listed, while the path for a new participant
   * passes true.
   */
  private chooseMember = ({id}: NonRealmUser) =>
    this.choose('existing participant', () => updateClientSignee(this.props.data.fileId, id, false));

  /**
   * An arrow property keeps its binding when handed over as onPress. The ids are copied out first,
   * so the later onAdded call does not depend on the closed sheet.
   */
  private chooseNew = () => {
    const {workspaceId, fileId} = this.props.data;
    this.choose('new participant', () =>
      showAttachUserTo({
        workspaceId,
        text: 'Add participant',
        eventToSendOnAddId: EVENT.PAYABLE._ADD_BILL_TO,
        onAdded: id => updateClientSignee(fileId, id, true),
      }),
    );
  };

  _innerRender() {
    return (
      <View style={styles.place}>
        <View role="dialog" aria-modal aria-label="Select who should sign" style={styles.sheet}>
          <PaperText accessibilityRole="header" style={[Typography.title18, styles.title]}>
            Select who should sign
          </PaperText>
          <ScrollView style={styles.list}>
            <PersonRow name="Add participant to project" onPress={this.chooseNew} />
            {this.signees.map(person => (
              <PersonRow
                key={person.id}
                person={person}
                name={person.name}
                role={person.getUserOccupation(this.project?.serves(person))}
                onPress={() => this.chooseMember(person)}
              />
            ))}
          </ScrollView>
          <BottomInset />
        </View>
      </View>
    );
  }
}

interface PersonRowProps {
  /** Without a person, the row adds a new participant. */
  person?: NonRealmUser;
  name?: string;
  role?: string;
  onPress(): void;
}

/**
 * A missing or empty role leaves out the second line of text, so the name alone is centred beside
 * the image.
 */
const PersonRow = ({person, name, role, onPress}: PersonRowProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
  >
    <UserImage user={person} add={!person} displayWidth={48} imageWidth={144} />
    <View style={styles.texts}>
      <PaperText numberOfLines={1} style={Typography.body16}>
        {name}
      </PaperText>
      {role ? <PaperText style={[Typography.caption12, styles.role]}>{role.toUpperCase()}</PaperText> : null}
    </View>
  </Pressable>
);

/**
 * The list is capped at the screen height less 160. On a screen 800 high it scrolls beyond 640,
 * which leaves room for the title.
 */
const styles = StyleSheet.create({
  place: {flex: 1, width: '100%', justifyContent: 'flex-end'},
  sheet: {
    paddingTop: 24,
    paddingBottom: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.WHITE._ONE,
  },
  title: {marginBottom: 8, textAlign: 'center'},
  list: {maxHeight: SCREEN._HEIGHT - 160},
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 78, paddingHorizontal: 16},
  pressed: {backgroundColor: Colors.GREY._FIVE},
  texts: {flex: 1, gap: 2},
  role: {color: Colors.GREY._TWO},
});
