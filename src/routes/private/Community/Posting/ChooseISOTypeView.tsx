/*
 * Lists the kinds of post that a member can write, one row for each entry of ISO_TYPES. A tap on a
 * row is tracked and then calls writeHeadline with the type of that row. Nothing is stored here,
 * so the choice lives on only in the parameters of that call.
 */
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {ISO_TYPES} from '@/constants/DomainConstants/ISO_TYPES';
import {Screens} from '@/constants/Screens';
import {writeHeadline} from '@/controllers/Community/postingScreens';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {Icon} from '@/src/app/Components/images/Icon';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export function ChooseISOTypeView({componentId}: {componentId: string}) {
  // The callbacks refer to close while it is still being assigned. That works as long as the hook
  // calls them later, on a back action or a button press, and not during its own call.
  const [close] = useNavigationScreen(
    componentId,
    {},
    () => close(),
    button => {
      if (button === Screens.COMMUNITY.CHOOSE_ISO_TYPE._CLOSE) close();
    },
  );
  useOnMount(() => QNAnalyticsController.startScreen('Choose ISO Type View'));

  const choose = (type: string) => {
    // The event carries the type itself, not the title that the row displays.
    const properties = {page: 'opp_select_type', opp_type: type};
    QNAnalyticsController.newTrackWithProperties('action', 'select_opp_type', properties);
    // A post that starts here isn't published yet, so it's marked as editable. DefineISOView reads
    // a flag of this name to decide whether the tags can be changed.
    void writeHeadline(componentId, {type, isPostEditable: true});
  };

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.list}>
      {ISO_TYPES.map(({type, title, description}) => (
        <Pressable
          key={type}
          accessibilityRole="button"
          onPress={() => choose(type)}
          style={({pressed}) => [styles.row, pressed && styles.pressed]}
        >
          <View style={styles.texts}>
            <PaperText style={Typography.title14}>{title.toUpperCase()}</PaperText>
            <PaperText style={styles.description}>{description}</PaperText>
          </View>
          <Icon name="chevron-right" color={Colors.BLACK._TWO} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The list starts 20 points from the top if SCREEN._IS_IPHONE_5 is set, and 51 points otherwise.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  list: {gap: 10, paddingTop: SCREEN._IS_IPHONE_5 ? 20 : 51, paddingBottom: 20, paddingHorizontal: 16},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 102,
    paddingVertical: 14,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.GREY._ONE,
    boxShadow: '0 2px 4px rgba(0, 18, 71, 0.06)',
  },
  pressed: {opacity: 0.6},
  texts: {flex: 1, gap: 4},
  description: {...Typography.body14, lineHeight: 20, color: Colors.GREY._TWO},
});
