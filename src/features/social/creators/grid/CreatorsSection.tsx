import { StyleSheet } from 'react-native';

import { CreatorGridList, type CreatorGridProps } from './CreatorGridList';

/** The grid below the other sections of the Social tab, which come as its header. */
export const CreatorsSection = (props: Omit<CreatorGridProps, 'contentContainerStyle'>) => (
  <CreatorGridList {...props} contentContainerStyle={styles.section} />
);

const styles = StyleSheet.create({ section: { paddingTop: 0, paddingBottom: 100 } });
