import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../Box';
import { SText } from '../SText';
import { Buttons } from './Buttons';
import { Controls } from './Controls';
import { Empty } from './Empty';
import { Feed } from './Feed';
import { Forms } from './Forms';
import { Grid } from './Grid';
import { Headers } from './Headers';
import { Icons } from './Icons';
import { Items } from './Items';
import { Layers } from './Layers';
import { Layout } from './Layout';
import { List } from './List';
import { Members } from './Members';
import { Pictures } from './Pictures';
import { Skeletons } from './Skeletons';
import { Tabs } from './Tabs';
import { Theme } from './Theme';

const pages: Record<string, ReactElement> = {
  theme: <Theme />,
  layout: <Layout />,
  buttons: <Buttons />,
  controls: <Controls />,
  forms: <Forms />,
  members: <Members />,
  items: <Items />,
  empty: <Empty />,
  skeletons: <Skeletons />,
  headers: <Headers />,
  tabs: <Tabs />,
  layers: <Layers />,
  icons: <Icons />,
  pictures: <Pictures />,
};
/** They scroll by themselves. */
const lists: Record<string, ReactElement> = { feed: <Feed />, grid: <Grid />, list: <List /> };

/** For development: every component in its variants. `#buttons` in the address opens that page. */
export function Gallery() {
  const [page, setPage] = useState(globalThis.location?.hash.slice(1) || 'theme');
  return (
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
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: Metrics.grid.baseSpacing - 5, backgroundColor: Colors.lightergray },
  page: { padding: Metrics.grid.baseSpacing, gap: Metrics.grid.baseSpacing },
});
