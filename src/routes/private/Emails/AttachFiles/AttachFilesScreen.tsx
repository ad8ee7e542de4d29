/*
 * Renders a titled, scrollable list of the kinds of things that can be attached to an email. A
 * feature flag picks the list, and the view controller hook decides which rows are blocked and
 * what a tap does.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ATTACHABLE_ELEMENTS} from '@/constants/DomainConstants/ATTACHABLE_ELEMENTS';
import {ATTACHABLE_ELEMENTS_NO_FLOW} from '@/constants/DomainConstants/ATTACHABLE_ELEMENTS_NO_FLOW';
import type {AttachData} from '@/controllers/Emails/ComposerViewController';
import {FeatureFlagController} from '@/core/FeatureFlagController';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {AttachFilesListItemView} from './AttachFilesListItemView';
import {useAttachFilesViewController} from './useAttachFilesViewController';

export function AttachFilesScreen(props: {componentId: string; data: AttachData}) {
  const {isBlocked, onPress} = useAttachFilesViewController(props);
  // Only the first section of the chosen list is shown. Both lists need at least one section,
  // since its title and data are read without a check.
  const [section] = FeatureFlagController.instance.isFlowsEnabled ? ATTACHABLE_ELEMENTS : ATTACHABLE_ELEMENTS_NO_FLOW;

  return (
    <ScrollView style={styles.screen}>
      <SettingsGroupTitle text={section.title} />
      {section.data.map(item => (
        <AttachFilesListItemView key={item.key} item={item} isBlocked={isBlocked(item)} onPress={onPress} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.WHITE._ONE}});
