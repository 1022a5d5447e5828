import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { pressedByKey } from '#/platform/screen/pressKey';
import { Icon } from '#/ui/icon/Icon';
import { StyledLine, StyledPadding } from '#/ui/layout';
import { Subtitle3, Title4, Title5 } from '#/ui/text';
import { mainTheme } from '#/ui/theme';

import { CommonBottomSheet } from './CommonBottomSheet';
import { useNamedSheet } from './useNamedSheet';

export type SortOption<Value> = { id: string; label: string; value: Value };

type Props<Value> = {
  title: string;
  sortOptions: SortOption<Value>[];
  selectedOption: Value;
  setSelectedOption: (value: Value) => void;
};

/** The single choice behind the sheet "GENERALSORT". Choosing reports the value and closes it. */
export function GeneralSort<Value>({
  title,
  sortOptions,
  selectedOption,
  setSelectedOption,
}: Props<Value>) {
  const { close, frame } = useNamedSheet('GENERALSORT');

  function choose(value: Value) {
    setSelectedOption(value);
    close();
  }

  return (
    <CommonBottomSheet {...frame} shouldShowIndicator>
      <View style={styles.content}>
        <StyledPadding height={15} />
        <Title4 accessibilityRole="header" style={styles.title}>
          {title}
        </Title4>
        <StyledPadding height={20} />
        <View accessibilityRole="radiogroup" accessibilityLabel={title}>
          {sortOptions.map(({ id, label, value }, position) => {
            const isSelected = value === selectedOption;
            return (
              <Fragment key={id}>
                {position > 0 && <StyledLine />}
                <Pressable
                  accessibilityRole="radio"
                  aria-checked={isSelected}
                  onPress={() => choose(value)}
                  {...pressedByKey(' ', () => choose(value))}
                  style={styles.option}
                >
                  {isSelected ? (
                    <Title5 style={[styles.label, styles.selected]}>{label}</Title5>
                  ) : (
                    <Subtitle3 style={styles.label}>{label}</Subtitle3>
                  )}
                  {isSelected && <Icon name="CheckPrimary" fill="transparent" />}
                </Pressable>
              </Fragment>
            );
          })}
        </View>
      </View>
    </CommonBottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 18, paddingBottom: 28 },
  title: { textAlign: 'center' },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 20,
  },
  label: { flexShrink: 1 },
  selected: { color: mainTheme.colors.primary_1 },
});
