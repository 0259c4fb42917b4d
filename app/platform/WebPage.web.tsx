import type { WebPage as Phone } from './WebPage';

export const WebPage: typeof Phone = ({ url, onEnd }) => (
  <iframe title={url} src={url} onLoad={onEnd} style={{ flex: 1, border: 0 }} />
);
