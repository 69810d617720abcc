import { getProofingOrderProofingOrderNodeByCode } from '@/services/developecenter/proofingOrder';

import { proofingScanStore } from './proofingScanStore';

jest.mock('@/services/developecenter/proofingOrder');

type Answer = (found: boolean) => void;
let answers: Answer[];

beforeEach(() => {
  proofingScanStore.setState(proofingScanStore.getInitialState(), true);
  answers = [];
  jest.mocked(getProofingOrderProofingOrderNodeByCode).mockImplementation(
    (question) =>
      new Promise((resolve, reject) => {
        const { barCode = '' } = question ?? {};
        const poId = `${barCode}${answers.length}`;
        answers.push((found) =>
          found ? resolve({ archiveDto: { poId, poCode: barCode, raId: '' } }) : reject('连接错误'),
        );
      }),
  );
});

const state = () => proofingScanStore.getState();
const shown = () => [state().barCode, state().scanDetail?.archiveDto?.poId];

test('the order scanned last is shown, however late the others answer', async () => {
  const loads = [state().getProofingDetail('A'), state().getProofingDetail('B')];
  answers[1](true);
  await loads[1];
  answers[0](true);
  await loads[0];
  expect(shown()).toEqual(['B', 'B1']);

  const reloads = [state().getProofingDetail(), state().getProofingDetail()];
  answers[3](true);
  await reloads[1];
  answers[2](true);
  await reloads[0];
  expect(shown()).toEqual(['B', 'B3']);
});

test('a failed scan leaves the order, its code and its remarks', async () => {
  const scan = async (found: boolean, code?: string) => {
    const load = state().getProofingDetail(code);
    answers.at(-1)!(found);
    await load.catch(() => {});
  };
  await scan(true, 'A');
  state().changeRemarkListValue('袖口已改', 'task');
  await scan(false, 'B');
  await scan(true);
  expect(shown()).toEqual(['A', 'A2']);
  expect(state().remarkListValue).toEqual({ task: '袖口已改' });
  await scan(true, 'B');
  expect(state().remarkListValue).toEqual({});
});
