import { useState } from 'react';
import { Box } from '../../components/basics/Box';
import { Loading } from '../../components/basics/Loading';
import type { ScreenProps } from '../../navigation/screen';
import { WebPage } from '../../platform/WebPage';

/** A page of the web inside the application. */
export default function WebviewScreen({ params: { url } }: ScreenProps<'Webview'>) {
  const [isLoading, setLoading] = useState(true);
  // Links from outside bring addresses too: none may run as a script.
  if (!/^https?:/i.test(url ?? '')) return null;
  return (
    <Box types="grow">
      <WebPage url={url} onEnd={() => setLoading(false)} />
      <Loading active={isLoading} />
    </Box>
  );
}
