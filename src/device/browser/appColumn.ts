import { Dimensions, type ScaledSize } from 'react-native';

/**
 * In a wide window the page gives the app a column in its middle. Screens that ask for the window's
 * width mean that of the column.
 */
export function measureColumn(): void {
  const narrow = ({ window }: { window: ScaledSize }) => {
    window.width = document.getElementById('root')!.clientWidth;
  };
  narrow({ window: Dimensions.get('window') });
  // The first listener: it changes the record that all others get.
  Dimensions.addEventListener('change', narrow);
}
