import { useEffect, useEffectEvent, useRef } from 'react';
import type { RangeSlider as Phone } from './RangeSlider';

export const RangeSlider: typeof Phone = (props) => {
  const { value, minimum, maximum, color, label, valueText, onChange, onRelease } = props;
  const input = useRef<HTMLInputElement>(null);
  const release = useEffectEvent(() => onRelease(Number(input.current?.value)));
  // React tells of each step; of the end only the browser does.
  useEffect(() => {
    const { current } = input;
    const end = () => release();
    current?.addEventListener('change', end);
    return () => current?.removeEventListener('change', end);
  }, []);
  useEffect(() => {
    if (input.current) input.current.value = String(value);
  }, [value]);
  return (
    <input
      ref={input}
      type="range"
      min={minimum}
      max={maximum}
      defaultValue={value}
      aria-label={label}
      aria-valuetext={valueText}
      onChange={({ target }) => onChange(Number(target.value))}
      style={{ width: '100%', height: 44, margin: 0, accentColor: color }}
    />
  );
};
