import { WebView } from 'react-native-webview';

interface Props {
  url: string;
  /** The page has loaded, or failed to. */
  onEnd: () => void;
}

/** A page of the web that fills its place. */
export const WebPage = ({ url, onEnd }: Props) => (
  <WebView source={{ uri: url }} onLoadEnd={onEnd} />
);
