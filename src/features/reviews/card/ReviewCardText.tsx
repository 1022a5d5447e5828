import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '#/i18n';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { Body3 } from '#/ui/text';

const MOST_LINES = 8;

type Props = { text: string };

/** A long text is cut, with a link that shows all of it. Another text is cut anew. */
export const ReviewCardText = ({ text }: Props) => <CutText key={text} text={text} />;

function CutText({ text }: Props) {
  const { t } = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  const [heights, setHeights] = useState({ shown: 0, whole: 0 });
  const measure = (which: keyof typeof heights, height: number) =>
    setHeights((known) => ({ ...known, [which]: Math.round(height) }));

  if (isExpanded) return <Body3>{text}</Body3>;
  return (
    <View>
      <Body3
        numberOfLines={MOST_LINES}
        onLayout={({ nativeEvent }) => measure('shown', nativeEvent.layout.height)}
      >
        {text}
      </Body3>
      {/* The whole text at the same width, unseen: only it can tell whether anything is cut off. */}
      <View aria-hidden pointerEvents="none" style={styles.unseen}>
        <Body3
          onLayout={({ nativeEvent }) => measure('whole', nativeEvent.layout.height)}
          style={styles.whole}
        >
          {text}
        </Body3>
      </View>
      {heights.whole > heights.shown + 1 && heights.shown > 0 && (
        <View style={styles.link}>
          <UnderLineTextButton
            title={t('Reviews.ShowMoreText')}
            onPress={() => setIsExpanded(true)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { height: 0, overflow: 'hidden', opacity: 0 },
  whole: { position: 'absolute', top: 0, left: 0, right: 0 },
  link: { alignSelf: 'flex-end', marginTop: 4 },
});
