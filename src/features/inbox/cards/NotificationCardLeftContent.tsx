/*
 * Chooses the picture at the start of a card by the notification's type. Types listed in PICTURES
 * show their own image or a drawing, the welcome has the logo, and whatever remains gets an icon,
 * so an unknown type still draws something.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { calendarColored, folder3dIcon, groceryList3dIcon } from '#/assets/images';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { mainTheme } from '#/ui/theme';

import { UserNotificationType as Type } from '../notificationTypes';
import { NotificationImageContainer } from './NotificationImageContainer';

const PICTURES: Record<string, typeof folder3dIcon> = {
  [Type.FOLDER_INVITATION]: folder3dIcon,
  [Type.GROCERY_LIST_INVITATION]: groceryList3dIcon,
  [Type.MEAL_PLAN_INVITATION]: calendarColored,
  [Type.MEAL_PLAN]: calendarColored,
};
/**
 * Typed as plain strings so that includes accepts any type the server sends.
 */
const OF_PEOPLE: string[] = [Type.ADD_FRIEND, Type.SEND_FRIEND_REQUEST, Type.FRIEND_REQUEST];

type Props = { type: string; displayImage?: string; newNotificationBadge: boolean };

/**
 * The rest, box, is the unread badge, which goes to the container in each of the three cases.
 */
export function NotificationCardLeftContent({ type, displayImage, ...box }: Props) {
  // The Record type promises a picture for every key, but a type that isn't listed gives undefined
  // here, hence the check.
  const source = PICTURES[type];
  if (source) {
    // Serves twice: where there is no displayImage, and as what BaseImage renders by default.
    const drawing = <Image source={source} contentFit="contain" style={styles.picture} />;
    return (
      <NotificationImageContainer {...box} borderRadius={10}>
        {displayImage ? (
          <BaseImage
            mediaItem={displayImage}
            style={styles.picture}
            renderDefault={() => drawing}
          />
        ) : (
          drawing
        )}
      </NotificationImageContainer>
    );
  }
  if (type === Type.WELCOME) {
    return (
      <NotificationImageContainer {...box} hasBorder backgroundColor={mainTheme.colors.shade_1}>
        <Icon name="MiniLogo" size={36} />
      </NotificationImageContainer>
    );
  }
  // For example, add_friend shows a person without a border, while follow isn't in the list and
  // shows the general icon with one.
  const isOfPerson = OF_PEOPLE.includes(type);
  return (
    <NotificationImageContainer {...box} hasBorder={!isOfPerson}>
      <Icon name={isOfPerson ? 'Person' : 'Notification'} size={32} />
    </NotificationImageContainer>
  );
}

const styles = StyleSheet.create({ picture: { width: 64, height: 64, borderRadius: 10 } });
