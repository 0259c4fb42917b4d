import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '../../app/components/basics/Box';
import { SText } from '../../app/components/basics/SText';
import { DialogLayer } from '../../app/components/dialogs/DialogLayer';
import { Colors } from '../../app/theme/colors';
import { Metrics } from '../../app/theme/metrics';
import { Buttons } from './pages/Buttons';
import { Cards } from './pages/Cards';
import { Controls } from './pages/Controls';
import { Dialogs } from './pages/Dialogs';
import { Empty } from './pages/Empty';
import { Feed } from './pages/Feed';
import { Forms } from './pages/Forms';
import { Headers } from './pages/Headers';
import { Icons } from './pages/Icons';
import { Items } from './pages/Items';
import { Layers } from './pages/Layers';
import { Layout } from './pages/Layout';
import { List } from './pages/List';
import { Members } from './pages/Members';
import { Pages } from './pages/Pages';
import { Pictures } from './pages/Pictures';
import { Rows } from './pages/Rows';
import { Skeletons } from './pages/Skeletons';
import { Surfaces } from './pages/Surfaces';
import { Tabs } from './pages/Tabs';
import { Theme } from './pages/Theme';
import { Unopened } from './pages/Unopened';

const pages: Record<string, ReactElement> = {
  theme: <Theme />,
  layout: <Layout />,
  surfaces: <Surfaces />,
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
  unopened: <Unopened />,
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
