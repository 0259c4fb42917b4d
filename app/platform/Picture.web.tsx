import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { Picture as Phone } from './Picture';

/** React Native's own picture is three elements, and has the page laid out to be measured. */
export const Picture: typeof Phone = ({ source, style }) => (
  <img
    alt=""
    draggable={false}
    decoding="async"
    src={(source as { uri?: string } | undefined)?.uri}
    style={{ ...look, ...(StyleSheet.flatten(style) as object) }}
  />
);

const look: CSSProperties = {
  boxSizing: 'border-box',
  objectFit: 'cover',
  borderWidth: 0,
  borderStyle: 'solid',
};
