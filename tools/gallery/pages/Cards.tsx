import { configureStore } from '@reduxjs/toolkit';
import { Provider } from 'react-redux';
import { Box } from '../../../app/components/basics/Box';
import { SText } from '../../../app/components/basics/SText';
import { MapForFinder } from '../../../app/components/maps/MapForFinder';
import { MapProduct } from '../../../app/components/maps/MapProduct';
import { ThanksComment } from '../../../app/components/members/ThanksComment';
import { UserGlance } from '../../../app/components/members/UserGlance';
import { UserItem } from '../../../app/components/members/UserItem';
import { UserResume } from '../../../app/components/members/UserResume';
import type { Handshake, UserProfile } from '../../../app/core/records';
import { ProductRequestHandler } from '../../../app/screens/chats/ProductRequestHandler';
import { ProfileUserGlance } from '../../../app/unused/ProfileUserGlance';
import { feed, members } from './samples';

const store = configureStore({ reducer: () => ({}) });
const nothing = () => {};
const [lucia, abel, bruno] = members as [UserProfile, UserProfile, UserProfile];
const friend = { ...bruno, isFriend: true };
const chat = { id: 1, lastMessage: { text: '¿Te viene bien que pase mañana por la tarde?' } };
const answers = { onAcceptRequest: nothing, onRejectRequest: nothing, onBlockRequest: nothing };
const handlers = {
  onBid: nothing,
  onAcceptRequest: nothing,
  onRejectRequest: nothing,
  onRejectTrateRequest: nothing,
  onConfirmRequest: nothing,
  onRateRequest: nothing,
  onRateResult: nothing,
};
const message =
  '¡Hola! Me vendría genial para el piso nuevo, que está vacío del todo. Puedo pasar a por ella.';
const handshake: Handshake = {
  id: 1,
  type: 'product',
  judge: bruno,
  product: {
    name: 'Lámpara de mesa',
    photo: feed[0]?.photos?.[0]?.image.url ?? '',
    user_id: 1,
    user: lucia,
  },
  text: 'Muy amable, y la lámpara está como nueva.',
  ratingText: '',
  thankText: '',
  stars: 4,
  badges: [1, 6, 99],
  amount: 2,
  date: '05/03/2020',
  url: '',
  likes: 3,
  liked: true,
};
const place = { latitude: 40.4168, longitude: -3.7038, address: 'Calle Mayor, 1, Madrid' };

export const Cards = () => (
  <Provider store={store}>
    <Box style={{ gap: 15 }}>
      {[lucia, abel, bruno].map((member) => (
        <UserItem key={member.id} user={member} showTotal />
      ))}
      <UserGlance data={lucia} onFollow={nothing} />
      <UserGlance data={{ ...friend, chat }} showFooter onPressChat={nothing} onDelete={nothing} />
      <UserGlance data={{ ...abel, reason: 'Somos vecinos' }} pendingRequest={answers} />
      <UserResume user={bruno} message={message} showRewards showHistory />
      <UserResume
        user={{ ...friend, badge: 'foodBadge1' }}
        picture={abel.picture}
        image={feed[1]?.photos?.[0]?.image.url}
        showUserInfo
        showRewards
      />
      <UserResume
        user={{ ...abel, professional: true, website: 'x', promotion: '-10 %', promotionLink: 'x' }}
        itsMe
        showUserInfo
      />
      <ProfileUserGlance data={bruno} onFollow={nothing} />
      <ThanksComment item={handshake} status showAmount showBadges showRating />
      <ThanksComment item={{ ...handshake, type: 'wish', text: '', amount: 0 }} showType />
      {(['offering', 'requested', 'accepted', 'delivered'] as const).map((status) => (
        <ProductRequestHandler key={status} status={status} iAmGiver={false} {...handlers} />
      ))}
      <SText cls="size12 secondary">MapProduct: exact, about; MapForFinder</SText>
      <MapProduct coords={{ ...place, exact: true }} />
      <MapProduct coords={{ ...place, exact: false }} address="Centro, Madrid" />
      <MapForFinder coords={{ ...place, radius: 10000 }} onPress={nothing} />
    </Box>
  </Provider>
);
