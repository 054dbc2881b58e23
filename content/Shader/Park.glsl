// A surface of the ball park, in the light of the scene.
vec4 Shade() {
  vec4 paint = Paint();
  vec3 n = normalize(normal);
  return vec4(paint.rgb * sqrt(Ambient(n) + sunLight * smoothstep(-.5, .8, dot(n, toSun))), paint.a);
}
