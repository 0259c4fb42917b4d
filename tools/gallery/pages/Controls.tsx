import { useRef } from 'react';
import Images from '../../../app/assets/images';
import { Box } from '../../../app/components/basics/Box';
import { Label } from '../../../app/components/basics/Label';
import { RoundButton } from '../../../app/components/basics/RoundButton';
import { Slider, type SliderHandle } from '../../../app/components/basics/Slider';
import { Colors } from '../../../app/theme/colors';
import { Metrics } from '../../../app/theme/metrics';
import { SocialSwitch } from '../../../app/unused/SocialSwitch';
import { WalkthroughSlide } from '../../../app/unused/WalkthroughSlide';

export function Controls() {
  const slider = useRef<SliderHandle>(null);
  return (
    <>
      <Box types="row-top" style={{ gap: 5 }}>
        <Label text="Completado" />
        <Label text="Urgente" icon color="red" />
        <Label text="Reservado" color="orange" />
      </Box>
      <Box types="row-top" style={{ gap: 5 }}>
        <Label small text="Publicado" color="orange" />
        <Label small text="Urge" icon color="red" />
      </Box>
      <SocialSwitch name="Twitter" icon="twitter" tintColor={Colors.twitter} selected />
      <SocialSwitch name="Facebook" icon="facebook" tintColor={Colors.facebook} />
      <Slider
        ref={slider}
        circular
        types="gray rounded"
        width={Metrics.screenWidth - 2 * Metrics.grid.baseSpacing}
      >
        <WalkthroughSlide image={Images.tips.one} title="Regala" text="Lo que ya no usas" />
        <WalkthroughSlide image={Images.tips.two} title="Habla" text="Con quien lo quiere" />
        <WalkthroughSlide image={Images.tips.three} title="Entrega" text="Y recibe llaves" />
      </Slider>
      <RoundButton text="Siguiente" onPress={() => slider.current?.next()} />
    </>
  );
}
