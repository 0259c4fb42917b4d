import type { ReactNode } from 'react';
import { Image, StatusBar, StyleSheet } from 'react-native';
import Images from '../../assets/images';
import { LinearGradient } from '../../components/basics/LinearGradient';
import { Spacer } from '../../components/basics/Spacer';
import { SText } from '../../components/basics/SText';
import { trans } from '../../core/texts/trans';
import { useSelector } from '../../state/hooks';
import { Metrics } from '../../theme/metrics';

/** Puts a page in the place of the application while the service is switched off. */
export function AvailabilityGate({ children }: { children: ReactNode }) {
  const isActive = useSelector((state) => Boolean(state.system.status.active));
  if (isActive) return children;
  return (
    <LinearGradient style={styles.page}>
      <StatusBar barStyle="light-content" />
      <SText role="heading" cls="title inverse size20 mb30">
        {trans('system.unavailable.title')}
      </SText>
      <Spacer heightSpacing={1} />
      <Image source={Images.deleteAccount} resizeMode="contain" style={styles.picture} />
      <Spacer heightSpacing={1} />
      <SText cls="title inverse size20 mb30">{trans('system.unavailable.subTitle')}</SText>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Metrics.grid.baseSpacing,
  },
  picture: { width: 300, height: 200 },
});
