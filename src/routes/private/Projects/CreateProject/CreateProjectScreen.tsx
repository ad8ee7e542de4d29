/*
 * Shows the form for a new project, with its details, its dates and a button to go on. Both
 * sections share one form state from the hook, so the validation sees their entries together. The
 * button doesn't create the project itself: it submits the form, and creation follows once a
 * client is added or skipped.
 */
import {TestIds} from '@/constants/TestIds';
import type {CreateProjectData} from '@/controllers/Projects/createProjectScreen';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {DatesSection} from './DatesSection';
import {ProjectDetailsSection} from './ProjectDetailsSection';
import {useCreateProjectViewController} from './useCreateProjectViewController';

export interface CreateProjectProps {
  componentId: string;
  data: CreateProjectData;
}

/** The next screen asks for the project's client. */
export function CreateProjectScreen(props: CreateProjectProps) {
  const {form, onNextPress} = useCreateProjectViewController(props);

  return (
    <FormScrollView>
      <ProjectDetailsSection form={form} />
      <DatesSection form={form} />
      <QNActionButton
        text="NEXT: ADD CLIENT TO PROJECT"
        size="large"
        testID={TestIds.PROJECT.CREATE._NEXT_ADD_CLIENT_BUTTON}
        onPress={onNextPress}
      />
    </FormScrollView>
  );
}
