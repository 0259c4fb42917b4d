/*
 * Explains the transport of a gift and lets the member ask for it, with a modal in between to
 * confirm. The first button just opens the modal; the command is sent from the button inside it.
 * Whether it was already requested is read from the shared requests state and not kept here, so
 * the button gives way to a text as soon as the product's id is listed there.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LinkButton } from '../../components/basics/LinkButton';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { useCommand } from '../../components/basics/useCommand';
import { Modal } from '../../components/dialogs/Modal';
import { sameId } from '../../core/records';
import { titled } from '../../core/texts/titled';
import { trans } from '../../core/texts/trans';
import { type ScreenProps, useNavigation } from '../../navigation/screen';
import { useSelector } from '../../state/hooks';
import requests from '../../state/requests';
import { Colors } from '../../theme/colors';
import { Metrics } from '../../theme/metrics';

/** Asks the service to carry a gift to who gets it. */
export default function ShippingRequestScreen({
  params: { productId },
}: ScreenProps<'ShippingRequest'>) {
  const { back, navigate } = useNavigation();
  // Compares ids through sameId instead of ===. The selector yields a plain boolean, so changes to
  // the list that don't affect this product give the same result.
  const isRequested = useSelector((state) =>
    state.requests.shippingRequests.some((id) => sameId(id, productId)),
  );
  // Tells whether the confirmation is open, not whether a request is under way; that is isBusy.
  const [isAsking, setAsking] = useState(false);
  const [send, isBusy] = useCommand({ tells: true });
  // A command that fails ends the function with the modal still open, so the member can confirm
  // again or dismiss it. After success the modal is closed first, and then the screen is left.
  async function request() {
    if (!(await send(requests.requestShipping(productId)))) return;
    setAsking(false);
    back();
  }
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <SText style={styles.text}>{trans('shipping.request.description1')}</SText>
      <SText style={styles.text}>{trans('shipping.request.description2')}</SText>
      {isRequested ? (
        <SText style={styles.text}>{trans('shipping.request.description2')}</SText>
      ) : (
        <RoundButton
          types="stretch semibold pb0"
          leftIcon="package"
          leftIconSize={20}
          text={trans('shipping.request.request')}
          onPress={() => setAsking(true)}
        />
      )}
      <LinkButton
        cls="accent center"
        text={trans('shipping.request.moreInfo')}
        onPress={() => navigate('ShippingInfo')}
      />
      <Modal
        visible={isAsking}
        dismiss={() => setAsking(false)}
        {...titled('shipping.request.confirmation')}
        titleStyle="size22"
      >
        <RoundButton
          types="semibold pb0"
          text={trans('shipping.request.confirmation.accept')}
          busy={isBusy}
          onPress={request}
        />
      </Modal>
    </ScrollView>
  );
}

const { baseSpacing, spacing } = Metrics.grid;
/**
 * The gap spaces the children of the scroll view evenly, so the texts and buttons carry no margins
 * of their own, whichever of the two variants is shown.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  content: { gap: 20, padding: baseSpacing, paddingVertical: spacing(1.5) },
  text: { lineHeight: Metrics.scale.horizontal(22) },
});
