import { View } from 'react-native';

import type { ResolvedCreator } from '#/core/creators/creators';

import { CreatorPicture } from './CreatorPicture';
import { pillStyles } from './pill';

/** The pill as a recipe card shows it: the creator's picture alone, and nothing to press. */
export function CompactCreatorPill({ creator }: { creator: ResolvedCreator }) {
  return (
    <View style={pillStyles.pill}>
      <CreatorPicture creator={creator} />
    </View>
  );
}
