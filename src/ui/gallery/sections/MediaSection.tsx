/*
 * Tries out two things that depend on the device: picking a photo and playing an animation. The
 * picked photos replace those of the pick before and are listed with their sizes; the animation
 * counts its starts and its ends.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { AnimationPlayer } from '#/platform/media/AnimationPlayer';
import type { PickedPhoto } from '#/platform/media/photos';
import { ActionButton } from '#/ui/buttons/ActionButton';
import { choosePhotos } from '#/ui/photos/choosePhotos';
import { usePermissionAlert } from '#/ui/photos/usePermissionAlert';

import { GROWING_DOT } from '../growingDot';
import { Note } from '../Note';
import { Specimen } from '../Specimen';

export function MediaSection() {
  // The hook gives a function to call when permission is denied and the modal to go with it, which
  // has to be rendered in the section below.
  const { showPermissionAlert, PermissionModal } = usePermissionAlert();
  const [photos, setPhotos] = useState<PickedPhoto[]>([]);
  // The count of starts is also the player's key. At 0 no player is drawn; the first tap mounts
  // one with key 1, and the second tap's key 2 makes React discard it and mount a new one, so the
  // animation plays from the beginning.
  const [plays, setPlays] = useState({ begun: 0, ended: 0 });

  return (
    <>
      <Specimen name="choosePhotos" use="Permission, library or camera, and a cut to a shape.">
        <ActionButton
          type="action_pill_3"
          title="Pick a photo, 4 to 3"
          onPress={() =>
            choosePhotos({ aspect: [4, 3], onDenied: showPermissionAlert }).then(setPhotos)
          }
        />
        {photos.map(({ uri, width, height }) => (
          <View key={uri}>
            <Image source={{ uri }} style={styles.box} />
            <Note text={`${width} × ${height}`} />
          </View>
        ))}
        {PermissionModal}
      </Specimen>
      <Specimen name="AnimationPlayer" use="Plays an animation file and tells when it has ended.">
        <ActionButton
          type="action_pill_3"
          title="Play the animation"
          onPress={() => setPlays({ ...plays, begun: plays.begun + 1 })}
        />
        <View style={styles.box}>
          {plays.begun > 0 && (
            <AnimationPlayer
              key={plays.begun}
              source={GROWING_DOT}
              onComplete={() => setPlays({ ...plays, ended: plays.ended + 1 })}
            />
          )}
        </View>
        <Note text={`Ended: ${plays.ended}`} />
      </Specimen>
    </>
  );
}

/**
 * 96 by 72 is 4 to 3, the shape asked of choosePhotos, so a photo cut to it fills the box.
 */
const styles = StyleSheet.create({ box: { width: 96, height: 72 } });
