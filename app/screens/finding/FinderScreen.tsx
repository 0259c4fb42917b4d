import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Box } from '../../components/basics/Box';
import { Footer } from '../../components/basics/Footer';
import { Icon } from '../../components/basics/Icon';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Touchable } from '../../components/basics/Touchable';
import { GradientInputBar } from '../../components/forms/GradientInputBar';
import { ListItemSeparator } from '../../components/lists/ListItemSeparator';
import { ListSectionHeader } from '../../components/lists/ListSectionHeader';
import { MapForFinder } from '../../components/maps/MapForFinder';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { getMainAddress } from '../../state/address';
import { useSelector } from '../../state/hooks';
import searchActions from '../../state/search';
import { BasicStyles } from '../../theme/basicStyles';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';
import { DistanceSlider } from './DistanceSlider';
import { placeOf } from './feedRules';
import { gifts, wishes } from './feeds';

/** Composes a search for gifts or wishes. */
export default function FinderScreen({ params }: ScreenProps<'Finder'>) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const first = params.wishes ? wishes : gifts;
  const [feed, setFeed] = useState<typeof gifts | typeof wishes>(first);
  const search = useSelector((state) => state.search);
  const { text, category, radius } = search;
  const [isTyping, setTyping] = useState(false);
  const canClear = isTyping && text !== '';
  const place = placeOf(search, useSelector(getMainAddress));
  // Each visit begins with an empty form.
  useLayoutEffect(() => void dispatch(searchActions.clean()), [dispatch]);

  function reset() {
    setFeed(first);
    dispatch(searchActions.clean());
  }
  const type = (words: string) => void dispatch(searchActions.updateText(words));
  function find() {
    const { actions, finder } = feed;
    // What the form doesn't show must not narrow the search.
    dispatch(actions.updateMyFriends(false));
    dispatch(actions.updateText(text.trim()));
    dispatch(actions.updateCategory(category));
    dispatch(actions.updateAddress(place ?? {}));
    dispatch(actions.updateRadius(radius));
    dispatch(finder.showResults());
  }
  const openMap = () => navigate('FinderMap', { slice: 'search' });
  const { lat: latitude, lng: longitude, zip_code, city } = place ?? {};
  return (
    <Box types="grow white">
      <GradientInputBar
        label={trans(feed.question)}
        icon={canClear ? 'delete' : 'magnifier-glass'}
        value={text}
        autoCapitalize="none"
        onChangeText={type}
        onFocus={() => setTyping(true)}
        onBlur={() => setTyping(false)}
        onSubmit={find}
        onPressIcon={canClear ? () => type('') : find}
      />
      <ScrollView keyboardShouldPersistTaps="handled">
        <View style={styles.kinds}>
          {[gifts, wishes].map((kind) => (
            <View key={kind.finder.name} style={styles.kind}>
              <RoundButton
                types={`stretch outline pb0 ${kind === feed ? `${kind.finder.types} semibold` : 'outline-gray'}`}
                text={trans(kind.finder.name)}
                leftIcon={kind.finder.glyph}
                leftIconSize={20}
                isOn={kind === feed}
                onPress={() => setFeed(kind)}
              />
            </View>
          ))}
        </View>
        <ListSectionHeader uppercase title={trans('finder.headerSection.category')} />
        <Choice text={category.name} onPress={() => navigate('FinderCategory')}>
          {category.icon ? (
            <Image source={{ uri: category.icon }} style={styles.picture} />
          ) : (
            <Icon name="list" size={24} width={40} color={Colors.darkgray} />
          )}
        </Choice>
        <ListItemSeparator />
        <DistanceSlider
          value={radius}
          onSlidingComplete={(chosen) => void dispatch(searchActions.updateRadius(chosen))}
        />
        <ListSectionHeader uppercase title={trans('finder.headerSection.where')} />
        <Choice
          text={[zip_code, city].filter(Boolean).join(', ') || trans('publish.menu.location')}
          onPress={openMap}
        >
          <Icon name="map-marker" size={24} width={40} color={Colors.red} />
        </Choice>
        {latitude && longitude ? (
          <MapForFinder
            coords={{ latitude, longitude, radius: 1000 * radius }}
            width={Metrics.screenWidth - 2 * baseSpacing}
            style={styles.map}
            onPress={openMap}
          />
        ) : null}
        <Touchable onPress={reset} style={styles.reset}>
          <Icon name="delete" size={18} color={Colors.darkgray} />
          <SText cls="size14 secondary">{trans('finder.cleanFilters')}</SText>
        </Touchable>
      </ScrollView>
      <Footer>
        <RoundButton types="stretch semibold pb0" text={trans(feed.finder.button)} onPress={find} />
      </Footer>
    </Box>
  );
}

interface ChoiceProps {
  text: string;
  onPress: () => void;
  /** Stands before the text. */
  children: ReactNode;
}
/** What is chosen on a page of its own. */
const Choice = ({ text, onPress, children }: ChoiceProps) => (
  <Touchable onPress={onPress} style={styles.choice}>
    {children}
    <SText cls="grow" numberOfLines={1}>
      {text}
    </SText>
    <SText cls="size14 semibold accent">{trans('finder.changeAddressBtn')}</SText>
    <Icon name="chevron-right" size={12} color={Colors.red} />
  </Touchable>
);

const { baseSpacing } = Metrics.grid;
const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', gap: 12, padding: baseSpacing },
  kind: { flex: 1 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: baseSpacing,
  },
  picture: BasicStyles.sizeRounded(40),
  map: { marginHorizontal: baseSpacing, borderRadius: 10, overflow: 'hidden' },
  reset: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 52,
  },
});
