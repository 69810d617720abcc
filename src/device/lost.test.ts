import { askForLost, askForSomeLost, askLater } from './lost';

test('what is always lost is asked for less and less often, and at once when the network is back', () => {
  let asked = 0;
  const ask = () => {
    asked += 1;
    askLater(ask, asked);
  };
  askLater(ask);
  const counts = Array.from({ length: 8 }, () => {
    askForSomeLost();
    return asked;
  });
  expect(counts).toEqual([1, 1, 2, 2, 2, 2, 3, 3]);
  askForLost();
  expect(asked).toBe(4);
});
