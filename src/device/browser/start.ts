// What a browser needs before the router starts. A phone needs nothing.
export {};
