import { handleCreatorImageUpload, updateCreator } from '#/core/creators/creators';
import type { Creator } from '#/core/creators/records';
import type { PickedPhoto } from '#/platform/media/photos';

export type CreatorPictureKind = 'header' | 'avatar';

export type CreatorChanges = {
  biography: string;
  /** Those that were newly chosen. */
  pictures: { [kind in CreatorPictureKind]?: PickedPhoto };
};

const fileOf = (photo: PickedPhoto | undefined) =>
  photo && { uri: photo.uri, type: photo.mimeType };

/**
 * Stores the new pictures, and then what changed of the page. Nothing else is sent: the followers who
 * came meanwhile stay.
 */
export async function saveCreator(creator: Creator, changes: CreatorChanges): Promise<void> {
  const { uid, call_to_action: action } = creator;
  const { header, avatar } = changes.pictures;
  const display_media = await handleCreatorImageUpload(
    uid,
    uid,
    { header: fileOf(header), avatar: fileOf(avatar) },
    creator.display_media,
  );
  const pathOf = (kind: CreatorPictureKind) =>
    display_media.find(({ image_type }) => image_type === kind)?.storage_path;
  await updateCreator(uid, {
    uid,
    biography: changes.biography,
    call_to_action: {
      is_enabled: action?.is_enabled ?? true,
      link: action?.link ?? '',
      mobile: action?.mobile ?? null,
      desktop: action?.desktop ?? null,
    },
    display_media,
    ...(header && { header: pathOf('header') }),
    ...(avatar && { avatar: pathOf('avatar') }),
    updated_at: new Date().toISOString(),
  });
}
