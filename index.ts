import { registerRootComponent } from 'expo';
import { Gallery } from '#/ui/gallery/Gallery';

registerRootComponent(Gallery);
