import './readAddressOnce';
import './device/browser/start';
// Last, since it draws the app.
import 'expo-router/entry';
