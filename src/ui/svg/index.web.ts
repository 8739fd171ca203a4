/*
 * Offers the names used from `react-native-svg` as plain browser elements.
 */
import { type CSSProperties, createElement } from 'react';
import { StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';

/** The browser's SVG elements take the same props as `react-native-svg`. */
export function Svg({ style, ...rest }: SvgProps) {
  // A DOM element needs one style object, while React Native also allows nested arrays.
  return createElement('svg', { ...rest, style: StyleSheet.flatten(style) as CSSProperties });
}

export const Circle = 'circle';
export const Defs = 'defs';
/**
 * SVG element names are case-sensitive.
 */
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Rect = 'rect';
export const Stop = 'stop';
export const Text = 'text';
