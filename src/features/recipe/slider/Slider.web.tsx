import type { CSSProperties } from 'react';

import { mainTheme } from '#/ui/theme';

import type { SliderProps } from './Slider';

export const SLIDER_THUMB_SIZE = 28;

const { colors } = mainTheme;

const css = `
  .tavo-slider { appearance: none; width: 100%; height: ${SLIDER_THUMB_SIZE}px; margin: 0; background: none;
    cursor: pointer; touch-action: none }
  .tavo-slider::-webkit-slider-runnable-track { height: 4px; border-radius: 2px;
    background: linear-gradient(to right, ${colors.primary_1} var(--filled), ${colors.neutral_3} var(--filled)) }
  .tavo-slider::-webkit-slider-thumb { appearance: none; width: ${SLIDER_THUMB_SIZE}px;
    height: ${SLIDER_THUMB_SIZE}px; margin-top: -12px; border-radius: 50%; background: ${colors.primary_1} }
  .tavo-slider::-moz-range-track { height: 4px; border-radius: 2px; background: ${colors.neutral_3} }
  .tavo-slider::-moz-range-progress { height: 4px; border-radius: 2px; background: ${colors.primary_1} }
  .tavo-slider::-moz-range-thumb { width: ${SLIDER_THUMB_SIZE}px; height: ${SLIDER_THUMB_SIZE}px; border: 0;
    border-radius: 50%; background: ${colors.primary_1} }`;

/** The browser's own slider, which the keyboard moves too. */
export function Slider({
  value,
  maximumValue,
  step = 0,
  accessibilityLabel,
  valueText,
  onValueChange,
  onSlidingStart,
  onSlidingComplete,
}: SliderProps) {
  const filled = { '--filled': `${(value / (maximumValue || 1)) * 100}%` } as CSSProperties;
  return (
    <>
      <style href="tavo-slider" precedence="default">
        {css}
      </style>
      <input
        type="range"
        className="tavo-slider"
        style={filled}
        aria-label={accessibilityLabel}
        aria-valuetext={valueText}
        max={maximumValue}
        step={step || 'any'}
        value={value}
        onChange={({ currentTarget }) => onValueChange?.(Number(currentTarget.value))}
        onPointerDown={onSlidingStart}
        onPointerUp={({ currentTarget }) => onSlidingComplete?.(Number(currentTarget.value))}
        onPointerCancel={({ currentTarget }) => onSlidingComplete?.(Number(currentTarget.value))}
        onKeyUp={({ currentTarget }) => onSlidingComplete?.(Number(currentTarget.value))}
      />
    </>
  );
}
