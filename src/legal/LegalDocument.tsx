/*
 * Draws a legal text as a scrolling page. A source string goes through `readDocument`, which cuts
 * it into blocks, and a block's spans become bold, plain or linked words inside one text element.
 * The distance above a block comes ready-made from `readDocument`, and the page puts it there as
 * padding before the block itself. A press on a link either moves to another screen of the app or
 * opens a help page. Nothing is kept between renders, so the source string alone decides what is
 * shown.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type RouteParams, SCREENS } from '#/app/routes';
import { helpPages } from '#/core/helpPages';
import { openUrl } from '#/platform/device/links';
import { pressedByKey } from '#/platform/screen/pressKey';
import { rHeight, StyledPadding } from '#/ui/layout';
import { Subtitle2, Subtitle3, Title2 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';
import { type Block, type LinkTarget, readDocument, type Span } from './blocks';

/**
 * Drawn for the rows that a source begins with `* `. A `•` typed in a source is an ordinary
 * character of the body text and gets no row of its own.
 */
const BULLET = '•';

/** A document to read, all of it in one piece. */
export function LegalDocument({ source }: { source: string }) {
  // The space at the end of the page depends on this inset. Without one the page ends with 30;
  // with an inset of 34 it ends with 34 plus `rHeight(37)`, so the last lines can be scrolled
  // clear of the area that the system covers.
  const { bottom } = useSafeAreaInsets();
  // The source is read anew on each render. Positions serve as keys because the blocks follow from
  // the source in a fixed order and hold no state of their own. The comparison `spaceAbove > 0`
  // yields `false` for a distance of 0; a bare `spaceAbove &&` would yield the number 0, which
  // React Native tries to draw as text outside a text element.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {readDocument(source).map((block, position) => (
        <View key={position}>
          {block.spaceAbove > 0 && <StyledPadding height={block.spaceAbove} />}
          <BlockView {...block} />
        </View>
      ))}
      <StyledPadding height={bottom === 0 ? 30 : bottom + rHeight(37)} />
    </ScrollView>
  );
}

/**
 * Chooses the look of a block by its kind. `spaceAbove` arrives with the spread props too, but it
 * is left out here because the caller has already drawn it.
 */
function BlockView({ kind, spans }: Block) {
  // The result mixes bare strings with elements, since `SpanText` returns plain words as a string.
  // It therefore has to stand inside a text element, as it does in each case below.
  const words = spans.map((span, position) => <SpanText key={position} {...span} />);
  // The cases cover the five members of `BlockKind` and there is no default, so a new kind in
  // `blocks.ts` needs a case here or its blocks draw nothing.
  switch (kind) {
    // The style's top padding of 24 adds to the block's own distance. The first line of a head
    // thus starts 0 + 24 = 24 down, and a second one stands 8 + 24 = 32 below the first.
    case 'line':
      return <Subtitle2 style={styles.line}>{words}</Subtitle2>;
    // Titles and headings look the same and differ only in the distance to what follows:
    // `readDocument` leaves 20 between a title and its text, but 8 after a heading. The header
    // role lets a screen reader jump from section to section.
    case 'title':
    case 'heading':
      return <Title2 accessibilityRole="header">{words}</Title2>;
    // One such block holds everything between two marks, often several paragraphs. The gaps
    // between them are the blank lines of the source, which stay in the string as line breaks.
    case 'text':
      return <Subtitle3>{words}</Subtitle3>;
    // The bullet and the words are separate texts in a row, so that wrapped lines align under the
    // words and not under the bullet. The words need `flexShrink`, because in React Native a child
    // of a row does not shrink by default and a long item would run past the right edge instead of
    // wrapping.
    case 'bullet':
      return (
        <View style={styles.row}>
          <Subtitle3>{BULLET}</Subtitle3>
          <Subtitle3 style={styles.item}>{words}</Subtitle3>
        </View>
      );
  }
}

/**
 * Draws one run of words. The link is tested first, but the order settles no conflict: `readSpans`
 * sets either `link` or `isBold` on a span, not both.
 */
function SpanText({ text, isBold, link }: Span) {
  // `LinkText` is a component of its own because it calls a hook. A hook may not be called behind
  // a condition, and this way it runs just for the spans that are links.
  if (link) return <LinkText text={text} target={link} />;
  // A nested `Text` inherits size and colour from the text around it, so bold words change their
  // font family and nothing else. Plain words can stay a bare string for the same reason.
  return isBold ? <Text style={styles.bold}>{text}</Text> : text;
}

/**
 * Draws words that can be pressed, in line with the text around them. Pointer and keyboard share
 * the same `open`, so both lead to the same place.
 */
function LinkText({ text, target }: { text: string; target: LinkTarget }) {
  // The hook needs a navigator above it in the tree and throws without one, so a document that
  // contains a link has to be shown within the app's navigation.
  const navigation = useNavigation<NavigationProp<RouteParams>>();
  function open() {
    // Everything but `creatorContract` takes the second branch. `readSpans` casts the word in the
    // brackets to `LinkTarget` without checking it, so a new target needs a member in that type
    // and a branch here, or it would open the cookie notice. `void` marks that the result of
    // `openUrl` is dropped on purpose.
    if (target === 'creatorContract') navigation.navigate(SCREENS.SETTINGS.CREATOR_CONTRACT);
    else void openUrl(helpPages.cookieNotice);
  }
  // `tabIndex` goes in through a spread because TypeScript does not check spread objects for
  // excess properties. In a browser the value 0 gives the link its natural place in the tab order,
  // and `pressedByKey` receives the same `open` for Enter.
  return (
    <Text
      accessibilityRole="link"
      onPress={open}
      style={[styles.bold, styles.link]}
      {...{ tabIndex: 0 }}
      {...pressedByKey('Enter', open)}
    >
      {text}
    </Text>
  );
}

/**
 * Weight comes from the font family and not from `fontWeight`, so the font must be loaded under
 * exactly the name given in `bold`. A link uses `bold` first and `link` on top of it. The right
 * padding of a bullet row adds to that of the page: 18 + 18 = 36 from the edge.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: mainTheme.colors.background },
  content: { paddingHorizontal: 18 },
  line: { color: mainTheme.colors.neutral_7, paddingTop: 24 },
  bold: { fontFamily: 'Satoshi-Bold' },
  link: { color: '#007bff', textDecorationLine: 'underline' },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 9, paddingRight: 18 },
  item: { flexShrink: 1 },
});
