/*
 * Shows pictures and what takes their place: stored images, avatars, profile rows, count badges,
 * loading outlines and plates. Many of the parts appear once with full data and again with some
 * left out, so the fallbacks stand beside the normal look. Nothing here holds state; the same
 * sample PICTURE is passed wherever a photo is wanted.
 */
import { Avatar } from '#/ui/avatars/Avatar';
import { ProfileItemRow } from '#/ui/avatars/ProfileItemRow';
import { ProfileRoundedImage } from '#/ui/avatars/ProfileRoundedImage';
import { ReviewCountBadge } from '#/ui/avatars/ReviewCountBadge';
import { Icon } from '#/ui/icon/Icon';
import { BaseImage } from '#/ui/media/BaseImage';
import { type PlateSize, SIZE_MAP } from '#/ui/plates/plateRings';
import { TavoPlateIcon } from '#/ui/plates/TavoPlateIcon';
import { VantoPlateIcon } from '#/ui/plates/VantoPlateIcon';
import { Skeleton } from '#/ui/skeleton/SkeletonPlaceholder';

import { PICTURE } from '../picture';
import { Specimen } from '../Specimen';

/**
 * Taken from the size table, so a size added there gets its plate here. Object.keys returns plain
 * strings, hence the cast.
 */
const PLATES = Object.keys(SIZE_MAP) as PlateSize[];
/**
 * Shared by the three BaseImage samples, so that the picture and the two fallbacks can be compared
 * at the same size.
 */
const box = { width: 96, height: 96, borderRadius: 12 };

/**
 * The bare samples are there on purpose: a BaseImage without mediaItem, an Avatar with letters
 * only, a profile with nothing but a uid, a Skeleton without a size. Giving them the missing props
 * would remove the fallback from the page.
 */
export const PictureSection = () => (
  <>
    <Specimen
      name="BaseImage"
      use="Any stored picture; it finds the size that fits and falls back."
    >
      <BaseImage mediaItem={PICTURE} style={box} accessibilityLabel="A plate" />
      <BaseImage style={box} />
      <BaseImage style={box} defaultIcon="MenuCard" />
    </Specimen>
    <Specimen name="Avatar, ProfileRoundedImage" use="People, with letters until there is a photo.">
      <Avatar src={PICTURE} size={48} />
      <Avatar fallbackText="mc" size={48} />
      <ProfileRoundedImage profile={{ uid: '1', username: 'marie' }} />
      <ProfileRoundedImage profile={{ uid: '2' }} size={48} />
    </Specimen>
    <Specimen name="ProfileItemRow" use="A person in a list." isWide>
      <ProfileItemRow profile={{ username: 'marie', profile_photo: PICTURE }} onPress={() => {}} />
      <ProfileItemRow profile={{ username: 'without_a_photo' }} />
    </Specimen>
    <Specimen name="ReviewCountBadge" use="A count in a settings row.">
      <ReviewCountBadge count={0} />
      <ReviewCountBadge count={1284} />
    </Specimen>
    <Specimen name="Skeleton" use="The outline of what is loading.">
      <Skeleton width={96} height={96} />
      <Skeleton width="50%" />
      <Skeleton isShimmerEnabled={false} />
    </Specimen>
    <Specimen name="TavoPlateIcon, VantoPlateIcon" use="The plate of the brand, empty or served.">
      <TavoPlateIcon />
      <TavoPlateIcon>
        <Icon name="PlusSmall" />
      </TavoPlateIcon>
      {PLATES.map((type) => (
        <VantoPlateIcon key={type} type={type} />
      ))}
      <VantoPlateIcon type="large">
        <BaseImage mediaItem={PICTURE} />
      </VantoPlateIcon>
    </Specimen>
  </>
);
