import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { CategorySelector, ConditionSelector } from '../../components/dialogs/Selectors';
import { SimpleSectionList } from '../../components/lists/SimpleSectionList';
import { analytics } from '../../core/analytics/analytics';
import type { AnalyticsEvent } from '../../core/analytics/events';
import { trans } from '../../core/texts/trans';
import { useHeader } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import searchProducts from '../../state/searchProducts';
import { statusFilters } from './statusFilters';

const { category: categoryEvent, condition: conditionEvent } = analytics.events.discover.filters;

/** Narrows the search for gifts. The feed loads anew when the member returns to it. */
export default function FinderFiltersScreen() {
  const dispatch = useDispatch();
  const filters = useSelector(({ searchProducts }) => searchProducts.search.filters);
  const [choosing, setChoosing] = useState<'category' | 'condition'>();
  const reset = () => void dispatch(searchProducts.resetFilters());
  useHeader({ headerRight: <NavigationBarButton white text="Restablecer" onPress={reset} /> });

  function change(action: UnknownAction, event: AnalyticsEvent) {
    analytics.trackEvent(event);
    dispatch(action);
  }
  const close = () => setChoosing(undefined);
  const { category, condition, myFriends } = filters;
  return (
    <>
      <SimpleSectionList
        sections={[
          {
            title: trans('finder.filters.category'),
            data: [{ title: category.name, onPress: () => setChoosing('category') }],
          },
          {
            title: trans('finder.filters.condition'),
            data: [{ title: condition.title, onPress: () => setChoosing('condition') }],
          },
          {
            title: trans('finder.filters.status'),
            data: statusFilters.map(({ name, text, update, event }) => ({
              title: trans(text),
              switchData: {
                value: filters[name],
                onValueChange: (isOn) => change(update(isOn), event),
              },
            })),
          },
          {
            title: trans('finder.filters.visibility'),
            data: [
              {
                title: trans('finder.filters.friends'),
                switchData: {
                  value: myFriends,
                  onValueChange: (isOn) => void dispatch(searchProducts.updateMyFriends(isOn)),
                },
              },
            ],
          },
        ]}
      />
      <CategorySelector
        visible={choosing === 'category'}
        selected={category}
        onSelect={(chosen) => change(searchProducts.updateCategory(chosen), categoryEvent)}
        onDismiss={close}
      />
      <ConditionSelector
        visible={choosing === 'condition'}
        selected={condition}
        onSelect={(chosen) => change(searchProducts.updateCondition(chosen), conditionEvent)}
        onDismiss={close}
      />
    </>
  );
}
