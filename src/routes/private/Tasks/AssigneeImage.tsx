import type {StyleProp, ViewStyle} from 'react-native';
import {UserController} from '@/model/controllers/UserController';
import type {TaskPerson} from '@/model/entities/NonRealmTask';
import {UserImage} from '@/src/app/Components/images/UserImage';

interface AssigneeImageProps {
  assignee: TaskPerson;
  width: number;
  style?: StyleProp<ViewStyle>;
}

/** Tasks only contain the assignee's name, so the picture comes from the team members in the cache. */
export const AssigneeImage = ({assignee, width, style}: AssigneeImageProps) => (
  <UserImage
    disabled
    user={UserController.getCachedUser(assignee.id) ?? assignee}
    initials={assignee.initials}
    imageWidth={width * 3}
    displayWidth={width}
    containerStyle={style}
  />
);
