import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryList } from '../../components/dialogs/Selectors';
import { useNavigation } from '../../navigation/screen';
import { type Category, categoryAll } from '../../state/categories';
import { useSelector } from '../../state/hooks';
import search from '../../state/search';
import { Colors } from '../../theme/colors';

/** Chooses the category that the finder looks in. */
export default function FinderCategoryScreen() {
  const dispatch = useDispatch();
  const { back } = useNavigation();
  const selected = useSelector((state) => state.search.category.id);
  function choose(category: Category) {
    dispatch(search.updateCategory(category));
    back();
  }
  return (
    <ScrollView style={styles.page}>
      <CategoryList all={categoryAll} selected={selected} onSelect={choose} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: Colors.white } });
