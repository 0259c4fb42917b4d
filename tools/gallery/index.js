import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { Gallery } from '../../app/components/gallery/Gallery';
import { loadFonts } from '../../app/platform/fonts';

loadFonts().then(() => registerRootComponent(Gallery));
