/*
 * Mixes the clips that a `StateMachine` is playing into one pose and writes it to the bones of the
 * model. `PlacePelvis` comes first, since it picks the skeleton and looks up the bones that the
 * other methods use. `TurnBones` then overwrites the rotations of the clips' bones, so `Gesture`
 * and `Aim`, which start from the present pose, must follow it in each frame.
 */
#include "engine/anim/Rig.h"

#include "engine/anim/StateMachine.h"
#include "engine/scene/Object.h"

namespace {

// In degrees from where the bone's parent faces.
constexpr float kWidestAim = 75;

const Skeleton* SkeletonOf(const MotionClip& clip, const Gaits& gaits) {
  if (clip.isGait) return gaits.skeleton();
  return clip.motion ? clip.motion->skeleton : nullptr;
}

// Needs a clip with bones. `Blend` sees to that by passing on only clips that have the rig's
// current skeleton.
Vec3 PelvisOf(const Playback& playback, const Gaits& gaits) {
  const MotionClip& clip = playback.clip;
  return clip.isGait ? gaits.Pelvis() : clip.motion->PelvisAt(playback.moment(), clip.mirrored);
}

Quat RotationOf(const Playback& playback, const Gaits& gaits, int bone) {
  const MotionClip& clip = playback.clip;
  return clip.isGait ? gaits.Rotation(bone) : clip.motion->RotationAt(playback.moment(), bone, clip.mirrored);
}

template <class Value>
Value Turned(float degrees, Value value) {
  return degrees == 0 ? value : AngleAxis(degrees, kAxisUp) * value;
}

}  // namespace

Ref<Object> Rig::pelvis() const { return bones_.empty() ? nullptr : bones_.front(); }

// Goes from the oldest clip to the newest, each covering the mix so far by its weight. The first
// that fits counts in full: weights 1, 0.5 and 0.25 give shares of 0.375, 0.375 and 0.25. Empty if
// no clip fits.
template <class Value, class Sample>
std::optional<Value> Rig::Blend(const StateMachine& machine, Sample sample) const {
  std::optional<Value> blend;
  for (const Playback& playback : machine.playing) {
    if (SkeletonOf(playback.clip, machine.gaits) != skeleton_) continue;
    blend = blend ? Lerp(*blend, sample(playback), playback.weight()) : sample(playback);
  }
  return blend;
}

Object* Rig::PlacePelvis(Object& model, const StateMachine& machine) {
  const Skeleton* newest = SkeletonOf(machine.playing.back().clip, machine.gaits);
  // A newest clip without bones leaves the skeleton as it is, so that older clips can still show.
  if (newest && std::exchange(skeleton_, newest) != newest) {
    bones_.clear();
    // Each name gets an entry, whatever the search finds, so that indices here match those of the
    // skeleton.
    for (const std::string& name : skeleton_->names) bones_.push_back(model.Find(name));
  }
  Object* pelvis = bones_.empty() ? nullptr : bones_.front().get();
  if (!pelvis) return nullptr;
  auto place = Blend<Vec3>(machine, [&](const Playback& playback) {
    return playback.place + Turned(playback.facing, PelvisOf(playback, machine.gaits));
  });
  if (!place) return nullptr;
  pelvis->localPosition = *place;
  // This mix can't be empty, because the same clips have just given a place. The twist turns the
  // body about the pelvis without moving it.
  pelvis->localRotation = Turned(twist, *Blend<Quat>(machine, [&](const Playback& playback) {
                                   return Turned(playback.facing, RotationOf(playback, machine.gaits, 0));
                                 }));
  return pelvis;
}

void Rig::TurnBones(const StateMachine& machine) {
  for (int bone = 1; bone < Count(bones_); ++bone) {
    auto turn =
        Blend<Quat>(machine, [&](const Playback& playback) { return RotationOf(playback, machine.gaits, bone); });
    if (Object* object = turn ? bones_[bone].get() : nullptr) object->localRotation = *turn;
  }
}

Object* Rig::Find(std::string_view name) const {
  auto* found = FindIf(bones_, [&](const Ref<Object>& bone) { return bone && bone->name == name; });
  return found ? found->get() : nullptr;
}

void Rig::Gesture(const Motion& motion, float moment, bool mirrored, std::string_view head, float weight) {
  if (motion.skeleton != skeleton_) return;
  // Climbs to the bone directly below the pelvis; null for the pelvis itself. Bones that share
  // this ancestor with the head form the upper body, so legs on another branch keep their pose.
  auto limbOf = [&](const Object* bone) {
    while (bone && bone->parent() != bones_.front().get()) bone = bone->parent().get();
    return bone;
  };
  const Object* back = limbOf(Find(head));
  for (int bone = 1; back && bone < Count(bones_); ++bone) {
    Object* object = bones_[bone].get();
    if (!object || limbOf(object) != back) continue;
    object->localRotation = Lerp(object->localRotation, motion.RotationAt(moment, bone, mirrored), weight);
  }
}

void Rig::Aim(std::string_view name, Vec3 direction, float weight) {
  Object* found = Find(name);
  if (!found) return;
  Object& bone = *found;
  Vec3 ahead = bone.parent()->forward();
  float angle = Angle(ahead, direction);
  // For a direction 155 degrees away, the bone heads for 75 degrees on that side, with half the
  // weight.
  Vec3 reachable = AngleAxis(std::min(angle, kWidestAim), glm::cross(ahead, direction)) * ahead;
  // A point straight behind the figure can be reached by turning to either side. The turn fades out there, or it would
  // flip from one side to the other.
  bone.SetRotation(Lerp(bone.rotation(), LookRotation(reachable), weight * InverseLerp(180, 130, angle)));
}
