/*
 * Renders a page of specimens, each a titled frame around one kind of button or loading mark in
 * several looks: default, with icon, loading, disabled, and with a label that is too long. Nearly
 * all of it is static markup whose props never change, so most buttons have no press handler and
 * only show their look. The exception is SavingButton, which keeps its own status and runs through
 * a pretended save when tapped. The lists of statuses are mapped to one button per entry, and
 * loading buttons that need a dark ground sit in a dark View.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionButton } from '#/ui/buttons/ActionButton';
import { ActionStatus, ActionStatusButton } from '#/ui/buttons/ActionStatusButton';
import { FullWidthSolidButton } from '#/ui/buttons/FullWidthSolidButton';
import { LinearGradientActionButton } from '#/ui/buttons/LinearGradientActionButton';
import { PillButton } from '#/ui/buttons/PillButton';
import { ScaleButton } from '#/ui/buttons/ScaleButton';
import { SolidButton } from '#/ui/buttons/SolidButton';
import { TextButton } from '#/ui/buttons/TextButton';
import { UnderLineTextButton } from '#/ui/buttons/UnderLineTextButton';
import { Icon } from '#/ui/icon/Icon';
import { DynamicAsyncButton } from '#/ui/loading/DynamicAsyncButton';
import { LoadingDots } from '#/ui/loading/LoadingDots';
import { LoadingWheel } from '#/ui/loading/LoadingWheel';
import type { AsyncButtonStatus } from '#/ui/loading/useOutcomeMark';
import { mainTheme } from '#/ui/theme';

import { Note } from '../Note';
import { Specimen } from '../Specimen';

/**
 * Given to the full-width, gradient and solid buttons to show what each does with text that cannot
 * fit. Keep it longer than the widest phone can hold, or those samples no longer test anything.
 */
const LONG_LABEL = 'A label far too long for one line of any phone that we know';
/**
 * The type rejects a misspelled status but not a forgotten one: when AsyncButtonStatus gains a
 * member, add it here by hand or the gallery will not show it. The order is the order on the page,
 * and each value doubles as the React key, so none may occur twice.
 */
const STATUSES: AsyncButtonStatus[] = ['idle', 'loading', 'succeeded', 'failed', 'disabled'];

/**
 * ActionStatus is read with Object.entries, so a status added there gets its button here without
 * an edit: the entry's name becomes the title, its value both the state and the key.
 * DynamicAsyncButton appears in two ways: first two SavingButtons that move through their
 * statuses, then one button per entry of STATUSES, each held still in its status so that
 * short-lived looks can be studied.
 */
export const ButtonSection = () => (
  <>
    <Specimen name="FullWidthSolidButton" use="The main action at the foot of a screen." isWide>
      <FullWidthSolidButton text="Default" />
      <FullWidthSolidButton text="Primary, with icon" type="primary" iconName="Plus" />
      <FullWidthSolidButton text="Custom" type="custom" backgroundColor="white" hasBorder />
      <FullWidthSolidButton text="Not pressable" isPressable={false} />
      <FullWidthSolidButton text="Loading" isLoading />
      <FullWidthSolidButton text={LONG_LABEL} iconName="Link" />
    </Specimen>
    <Specimen name="LinearGradientActionButton" use="The one action to draw the eye." isWide>
      <LinearGradientActionButton text="Import recipe" iconName="Plus" iconColor="white" />
      <LinearGradientActionButton text="Not active" isActive={false} />
      <LinearGradientActionButton text="Loading" isLoading />
      <LinearGradientActionButton text={LONG_LABEL} />
      <LinearGradientActionButton text="Small pill" type="smallPill" />
    </Specimen>
    <Specimen name="ActionButton" use="Main actions of sheets, pills of empty states.">
      <ActionButton type="action_black" title="Save" />
      <ActionButton type="action_black" title="Disabled" disabled />
      <ActionButton
        type="action_pill_black"
        title="Add recipe"
        titleTypography="title5"
        iconName="MenuCard"
        iconColor="white"
        showLeadingIcon
      />
      <ActionButton type="action_pill_1" title="See all" />
      <ActionButton type="action_pill_3" title="Add Photo" iconName="Camera" />
      <View style={styles.dark}>
        <ActionButton type="action_black" title="Loading" isLoading />
      </View>
    </Specimen>
    <Specimen name="ActionStatusButton" use="Follow, accept and their like, at the end of a row.">
      {Object.entries(ActionStatus).map(([name, state]) => (
        <ActionStatusButton key={state} title={name} state={state} />
      ))}
      <View style={styles.dark}>
        <ActionStatusButton title="Loading" state={ActionStatus.Active} isLoading />
      </View>
    </Specimen>
    <Specimen name="SolidButton" use="A filled button that takes its colours from you." isWide>
      <SolidButton text="Small" />
      <SolidButton text="Big" type="big" icon={<Icon name="Share" color="white" />} />
      <SolidButton
        text="Bordered"
        backgroundColor="white"
        fontColor={mainTheme.colors.shade_2}
        hasBorder
      />
      <SolidButton text="Disabled" disabled />
      <SolidButton text="Loading" isLoading />
      <SolidButton
        text={LONG_LABEL}
        icon={<Icon name="Link" color="white" />}
        iconPosition="right"
      />
    </Specimen>
    <Specimen name="DynamicAsyncButton" use="Saves, then answers with a tick or a cross.">
      <SavingButton outcome="succeeded" />
      <SavingButton outcome="failed" />
      {STATUSES.map((status) => (
        <DynamicAsyncButton key={status} status={status} text="Send" />
      ))}
    </Specimen>
    <Specimen name="TextButton, UnderLineTextButton" use="Second choices beside a main action.">
      <TextButton title="Edit" />
      <TextButton title="With icon" iconName="Plus" iconColor={mainTheme.colors.primary_1} />
      <UnderLineTextButton title="Clear all" />
      <View style={styles.dark}>
        <TextButton title="Loading" isLoading />
        <UnderLineTextButton title="Loading" isLoading />
      </View>
    </Specimen>
    <Specimen name="ScaleButton" use="Makes any content pressable.">
      <ScaleButton containerStyle={styles.card}>
        <Note text="A card" />
      </ScaleButton>
      <ScaleButton containerStyle={styles.card} toggleScale>
        <Note text="Held" />
      </ScaleButton>
    </Specimen>
    <Specimen name="PillButton" use="A small pill; without a press of its own it is a badge.">
      <PillButton iconName="USFlag" text="EN" backgroundColor={mainTheme.colors.neutral_1} />
      <PillButton text="Metric" backgroundColor={mainTheme.colors.neutral_1} />
    </Specimen>
    <Specimen name="LoadingDots, LoadingWheel" use="Work in progress, in a button or by itself.">
      <LoadingDots loading />
      <LoadingWheel />
    </Specimen>
  </>
);

/** Tap it to see the whole course. */
function SavingButton({ outcome }: { outcome: 'succeeded' | 'failed' }) {
  // Each SavingButton has a status of its own, so the succeeding and the failing one can run at
  // the same time without touching each other.
  const [status, setStatus] = useState<AsyncButtonStatus>('idle');

  // Stands in for a request. With outcome 'failed' the status goes from 'idle' to 'loading' at the
  // tap, then to 'failed' 1200 ms later, and back to 'idle' once the button calls onFailure.
  function save() {
    setStatus('loading');
    // The wait keeps the loading look on screen long enough to be seen; setting the outcome at
    // once would skip it.
    setTimeout(() => setStatus(outcome), 1200);
  }
  // Serves as both onSuccess and onFailure, since either end leads back to the start. Nothing else
  // here sets 'idle', so without it the button would keep its tick or cross after the first tap.
  const reset = () => setStatus('idle');
  const text = outcome === 'succeeded' ? 'Save' : 'Fail';
  return (
    <DynamicAsyncButton
      type="large"
      status={status}
      text={text}
      onPress={save}
      onSuccess={reset}
      onFailure={reset}
    />
  );
}

/**
 * The dark style is a row, so two loading buttons in one View stand side by side.
 */
const styles = StyleSheet.create({
  // Loading dots are white.
  dark: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 24,
    padding: 16,
    borderRadius: 12,
    backgroundColor: mainTheme.colors.neutral_7,
  },
  card: { padding: 24, borderRadius: 12, backgroundColor: mainTheme.colors.neutral_1 },
});
