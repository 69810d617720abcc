import { Link, type Href } from 'expo-router';
import { View } from 'react-native';

export default function Home() {
  return (
    <View>
      <Link testID="row" href={'/detail' as Href}>
        detail
      </Link>
      <Link testID="lines" href={'/lines' as Href}>
        lines
      </Link>
    </View>
  );
}
