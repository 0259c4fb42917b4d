/*
 * Holds two dialogs drawn with one card: an appeal for a donation and thanks after a purchase.
 * Fields of `myProfile` open them, and their handlers reset those fields to close them. The appeal
 * also flips a mark in the phone's storage, and its first opening waits until that has been tried.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ImageName } from '../../assets/images';
import { RoundButton } from '../../components/basics/RoundButton';
import { SText } from '../../components/basics/SText';
import { Modal } from '../../components/dialogs/Modal';
import { isDonation } from '../../core/storeItems';
import { storage } from '../../platform/storage';
import { useSelector } from '../../state/hooks';
import myProfile from '../../state/myProfile';
import navigation from '../../state/navigation';
import { Metrics } from '../../theme/metrics';
import { useNavigation } from '../screen';

/** Asks for a donation to the service while `showPurchaseModal` is set. */
export function PurchaseModal() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const isShown = useSelector((state) => state.myProfile.showPurchaseModal);
  const isReady = useOpeningMark(isShown);
  const dismiss = () => void dispatch(myProfile.setShowPurchaseModal());
  function donate() {
    navigate('Donations');
    dismiss();
  }
  return (
    <PurchaseCard
      visible={isShown && isReady}
      dismiss={dismiss}
      image="premium.donationsHeart3"
      texts={['¿Ha sido una buena experiencia?', 'Haz una donación a Yorbel']}
      button="Continuar"
      onPress={donate}
    />
  );
}

const markKey = 'DONATION_MODAL_SHOWED';
/**
 * Anything but 'true' counts as unset, so a new phone goes from nothing to 'true', then 'false',
 * then 'true'. It reads before it writes, so two flips must not overlap.
 */
async function flipMark() {
  const isSet = (await storage.get(markKey)) === 'true';
  await storage.set(markKey, String(!isSet));
}

/** The phone keeps a mark that changes with each start and each opening. Gives whether it stands. */
function useOpeningMark(isShown: boolean) {
  // Nothing sets it back to false, so later openings don't wait as long as the component stays
  // mounted.
  const [isReady, setReady] = useState(false);
  // The end of the chain of flips. It is undefined only before the first effect, which is how a
  // start is told from a later closing.
  const flips = useRef<Promise<void>>(undefined);
  useEffect(() => {
    // Mounting with the appeal already shown counts as one flip, not two.
    if (!flips.current || isShown) {
      // Each flip waits for the one before, so that both don't read the same value. The catch
      // keeps a failing storage from blocking the appeal and the flips after it.
      flips.current = Promise.resolve(flips.current)
        .then(flipMark)
        .catch(() => undefined);
    }
    if (isShown) flips.current.then(() => setReady(true));
  }, [isShown]);
  return isReady;
}

const thanks = {
  donation: {
    image: 'premium.donationsHeart3',
    texts: ['¡Gracias por ayudarnos con tu donación!'],
    button: 'Ir a inicio',
    open: navigation.home,
  },
  keys: {
    image: 'premium.keyRed',
    texts: ['¡Ya tienes más llaves para conseguir tus deseos!'],
    button: 'Ir a tus llaves',
    open: navigation.myPoints,
  },
} as const;

/** Thanks for what the member has bought. */
export function PurchaseSuccessModal() {
  const dispatch = useDispatch();
  const productId = useSelector((state) => state.myProfile.purchaseSuccessModal);
  // Whatever isn't a donation gets the card for keys. So does an empty `productId`, but then the
  // card isn't visible.
  const { open, ...card } = thanks[productId && isDonation(productId) ? 'donation' : 'keys'];
  function leave() {
    dispatch(open());
    dispatch(myProfile.setPurchaseSuccessModal(false));
  }
  return <PurchaseCard visible={Boolean(productId)} onPress={leave} {...card} />;
}

interface CardProps {
  visible: boolean;
  /**
   * The thanks leave this out, so `onPress` is the one way to close that they hand over.
   */
  dismiss?: () => void;
  image: ImageName;
  /**
   * Each text serves as its own React key, so the texts of one card must differ.
   */
  texts: readonly string[];
  button: string;
  onPress: () => void;
}

const PurchaseCard = ({ texts, button, onPress, ...modal }: CardProps) => (
  <Modal {...modal} imageStyle={styles.picture}>
    {texts.map((text) => (
      <SText key={text} cls="size20 center" style={styles.text}>
        {text}
      </SText>
    ))}
    <RoundButton types="pb0" text={button} onPress={onPress} style={styles.button} />
  </Modal>
);

const { horizontal } = Metrics.scale;
const styles = StyleSheet.create({
  picture: {
    width: horizontal(120),
    height: horizontal(120),
    marginBottom: horizontal(20),
    transform: [{ rotate: '-10deg' }],
  },
  text: { lineHeight: horizontal(28) },
  button: { marginTop: horizontal(20) },
});
