export { default } from '../../takeOrder/log/[id]';
