import './readAddressOnce';
// Last, since it draws the app.
import 'expo-router/entry';
