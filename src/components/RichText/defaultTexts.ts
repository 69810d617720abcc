import type { RichTextParagraph } from './types';

const toParagraph = (text: string): RichTextParagraph => ({
  type: 'paragraph',
  children: [{ text }],
  init: true,
});

/** Stands in where a craft instruction says nothing about cutting. */
export const defaultCuttingRequirements = [
  '1/面料拆包后须松布24小时以上，弹力面料和针织面料须松布48小时以上，方可拉布裁剪。',
  '2/拉布前核对面料的品名、颜色、门幅和正反面，检查色差、纬斜、破洞和污渍，有问题须先反馈，确认后再裁剪。',
  '3/裁剪前核对纸样、排料图与工艺单，确认款号、尺码、裁片数量和丝缕方向一致。',
  '4/拉布须平整，张力均匀，布边对齐；有倒顺毛、倒顺花的面料须同一方向排料。',
  '5/刀口深度不得超过0.5厘米，位置准确，不得漏打或多打。',
  '6/按确认的单件用量裁剪，实际用量超出时须先反馈，不得自行更改排料。',
  '7/分尺码、分缸号裁剪并编号，同一件衣服的裁片须来自同一匹布，不得混用。',
  '8/裁片须逐层检查，上下层误差不得超过0.2厘米；有瑕疵的裁片按原编号换片。',
  '9/大货裁剪前须测试面料的缩水率和色牢度，合格后方可开裁。',
].map(toParagraph);

/** Stands in where a craft instruction says nothing about finishing. */
export const defaultSubsequentProcess = [
  '1/锁眼、钉扣：位置按纸样，扣眼大小与纽扣相配，线迹牢固，线头须修净。',
  '2/手工钉扣：每孔不少于四股线，须绕脚打结，纽扣不得松动。',
  '3/整烫：按面料选择温度，须垫布熨烫，不得有极光、烫黄和水渍，熨烫后须晾干。',
  '4/检验：核对尺寸、外观和做工，剪净线头，并须通过检针。',
  '5/包装：按包装要求折叠，吊牌、洗唛与款号、颜色、尺码一致，装箱单与实物相符。',
].map(toParagraph);
