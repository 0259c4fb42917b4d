import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../Box';
import { DialogLayer } from '../dialogs/DialogLayer';
import { SText } from '../SText';
import { Buttons } from './Buttons';
import { Cards } from './Cards';
import { Controls } from './Controls';
import { Dialogs } from './Dialogs';
import { Empty } from './Empty';
import { Feed } from './Feed';
import { Forms } from './Forms';
import { Headers } from './Headers';
import { Icons } from './Icons';
import { Items } from './Items';
import { Layers } from './Layers';
import { Layout } from './Layout';
import { List } from './List';
import { Members } from './Members';
import { Pages } from './Pages';
import { Pictures } from './Pictures';
import { Rows } from './Rows';
import { Skeletons } from './Skeletons';
import { Tabs } from './Tabs';
import { Theme } from './Theme';

const pages: Record<string, ReactElement> = {
  theme: <Theme />,
  layout: <Layout />,
  buttons: <Buttons />,
  controls: <Controls />,
  forms: <Forms />,
  pages: <Pages />,
  members: <Members />,
  items: <Items />,
  cards: <Cards />,
  rows: <Rows />,
  empty: <Empty />,
  skeletons: <Skeletons />,
  headers: <Headers />,
  tabs: <Tabs />,
  layers: <Layers />,
  dialogs: <Dialogs />,
  icons: <Icons />,
  pictures: <Pictures />,
};
/** They scroll by themselves. */
const lists: Record<string, ReactElement> = { feed: <Feed />, list: <List /> };

/** For development: every component in its variants. `#buttons` in the address opens that page. */
export function Gallery() {
  const [page, setPage] = useState(globalThis.location?.hash.slice(1) || 'theme');
  return (
    <DialogLayer>
      <Box types="container">
        <Box types="row-top wrap hr-b" style={styles.tabs}>
          {Object.keys({ ...pages, ...lists }).map((name) => (
            <SText
              key={name}
              cls={`size14 p5 ${name === page ? 'semibold accent' : 'secondary'}`}
              onPress={() => setPage(name)}
            >
              {name}
            </SText>
          ))}
        </Box>
        {lists[page] ?? (
          <ScrollView key={page} contentContainerStyle={styles.page}>
            {pages[page]}
          </ScrollView>
        )}
      </Box>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: Metrics.grid.baseSpacing - 5, backgroundColor: Colors.lightergray },
  page: { padding: Metrics.grid.baseSpacing, gap: Metrics.grid.baseSpacing },
});
