import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { Metrics } from '../../theme/metrics';
import { RoundButton } from '../basics/RoundButton';
import { Modal } from '../dialogs/Modal';

interface Props {
  visible: boolean;
  onChange: () => void;
  /** Another way out. */
  children?: ReactNode;
}

/** Tells that the service isn't there yet for the address that was just saved. */
export const BlockedZone = ({ visible, onChange, children }: Props) => (
  <Modal
    visible={visible}
    image="sorry"
    imageStyle={styles.image}
    resizeMode="contain"
    {...titled('modal.locationNotYet')}
  >
    <RoundButton
      types="semibold small-padded"
      text={trans('modal.locationNotYet.change')}
      onPress={onChange}
    />
    {children}
  </Modal>
);

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  image: { width: horizontal(270), height: horizontal(180), marginBottom: 25 },
});
