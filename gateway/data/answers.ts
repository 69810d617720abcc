import { pick } from './sample';

/** What somebody says to a message that holds these words; the first match counts. */
const answers: [RegExp, string][] = [
  [/<img/, '图片收到，我先看一下细节。'],
  [/尺寸|胸围|衣长|袖长|版/, '尺寸我核对一下纸样，半小时内回复你。'],
  [/面料|里料|辅料|纽扣|拉链/, '料的情况我去仓库确认，马上告诉你。'],
  [/交期|什么时候|几点|多久|进度/, '目前进度正常，预计明天下午可以完成。'],
  [/谢谢|辛苦/, '不客气，有问题随时找我。'],
  [/[?？吗]/, '我确认一下，稍后回复。'],
];

const others = ['收到。', '好的，我来安排。', '明白，今天处理完告诉你。'];

export function answerTo(detail: string): string {
  return answers.find(([words]) => words.test(detail))?.[1] ?? pick(others, detail.length);
}
