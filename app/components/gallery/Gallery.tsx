import { type ReactElement, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { Box } from '../Box';
import { SText } from '../SText';
import { Buttons } from './Buttons';
import { Controls } from './Controls';
import { Headers } from './Headers';
import { Icons } from './Icons';
import { Layers } from './Layers';
import { Layout } from './Layout';
import { Pictures } from './Pictures';
import { Tabs } from './Tabs';
import { Theme } from './Theme';

const pages: Record<string, ReactElement> = {
  theme: <Theme />,
  layout: <Layout />,
  buttons: <Buttons />,
  controls: <Controls />,
  headers: <Headers />,
  tabs: <Tabs />,
  layers: <Layers />,
  icons: <Icons />,
  pictures: <Pictures />,
};

/** For development: every component in its variants. `#buttons` in the address opens that page. */
export function Gallery() {
  const [page, setPage] = useState(globalThis.location?.hash.slice(1) || 'theme');
  return (
    <Box types="container">
      <Box types="row-top wrap hr-b" style={styles.tabs}>
        {Object.keys(pages).map((name) => (
          <SText
            key={name}
            cls={`size14 p5 ${name === page ? 'semibold accent' : 'secondary'}`}
            onPress={() => setPage(name)}
          >
            {name}
          </SText>
        ))}
      </Box>
      <ScrollView key={page} contentContainerStyle={styles.page}>
        {pages[page]}
      </ScrollView>
    </Box>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingHorizontal: Metrics.grid.baseSpacing - 5, backgroundColor: Colors.lightergray },
  page: { padding: Metrics.grid.baseSpacing, gap: Metrics.grid.baseSpacing },
});
