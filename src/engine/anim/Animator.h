#pragma once

#include "engine/anim/StateBehaviour.h"
#include "engine/scene/Object.h"

class Rig;
class StateMachine;
class AnimatorController;
class Motion;
struct MotionClip;
enum class ParameterKind : int;

/// Moves the bones below its object, in game time. Its controller says which states there are, such as standing or
/// swinging a bat, which clip each of them plays, and when one gives way to another. While hidden, the animator keeps
/// its state.
///
/// The game may turn the object at once; the body follows within a moment.
///
/// A behaviour is code that the controller attaches to its states, and that is notified when they begin and end. While
/// it is notified, it may change any animator. A `Play` on its own animator takes effect once all behaviours have been
/// notified.
class Animator : public Component, private Poser {
 public:
  Animator();
  ~Animator() override;

  Ptr<const AnimatorController> controller() const;
  /// Starts afresh, even with the same controller: first state, cleared parameters, new behaviours, no overrides.
  void SetController(const Ptr<const AnimatorController>& controller);
  /// The behaviours live until the next `SetController`.
  template <class T>
  std::vector<T*> GetBehaviours() const {
    std::vector<T*> all;
    for (const auto& behaviour : behaviours()) {
      if (auto* found = dynamic_cast<T*>(behaviour.get())) all.push_back(found);
    }
    return all;
  }

  /// Plays `clip` wherever the controller plays the clip of that name.
  void OverrideClip(std::string_view name, const MotionClip& clip);
  void ClearOverrides();
  /// The clip's length in seconds, overrides included; -1 when the controller has no such clip.
  float ClipLength(std::string_view name) const;

  // A parameter that the controller lacks, or has of another kind, is not written and reads as 0.
  int GetInteger(std::string_view name) const;
  float GetFloat(std::string_view name) const;
  bool GetBool(std::string_view name) const;
  void SetInteger(std::string_view name, int value);
  void SetFloat(std::string_view name, float value);
  void SetBool(std::string_view name, bool value);
  /// The trigger stays set until a transition uses it.
  void SetTrigger(std::string_view name);
  void ResetTrigger(std::string_view name);

  /// Leaves the playing states at once and enters this one in the next step. Behaviours get no `OnStateMachineExit` or
  /// `OnStateMachineEnter` for that.
  void Play(std::string_view path);
  /// Call this when the camera cuts to another view. The figure then shows its new state at once, without a blend from
  /// what it did before.
  void ForgetPast();
  /// Holds the pose until the next `Play`.
  void Stop() { stopped_ = true; }
  /// The newest state: during a blend, the one that is being changed to.
  StateInfo state() const;
  std::string_view statePath() const;
  /// Seconds until the newest state's blow, such as the bat meeting the ball; infinite if none is ahead.
  float secondsToBlow() const;
  /// True while the figure plays no clip of its own: the game moves it, and its legs walk or run to suit its speed.
  bool isOnGaits() const;
  /// True while a loop plays: the figure waits or walks, and is not in the middle of an action.
  bool isAtEase() const;
  /// How far the body still has to turn after the game has turned its object at once.
  Quat twist() const;

  /// Where the object would be if it had walked and turned with the clip in this frame (its root motion). The animator
  /// itself does not move it.
  Vec3 rootPosition() const { return rootPosition_; }
  Quat rootRotation() const { return rootRotation_; }
  bool hasRootMotion() const { return hasRootMotion_; }
  /// Call this after moving the object by `way`, to leave the body where it was.
  void LeaveBody(Vec3 way);
  /// Call this after moving the object to the place of its pelvis, to leave the body where it was.
  void CenterPelvis();
  /// Turns the head towards a point of the world, for as long as this is called in every frame.
  void LookAt(Vec3 point, float weight);
  /// Plays a motion once with the arms, back and head, over whatever the states do; their behaviours aren't notified.
  void Gesture(const Ptr<const Motion>& motion, bool mirrored);

 protected:
  void OnMotion() override;
  void OnDestroy() override;

 private:
  std::span<const std::unique_ptr<StateBehaviour>> behaviours() const;
  float Read(std::string_view name, ParameterKind kind) const;
  void Write(std::string_view name, ParameterKind kind, float value);
  Vec3 MeasureVelocity();
  void SmoothTurn();
  void FollowGaze();
  void ShowGesture();
  void ShowClips();
  void Pose() override;

  std::shared_ptr<StateMachine> machine_;
  std::unique_ptr<Rig> rig_;
  bool stopped_ = false, hasRootMotion_ = false;
  Vec3 rootPosition_{0};
  Quat rootRotation_ = kNoRotation;
  // The values of the last frame.
  Vec3 lastPosition_{0}, velocity_{0};
  Quat lastRotation_ = kNoRotation, lastHips_ = kNoRotation;
  bool wasPlaced_ = true;
  Vec3 lookPoint_{0}, gaze_{0};
  float wantedLookWeight_ = 0, lookWeight_ = 0;
  Ptr<const Motion> gesture_;
  bool isGestureMirrored_ = false;
  /// In seconds.
  float gestureAge_ = 0;
};
