import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Icon } from '@/components/Icon/Icon';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import { ConfirmModal } from '@/components/Sheet/ConfirmModal';
import { color, radius, space, text } from '@/components/theme';
import { postAmUserEditSaveChangeIsEnabled } from '@/services/permissioncenter/amUser';
import { getUserId } from '@/store/getUserId';

import { useSignOut } from './useSignOut';

const paragraphs = [
  '1、注销后，您将无法继续登录、使用该账号，使用该账号登录的多项产品/服务亦无法继续使用(包括但不限于VarneloSCM 、VarneloSCM APP 、VarneloSCM集成中台等)。',
  '2、注销后，该账号加入的组织（企业）下的内容、信息、数据、记录等将归属于原组织（企业），退出的组织（企业）将无法继续登录。',
  '3、注销后，该账号绑定的手机号、邮箱、微信、多因子认证、等第三方账号将解除绑定，您可使用前述信息或其他信息注册成为VarneloSCM用户。',
  '4、注销需要一定周期，请耐心等待。',
];

/** Asks the platform to close the user's own account. */
export function LogOutAccount() {
  const [isAsking, setAsking] = useState(false);
  const signOut = useSignOut();
  const closeAccount = async () => {
    await postAmUserEditSaveChangeIsEnabled({ isEnabled: false, userIds: [await getUserId()] });
    await signOut();
  };
  return (
    <Layout
      leftExtra={<BackIcon />}
      centerExtra="申请注销账号"
      footerExtra={
        <ButtonWrapper
          icon="a-tongyongaMqiehuan"
          style={styles.footer}
          btnStyle={styles.button}
          onPress={() => setAsking(true)}
        >
          申请注销账号
        </ButtonWrapper>
      }
    >
      <View style={styles.page}>
        <Icon name="a-shidia1qingchu" size={56} color={color.remove} style={styles.sign} />
        <Text role="heading" style={styles.title}>
          温馨提示，账号一旦注销，将无法恢复:
        </Text>
        {paragraphs.map((text) => (
          <Text key={text} style={styles.paragraph}>
            {text}
          </Text>
        ))}
      </View>
      <ConfirmModal visible={isAsking} onClose={setAsking} handleConfirm={closeAccount}>
        请确认是否需要注销账号
      </ConfirmModal>
    </Layout>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, padding: space.m },
  sign: { alignSelf: 'center', marginTop: space.l },
  title: { ...text.title, marginBottom: space.s },
  paragraph: {
    ...text.body,
    padding: space.m,
    borderRadius: radius.m,
    backgroundColor: color.white,
  },
  footer: { padding: space.m },
  button: { height: 48, borderColor: color.remove, backgroundColor: color.remove },
});
