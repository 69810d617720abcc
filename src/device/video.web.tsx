import type * as phone from './video';

export const VideoPlayer: typeof phone.VideoPlayer = ({ src }) => (
  <video controls autoPlay playsInline src={src} style={{ width: '100%', height: '100%' }} />
);
