// The vertex stage of every material.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 vertexNormal;
layout(location = 2) in vec2 vertexUv;
layout(location = 3) in vec4 vertexColor;
layout(location = 4) in vec4 bones;
layout(location = 5) in vec4 weights;
layout(location = 6) in int firstMatrix;
uniform highp sampler2D matrices;
uniform mat4 viewProjection;
uniform vec3 hillTop, shadowLight;
uniform vec2 hillRadii;
// x says how far the distant background is out of focus, and y how far away the figure is that the camera looks at.
uniform vec2 lens;
// Centimetres by which the surface swells.
uniform float _Size;
out vec3 place, normal;
// Without `centroid`, a sample at the edge of a thin triangle would be taken far outside it.
centroid out vec4 tint;
out vec2 uv;
// The light is worked out here, because that costs less than for each pixel. `reach` is the share that gets to a figure,
// `fromShadow` the distance from the edge of the roofs' shadow, and `inSun` and `inShadow` are the factors for the colours
// of the ball park.
out float reach, fromShadow;
// From 0 to 1; the ground is always in focus.
out float blur;
out vec3 inSun, inShadow;
#ifdef SHADOW
// How high above the ground the point is that casts the shadow.
out float aloft;
#endif

mat3x4 MatrixAt(float bone) {
  int index = firstMatrix + int(bone);
  ivec2 at = ivec2((index & 255) * 3, index >> 8);
  return mat3x4(texelFetch(matrices, at, 0), texelFetch(matrices, at + ivec2(1, 0), 0),
                texelFetch(matrices, at + ivec2(2, 0), 0));
}

float GroundHeight(vec2 at) { return hillTop.y * (1. - smoothstep(hillRadii.x, hillRadii.y, distance(at, hillTop.xz))); }

// Empty, unless a shader's X.shape.glsl moves its vertices.
void Shape();

void main() {
#ifdef SKINNED
  mat3x4 matrix = MatrixAt(bones.x) * weights.x + MatrixAt(bones.y) * weights.y + MatrixAt(bones.z) * weights.z +
                  MatrixAt(bones.w) * weights.w;
#else
  mat3x4 matrix = MatrixAt(0.);
#endif
  normal = vec4(vertexNormal, 0) * matrix;
  place = vec4(position + vertexNormal * _Size * .01, 1) * matrix;
#ifdef SHADOW
  aloft = max(place.y - GroundHeight(place.xz), 0.);
  place.xz -= shadowLight.xz * aloft / max(shadowLight.y, .3);
  place.y = GroundHeight(place.xz) + .012;
#endif
  uv = vertexUv;
  tint = vertexColor;
  fromShadow = FromShadow(place);
  reach = Reach(place, Sunny(fromShadow));
  inSun = ParkLight(place, normal, 1.);
  inShadow = ParkLight(place, normal, 0.);
  blur = lens.x * smoothstep(4., 18., distance(eye, place) - lens.y) * smoothstep(.3, 1., place.y);
  Shape();
  gl_Position = viewProjection * vec4(place, 1);
}
