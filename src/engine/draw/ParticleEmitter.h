#pragma once

#include "engine/draw/Drawable.h"
#include "engine/draw/Material.h"
#include "engine/draw/Mesh.h"

/// Throws small pictures that face the camera: dust, sparks, fireworks. It starts over whenever it is shown.
class ParticleEmitter : public Drawable {
 public:
  void Describe(Fields& f) override;
  void Draw(SceneList& list) override;

  void Play();
  int particleCount() const { return Count(particles_); }

  Ptr<Material> material;
  bool playOnEnable = true;
  float delay = 0;
  /// How many particles come at once, and how many seconds later the next ones follow; 0 for never.
  int burst = 0;
  float every = 0;
  /// How many more come in a second, besides the bursts.
  float rate = 0;
  /// It stops after this many seconds, unless that is 0.
  float duration = 0;
  /// Half the sides of the box in which each burst, and each single particle, begins.
  Vec3 volume{0};
  /// Degrees from the object's y axis within which they fly; 180 is all round.
  float spread = 180;
  // The least and the greatest lifetime, in seconds, and speed, in metres a second.
  Vec2 lifetime{1}, speed{0};
  float gravity = 0, drag = 0;
  /// In metres, at birth and at death.
  Vec2 size{1};
  /// Draws each particle as a streak, as long as its path over this many seconds.
  float stretch = 0;
  /// In metres. A particle that is nearer to the camera than this is not drawn. Up to twice this distance, particles
  /// are drawn smaller.
  float clearance = 0;
  Color color, endColor = Color::White().WithAlpha(0);

 protected:
  void OnEnable() override;
  void OnUpdate() override;

 private:
  struct Particle {
    Vec3 position, velocity;
    float age, life;
  };

  void Emit(int count);

  std::vector<Particle> particles_;
  Ptr<Mesh> mesh_;
  float time_ = 0, nextBurst_ = 0, owed_ = 0;
  bool isEmitting_ = false;
};
