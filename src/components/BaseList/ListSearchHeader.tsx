import { router, usePathname } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { BackTitle } from '@/components/Layout/BackTitle';
import { searchBox } from '@/components/Search/searchBox';
import { color, space, text } from '@/components/theme';
import { useRouteTexts } from '@/utils/useRouteTexts';

type Props = { title: string; placeholder?: string };

/** The header of a list: the way back, and a box that leads to the search page. */
export function ListSearchHeader({ title, placeholder = '请输入编号或名称' }: Props) {
  const { top } = useSafeAreaInsets();
  const back = usePathname();
  const { searchValue = '', ...otherParams } = useRouteTexts<'searchValue'>();

  const search = () =>
    router.push({
      pathname: '/search',
      // The route's own parameters travel along, or the list would come back without them.
      params: { back, value: searchValue, placeholder, otherParams: JSON.stringify(otherParams) },
    });

  return (
    <View style={[styles.header, { marginTop: top }]}>
      <BackTitle title={title} style={styles.back} />
      <Pressable role="button" aria-label="搜索" onPress={search} style={styles.box}>
        <Icon name="sousuo" size={20} color={color.secondary} />
        <Text numberOfLines={1} style={[styles.text, !searchValue && styles.placeholder]}>
          {searchValue || placeholder}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: space.m,
  },
  back: { maxWidth: 200, paddingRight: space.s },
  box: searchBox,
  text: { ...text.body, flex: 1 },
  placeholder: { color: color.secondary },
});
