/*
 * Moves particles in world space and turns them into one mesh of quads at each draw. `Play` resets
 * the clock, `OnUpdate` ages and removes particles before it emits new ones, and `Draw` only reads
 * them. When emission ends, particles in flight live out their time.
 */
#include "engine/draw/ParticleEmitter.h"

#include <random>

#include "engine/draw/SceneList.h"
#include "engine/scene/FieldList.h"

COMPONENT(ParticleEmitter)

namespace {

/// Doesn't use `Random`: that decides how a seeded game goes, and effects must not change it.
float Between(float low, float high) {
  static std::minstd_rand dice;
  return Lerp(low, high, std::generate_canonical<float, 24>(dice));
}

// Picking the height evenly, not the angle, spreads the directions evenly over the sphere. For 180
// degrees, y runs from -1 to 1.
Vec3 DirectionWithin(float degreesFromUp) {
  float y = Between(std::cos(glm::radians(degreesFromUp)), 1), turn = Between(0, glm::two_pi<float>());
  float level = std::sqrt(std::max(1 - y * y, 0.f));
  return {level * std::cos(turn), y, level * std::sin(turn)};
}

}  // namespace

void ParticleEmitter::Describe(Fields& f) {
  FIELDS(material, playOnEnable, delay, burst, every, rate, duration, volume, spread, lifetime, speed, gravity, drag);
  // Layouts call this field `sizes`, because `size` is already an attribute of every object's box.
  f("sizes", size), FIELD(stretch), FIELD(clearance), FIELD(color), FIELD(endColor);
}

void ParticleEmitter::OnEnable() {
  Drawable::OnEnable();
  particles_.clear();
  isEmitting_ = false;
  if (playOnEnable) Play();
}

// The clock starts below zero, so nothing is emitted until the delay has passed. Particles already
// in flight stay.
void ParticleEmitter::Play() {
  time_ = -delay;
  nextBurst_ = owed_ = 0;
  isEmitting_ = true;
}

void ParticleEmitter::OnUpdate() {
  for (Particle& particle : particles_) {
    // The exponential makes the slowing independent of the frame rate: two half steps slow a
    // particle as much as one whole step.
    particle.velocity *= std::exp(-drag * Time::delta);
    particle.velocity.y -= gravity * Time::delta;
    particle.position += particle.velocity * Time::delta;
    particle.age += Time::delta;
  }
  std::erase_if(particles_, [](const Particle& particle) { return particle.age >= particle.life; });

  if (!isEmitting_ || (time_ += Time::delta) < 0) return;
  if (time_ >= nextBurst_) {
    Emit(burst);
    // Counts from now, not from when the burst was due, so a long frame brings one burst, not
    // several.
    nextBurst_ = every > 0 ? time_ + every : std::numeric_limits<float>::infinity();
  }
  // Carries fractions over: at a rate of 30 and frames of 0.05 s, 1.5 are owed, so one comes now
  // and two in the next frame.
  for (owed_ += rate * Time::delta; owed_ >= 1; --owed_) Emit(1);
  if (duration > 0 && time_ >= duration) isEmitting_ = false;
}

// The origin is drawn once for each call, so a whole burst starts from one point.
void ParticleEmitter::Emit(int count) {
  Vec3 origin = object().ToWorld(volume * Vec3(Between(-1, 1), Between(-1, 1), Between(-1, 1)));
  Quat turn = object().rotation();
  for (int i = 0; i < count; ++i) {
    particles_.push_back(
        {origin, turn * DirectionWithin(spread) * Between(speed[0], speed[1]), 0, Between(lifetime[0], lifetime[1])});
  }
}

void ParticleEmitter::Draw(SceneList& list) {
  if (particles_.empty() || !material) return;
  if (!mesh_) mesh_ = MakePtr<Mesh>();
  mesh_->Clear();
  for (const Particle& particle : particles_) {
    float aged = InverseLerp(0, particle.life, particle.age), half = Lerp(size[0], size[1], aged) / 2;
    Vec3 at = particle.position, along = list.right * half, side = list.up * half;
    Vec2 streak = Vec2(glm::dot(particle.velocity, list.right), glm::dot(particle.velocity, list.up)) * stretch / 2.f;
    // With size 0.2, stretch 0.1 and 10 m/s across the view, the streak is 0.5 and `along` 0.6
    // long, so the quad measures 1.2 by 0.2 m. Without a streak it stays square.
    if (Vec2 way = Normalized(streak); way != Vec2(0)) {
      along = (list.right * way.x + list.up * way.y) * (half + Magnitude(streak));
      side = (list.up * way.x - list.right * way.y) * half;
    }
    if (clearance > 0) {
      float share = glm::smoothstep(clearance, 2 * clearance, Distance(at, list.eye));
      along *= share, side *= share;
    }
    Color shade = Lerp(color, endColor, aged);
    mesh_->AddQuad({at - along + side, at + along + side, at + along - side, at - along - side}, shade, shade);
  }
  mesh_->ClosePart();
  list.AddInWorld(*mesh_, *material);
}
