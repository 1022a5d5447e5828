// Prepares the runtime, which can't wait until one of its names is used.
import 'expo';
import '#/app/start/beforeFirstScreen';
