/*
 * Lets a creator change the biography and the two pictures of their own page. The stored creator
 * is read by the id in the person's profile, and edits are kept apart from it until they are
 * saved. What shows is the edit if there is one, else the stored value. Saving sends both
 * together, then tells the rest of the app and leaves the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { eventBus } from '#/app/events';
import { useRead } from '#/core/async/useRead';
import { useSending } from '#/core/async/useSending';
import { readCreator } from '#/core/creators/creators';
import { creatorImage } from '#/core/creators/picture';
import { EXTENDED_TIMEOUT_MS } from '#/core/http/httpApi';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { showAlert } from '#/platform/screen/alert';
import { KeyboardAwareScrollView } from '#/platform/screen/keyboardViews';
import { SafeAreaContainerView, StyledLine } from '#/ui/layout';
import { choosePhotos } from '#/ui/photos/choosePhotos';
import { usePermissionAlert } from '#/ui/photos/usePermissionAlert';
import { Title3 } from '#/ui/text';

import { type CreatorChanges, type CreatorPictureKind, saveCreator } from './creatorChanges';
import { EditProfileHeader } from './EditProfileHeader';
import { PictureSection } from './PictureSection';
import { SimpleTextInputBox } from './SimpleTextInputBox';

/**
 * Width to height for the picture chooser: the header is a wide strip of about 2.33 to 1, the
 * avatar a square.
 */
const aspects: Record<CreatorPictureKind, [number, number]> = {
  header: [2660, 1140],
  avatar: [1, 1],
};

const texts = {
  title: 'Edit creator profile',
  bio: 'Bio',
  addBio: 'Add a bio',
  error: 'Error',
  notLoaded: 'Failed to load creator data',
  notSaved: 'Failed to save profile. Please try again.',
};

/** Changes the public face of the person's own creator page, whatever page the route names. */
export function EditCreatorProfile() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const creatorId = useAppSelector(selectCurrentUserProfile)?.creator_id;
  // An empty or absent id becomes null, so that both count as having no creator to read.
  const { data: creator, isLoading } = useRead(creatorId || null, readCreator);
  // Undefined means that nothing was typed yet, which differs from an empty text: that one is a
  // biography the person has cleared.
  const [typed, setTyped] = useState<string>();
  // Holds only newly chosen pictures. A kind without an entry still shows the stored one.
  const [pictures, setPictures] = useState<CreatorChanges['pictures']>({});
  const { showPermissionAlert, PermissionModal } = usePermissionAlert();
  const { send, isSending } = useSending({
    timeLimitMs: EXTENDED_TIMEOUT_MS,
    onFailure: () => showAlert({ title: texts.error, message: texts.notSaved }),
  });

  // True only once a read for a real id has ended without a creator. Somebody without an id gets
  // no alert, nor does anyone while the read is running.
  const isMissing = Boolean(creatorId) && !isLoading && !creator;
  // Runs as an effect on the flag, so typing and other renders don't raise the alert again.
  useEffect(() => {
    if (isMissing) showAlert({ title: texts.error, message: texts.notLoaded });
  }, [isMissing]);

  // Uses ?? and not ||, so a cleared box stays empty. With "Cook" stored and everything deleted,
  // typed is "" and wins; || would bring "Cook" back.
  const biography = typed ?? creator?.biography ?? '';

  // Makes a handler for each kind of picture.
  const choose = (kind: CreatorPictureKind) => async () => {
    const [photo] = await choosePhotos({ aspect: aspects[kind], onDenied: showPermissionAlert });
    // Without a photo, the earlier choice stays. The update starts from the latest state, because
    // the chooser was awaited and a picture of the other kind must not be lost.
    if (photo) setPictures((chosen) => ({ ...chosen, [kind]: photo }));
  };

  async function save() {
    // Until the creator is read there is nothing to apply the changes to, so a press on save does
    // nothing.
    if (!creator) return;
    // A failed sending ends here: no event, no going back, and the edits stay in state for another
    // try. The alert comes from onFailure above.
    if (!(await send(() => saveCreator(creator, { biography, pictures })))) return;
    // Published before the focus check, so that listeners hear of the change even when the person
    // has already left.
    eventBus.publish('CREATOR_PROFILE_UPDATED');
    // Whoever has left meanwhile stays where they are.
    if (navigation.isFocused()) navigation.goBack();
  }

  // Called as a plain function. As a component defined in here it would be a new type at each
  // render, and React would mount the section anew every time.
  const section = (kind: CreatorPictureKind) => (
    <PictureSection
      kind={kind}
      picture={pictures[kind]?.uri ?? (creator ? creatorImage(creator, kind) : null)}
      onPress={choose(kind)}
    />
  );

  return (
    <SafeAreaContainerView>
      <EditProfileHeader title={texts.title} isSaving={isSending} onSave={save} />
      <KeyboardAwareScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.form, { paddingBottom: bottom + 190 }]}
      >
        {section('header')}
        {section('avatar')}
        <View style={styles.bio}>
          <Title3>{texts.bio}</Title3>
          <SimpleTextInputBox
            placeholder={texts.addBio}
            value={biography}
            onChangeText={setTyped}
            maxLength={80}
            height={114}
          />
        </View>
        <StyledLine />
      </KeyboardAwareScrollView>
      {PermissionModal}
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 28 },
  bio: { gap: 12, paddingVertical: 24 },
});
