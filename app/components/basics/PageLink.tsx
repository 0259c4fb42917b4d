import { useDispatch } from 'react-redux';
import { navigate } from '../../core/navigator/navigator';
import { type TextKey, trans } from '../../core/texts/trans';
import { getFullUrl } from '../../core/utilities';
import { SText } from './SText';

type Props = {
  text: TextKey;
  /** Of the website. */
  page: string;
  /** Closes what the link stands in. */
  onLeave?: () => void;
  /** Within small text. */
  small?: boolean;
};

/** A link within a text. */
export function PageLink({ text, page, onLeave, small = false }: Props) {
  const dispatch = useDispatch();
  const title = trans(text);
  function open() {
    onLeave?.();
    dispatch(navigate('Webview', { title, url: getFullUrl(page, true) }));
  }
  return (
    <SText role="link" cls={small ? 'size14 accent semibold' : 'accent'} onPress={open}>
      {title}
    </SText>
  );
}
