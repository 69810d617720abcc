import './readAddressOnce';
import './device/browser';
// Last, since it draws the app.
import 'expo-router/entry';
