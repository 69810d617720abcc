import type * as phone from './whenNear';

export const whenNear: typeof phone.whenNear = (view, act) => {
  const observer = new IntersectionObserver(
    ([{ isIntersecting }]) => {
      if (isIntersecting) act();
    },
    // Browsers that don't know the margin act when the view is seen.
    { scrollMargin: '25% 0px' },
  );
  observer.observe(view as unknown as Element);
  return () => observer.disconnect();
};
