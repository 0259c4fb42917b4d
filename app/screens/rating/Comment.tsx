import { StyleSheet } from 'react-native';
import { TextArea } from '../../components/forms/TextArea';
import { trans } from '../../core/texts/trans';
import { Metrics } from '../../theme/metrics';
import { longest } from './ratingRules';

interface Props {
  /** What is asked, for screen readers. */
  label: string;
  value: string;
  onChange: (text: string) => void;
}

/** The box for what a member writes about another. */
export const Comment = ({ label, value, onChange }: Props) => (
  <TextArea
    aria-label={label}
    value={value}
    onChangeText={onChange}
    numberOfLines={3}
    maxLength={longest}
    innerHelper
    helper={trans('rating.rateThanks.helper', { count: longest })}
    textAreaStyle={styles.text}
  />
);

const styles = StyleSheet.create({
  text: { height: Metrics.scale.horizontal(66) },
});
