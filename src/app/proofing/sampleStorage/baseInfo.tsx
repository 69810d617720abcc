import { Redirect } from 'expo-router';

/** A part of the stock-in that has an address, though no page of its own. */
export default function BaseInfoRenderRoute() {
  return <Redirect href="/" />;
}
