import { Redirect } from 'expo-router';

/** A part of the review that has an address, though no page of its own. */
export default function DescModalRoute() {
  return <Redirect href="/" />;
}
