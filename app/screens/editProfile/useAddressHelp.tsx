import { useState } from 'react';
import { NavigationBarButton } from '../../components/basics/NavigationBarButton';
import { trans } from '../../core/texts/trans';
import { useHeader } from '../../navigation/screen';

type Header = Parameters<typeof useHeader>[0];

/**
 * Puts a button into the header that explains what the address is for, and gives what the picker
 * has to know of it. `header` is what else the page lays over its standard header.
 */
export function useAddressHelp(isShownFirst: boolean, header: Header = {}) {
  const [isInfoPanelVisible, setVisible] = useState(isShownFirst);
  const [isSearching, setSearching] = useState(false);
  const button = isInfoPanelVisible
    ? ({ name: 'times', label: trans('close'), size: 15 } as const)
    : ({ name: 'question-circle', label: trans('spoken.help'), size: 22 } as const);
  useHeader({
    ...header,
    headerRight: isSearching ? undefined : (
      <NavigationBarButton {...button} width={22} onPress={() => setVisible(!isInfoPanelVisible)} />
    ),
  });
  return { isInfoPanelVisible, onToggleSearchInputLayer: setSearching };
}
