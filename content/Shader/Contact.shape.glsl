// Puts a mark on the ground below a part of a figure. The higher that part is, the fainter the mark. The colour's red
// gives the height at which the mark disappears, as a share of 2.5 metres.
void Shape() {
  float ground = GroundHeight(place.xz);
  tint.a *= 1. - smoothstep(0., 2.5 * tint.r, place.y - ground);
  place.y = ground + .014;
}
