import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

interface Props {
  source?: ImageSourcePropType;
  style: StyleProp<ImageStyle>;
}

/** A picture that only adorns, for lists that hold hundreds. */
export const Picture = (props: Props) => <Image {...props} />;
