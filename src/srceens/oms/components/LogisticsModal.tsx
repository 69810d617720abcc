import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { maxHeight } from '@/components/Sheet/ModalLayer';
import { SheetFrame } from '@/components/Sheet/SheetFrame';
import { TitleRow } from '@/components/Sheet/TitleRow';
import { Fact } from '@/components/Text/Fact';
import { space, text } from '@/components/theme';
import { Rings } from '@/components/Timeline/Rings';
import { copyText } from '@/device/clipboard';
import { postExpressBirdAppserviceFetchLogisticsTrack } from '@/services/oms/expressBirdAppservice';
import { asList } from '@/utils/asList';
import { DATE_TIME_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';
import { useLoad } from '@/utils/useLoad';
import { useSubmit } from '@/utils/useSubmit';

import { DialText } from './DialText';

/** The courier's code and name, and the number of the parcel. */
export type Parcel = Record<'shipperCode' | 'shipperName' | 'expressNumber', string | null>;

type Props = {
  /** Any record with a courier. The sheet is open for as long as there is one. */
  parcel: Parcel | null;
  onClose: () => void;
};

/** The way of a parcel: `<LogisticsModal parcel={tracked} onClose={() => setTracked(null)} />`. */
export function LogisticsModal({ parcel, onClose }: Props) {
  return (
    <SheetFrame
      title="物流轨迹"
      renderHeader={(close) => <TitleRow title="物流轨迹" isCentred onClose={close} />}
      visible={parcel !== null}
      onClose={onClose}
      style={styles.sheet}
    >
      {parcel && <Track parcel={parcel} />}
    </SheetFrame>
  );
}

function Track({ parcel: { shipperCode, shipperName, expressNumber } }: { parcel: Parcel }) {
  const logisticCode = expressNumber ?? '';
  const track = useLoad(postExpressBirdAppserviceFetchLogisticsTrack, {
    shipperCode: shipperCode ?? '',
    logisticCode,
  });
  const copy = useSubmit(() => copyText(logisticCode));
  return (
    <>
      <View style={styles.parcel}>
        <Text selectable style={styles.number}>
          {shipperName} {expressNumber}
        </Text>
        <SmallPressable role="button" onPress={copy}>
          <Text style={text.link}>复制</Text>
        </SmallPressable>
      </View>
      <Loaded load={track}>
        {(record) => {
          const newestFirst = [...asList(record?.traces)].reverse();
          if (newestFirst.length === 0) return <Empty />;
          return (
            <ScrollView contentContainerStyle={styles.events}>
              <Rings data={newestFirst}>
                {({ acceptTime, acceptStation }) => (
                  <>
                    <Text style={text.note}>{phoneTime(acceptTime, DATE_TIME_FORMAT)}</Text>
                    <Fact label="物流信息: " value={<DialText>{acceptStation}</DialText>} />
                  </>
                )}
              </Rings>
            </ScrollView>
          );
        }}
      </Loaded>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { minHeight: maxHeight / 1.5 },
  parcel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.s,
    paddingHorizontal: space.m,
    paddingBottom: space.m,
  },
  // It may be one long word.
  number: { ...text.muted, flexShrink: 1, minWidth: 0 },
  events: { padding: space.m },
});
