import { StyleSheet, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { space } from '@/components/theme';

import type { NodeAction } from './nodeRules';
import { IProgress } from './progress';

type Props = { actions: NodeAction; progress: number; onAct: (progress: number) => void };

export function NodeActions({ actions, progress, onAct }: Props) {
  const button = { style: styles.button, btnStyle: styles.face };
  const isPaused = progress === IProgress.PAUSED;
  return (
    <View style={styles.row}>
      {actions === 'claim' ? (
        <ButtonWrapper {...button} icon="yousanjiao" onPress={() => onAct(IProgress.INPROGRESS)}>
          领取开始
        </ButtonWrapper>
      ) : (
        <>
          <ButtonWrapper
            {...button}
            type="default"
            icon={isPaused ? 'zhongqi' : 'zanting'}
            onPress={() => onAct(isPaused ? IProgress.INPROGRESS : IProgress.PAUSED)}
          >
            {isPaused ? '继续' : '暂停'}
          </ButtonWrapper>
          <ButtonWrapper
            {...button}
            icon="a-tongyongaHduigou"
            onPress={() => onAct(IProgress.COMPLETED)}
          >
            完成
          </ButtonWrapper>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m, padding: space.m, paddingTop: 0 },
  button: { flex: 1 },
  face: { height: 40 },
});
