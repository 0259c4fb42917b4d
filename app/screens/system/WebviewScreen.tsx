import { useState } from 'react';
import { Box } from '../../components/basics/Box';
import { Loading } from '../../components/basics/Loading';
import { useNavigation } from '../../navigation/screen';
import { WebPage } from '../../platform/WebPage';

/** A page of the web inside the application. */
export default function WebviewScreen() {
  const { url } = useNavigation<'Webview'>().params;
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
