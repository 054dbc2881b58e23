#pragma once

class Motion;
class Object;
class StateMachine;
struct Playback;
struct Skeleton;

/// Puts the bones of one model where its clips want them.
class Rig {
 public:
  /// Places the pelvis and returns it; null when there is no motion or no bone to move.
  Object* PlacePelvis(Object& model, const StateMachine& machine);
  /// Turns all the bones below the pelvis.
  void TurnBones(const StateMachine& machine);
  /// Turns a bone from where the clips left it towards a direction of the world.
  void Aim(std::string_view bone, Vec3 direction, float weight);
  /// Mixes the pose that another motion has at `moment` into the upper body, which is found by the name of its `head`
  /// bone.
  void Gesture(const Motion& motion, float moment, bool mirrored, std::string_view head, float weight);

  Ref<Object> pelvis() const;

  /// How many degrees the body is turned away from where the model's object faces, because it follows a sudden turn of
  /// the object with a short delay.
  float twist = 0;

 private:
  template <class Value, class Sample>
  std::optional<Value> Blend(const StateMachine& machine, Sample sample) const;
  Object* Find(std::string_view bone) const;

  const Skeleton* skeleton_ = nullptr;
  std::vector<Ref<Object>> bones_;
};
