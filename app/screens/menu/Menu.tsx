import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { SimpleSectionList } from '../../components/lists/SimpleSectionList';
import type { MenuSection } from './menuSections';

/** A menu as it is when it opens: signing out, it must not change under the finger. */
export function Menu({ make }: { make: () => MenuSection[] }) {
  const dispatch = useDispatch();
  const [sections] = useState(() =>
    make().map(({ title, data }) => ({
      title,
      data: data.map(({ title, command }) => ({
        title,
        onPress: command && (() => void dispatch(command())),
      })),
    })),
  );
  return <SimpleSectionList sections={sections} />;
}
