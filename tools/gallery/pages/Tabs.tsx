import { configureStore } from '@reduxjs/toolkit';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { Box } from '../../../app/components/basics/Box';
import { SText } from '../../../app/components/basics/SText';
import { IconTopTabLabel } from '../../../app/navigation/bars/IconTopTabLabel';
import { MainTabAlertIcon } from '../../../app/navigation/bars/MainTabAlertIcon';
import { MainTabIcon } from '../../../app/navigation/bars/MainTabIcon';
import { MainTabMoreIcon } from '../../../app/navigation/bars/MainTabMoreIcon';
import { MainTabPublishIcon } from '../../../app/navigation/bars/MainTabPublishIcon';
import { TopTabLabel } from '../../../app/navigation/bars/TopTabLabel';
import { Colors } from '../../../app/theme/colors';
import { Metrics } from '../../../app/theme/metrics';

const state = {
  chat: { numPendingsV2: 2 },
  notification: { numPendings: 0 },
  myProfile: { summary: { friends: 128, groups: 3, favorites: 12 } },
};
const store = configureStore({ reducer: () => state });
const nothing = () => {};

export function Tabs() {
  const [menu, setMenu] = useState('');
  const menuProps = (name: string) => ({
    isOpen: menu === name,
    setOpen: (isOpen: boolean) => setMenu(isOpen ? name : ''),
  });
  return (
    <Provider store={store}>
      <Box types="mh-minus-spacing">
        <Box types="row shadow white">
          <Box types="grow">
            <TopTabLabel
              label="Regalos"
              icon="gift"
              tintColor={Colors.black}
              focused
              counter={() => 3}
              news={() => 1}
            />
          </Box>
          <Box types="grow">
            <TopTabLabel label="Deseos" icon="wish" tintColor={Colors.darkgray} focused={false} />
          </Box>
        </Box>
        <Box types="row red mt20">
          {['Regalos', 'Deseos'].map((label) => (
            <Box key={label} types="grow">
              <IconTopTabLabel
                label={label}
                tintColor={Colors.white}
                focused={label === 'Regalos'}
                counter={() => 12}
                news={() => label === 'Deseos' && 4}
              />
            </Box>
          ))}
        </Box>
        <Box types="gray mt20" style={{ height: Metrics.screenHeight - 220 }}>
          <SText cls="p10">Pantalla</SText>
          <Box types="pos-absolute row white hr-t" style={{ bottom: 0, height: 50, width: '80%' }}>
            <MainTabIcon name="home" tintColor={Colors.red} widthFixed />
            <MainTabIcon name="discover" tintColor={Colors.darkgray} widthFixed />
            <Box types="grow" />
            <MainTabAlertIcon name="chat" type="chat" tintColor={Colors.darkgray} widthFixed />
          </Box>
          <MainTabMoreIcon {...menuProps('more')} getSummary={nothing} />
          <MainTabPublishIcon
            {...menuProps('publish')}
            onPublishProductPress={nothing}
            onPublishWishPress={nothing}
          />
        </Box>
      </Box>
    </Provider>
  );
}
