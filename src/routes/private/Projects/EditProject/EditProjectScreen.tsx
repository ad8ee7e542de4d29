/*
 * Shows the screen for editing a project: the cover photo, the fields, and below them sections
 * built from the event. The outer component supplies only the scroll view; `Fields` calls the hook
 * and so owns the form and the handlers. Text fields write straight to the form, while the photo,
 * type, lead source, timezone and choice of address go through handlers of the hook.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {sessionSections} from '@/controllers/Projects/ProjectViewBuilderController';
import {PrivateSectionView} from '@/src/app/Components/domain/PrivateSectionView';
import {ClickableTextInput} from '@/src/app/Components/fields/ClickableTextInput';
import {datesOf} from '@/src/app/Components/fields/DateTimeSection';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {ShortTextView} from '@/src/routes/private/Workspace/Details/TextViews';
import {DatesAndLocationsEditView} from './DatesAndLocationsEditView';
import {ProjectPhotoHeaderView} from './ProjectPhotoHeaderView';
import {type EditProjectProps, useEditProjectViewController} from './useEditProjectViewController';

export const EditProjectScreen = (props: EditProjectProps) => (
  <FormScrollView style={styles.form}>
    <Fields {...props} />
  </FormScrollView>
);

/** A component of its own, so that the scroll view doesn't render again for each typed character. */
function Fields(props: EditProjectProps) {
  const {event, form, cover, onPhotoPress, onTypePress, onLeadSourcePress, onTimezonePress, onLocationPress} =
    useEditProjectViewController(props);
  // `customFields` is a single form field that holds a map by id, so editing one entry writes a
  // copy of the whole map: with {a: '1', b: '2'}, typing '3' into b stores {a: '1', b: '3'}.
  // Writing b alone would lose a.
  const {values, errors, handleChange, setFieldValue} = form;

  // An empty type is displayed as 'TBD', but the form's value stays empty. The event can be
  // undefined, in which case no custom fields are listed, and a custom field without a name gets
  // an empty label. The sections at the end are built from the event, not from the form's values,
  // so typing in the form doesn't change them.
  return (
    <>
      <ProjectPhotoHeaderView event={event} {...cover} onImagePress={onPhotoPress} />
      <View style={styles.fields}>
        <PresetTextInput
          label="Project name*"
          autoCapitalize="words"
          value={values.name}
          onChangeText={handleChange('name')}
          error={errors.name}
        />
        <ClickableTextInput
          label="Project type*"
          value={values.type || 'TBD'}
          icon="chevron-down"
          iconColor={Colors.GREY._TWO}
          onPress={onTypePress}
        />
        <DatesAndLocationsEditView
          dates={datesOf(values)}
          errors={datesOf(errors)}
          timezone={values.timezone}
          location={values.location}
          onChange={setFieldValue}
          onTimezonePress={onTimezonePress}
          onLocationPress={onLocationPress}
        />
        {(event?.customProjectFields ?? []).map(({id, name}) => (
          <PresetTextInput
            key={id}
            label={(name ?? '').toUpperCase()}
            value={values.customFields[id]}
            onChangeText={text => setFieldValue('customFields', {...values.customFields, [id]: text})}
          />
        ))}
        <PresetTextInput
          label="About"
          multiline
          autoCapitalize="sentences"
          value={values.about}
          onChangeText={handleChange('about')}
        />
        <PrivateSectionView
          title="PRIVATE DETAILS"
          subtitle="The following information is only visible to you and team members."
          showIcon
        />
        <ClickableTextInput
          label="Lead source"
          value={values.leadSource}
          icon="chevron-down"
          iconColor={Colors.GREY._TWO}
          onPress={onLeadSourcePress}
        />
      </View>
      {sessionSections(event).map(({type, title = '', data}) => (
        <View key={type}>
          <View style={styles.heading}>
            <PrivateSectionView title={title} />
          </View>
          {data.map(({element}) => (
            <ShortTextView key={`${element.titleObj?.text} ${element.text}`} element={element} />
          ))}
        </View>
      ))}
    </>
  );
}

/**
 * The form has no side or top padding, so the cover can reach the edges; the fields and the
 * headings bring their own 14 at each side.
 */
const styles = StyleSheet.create({
  form: {paddingHorizontal: 0, paddingTop: 0, paddingBottom: 60},
  fields: {paddingHorizontal: 14, paddingTop: 16, gap: 8},
  heading: {paddingHorizontal: 14},
});
