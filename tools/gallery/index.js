import '@expo/metro-runtime';
import { registerRootComponent } from 'expo';
import { loadFonts } from '../../app/platform/fonts';
import { Gallery } from './Gallery';

loadFonts().then(() => registerRootComponent(Gallery));
