#pragma once

#include "engine/anim/AnimatorController.h"
#include "engine/anim/Playback.h"

/// Plays an `AnimatorController` for one animator. It holds the values of the controller's parameters, its behaviours,
/// and the states that are playing.
class StateMachine {
 public:
  StateMachine(Animator& animator, Ptr<const AnimatorController> controller);

  /// Advances the playing clips, and returns how far they make the model walk and turn (their root motion). `velocity`
  /// is how fast the model moves, along its own axes.
  RootStep Advance(float seconds, Vec3 velocity);
  // `ChangeState` and `NotifyFrame` return true if another state has begun.
  /// Takes at most one transition, and tells the behaviours what was entered and left.
  bool ChangeState();
  /// Calls `OnStateUpdate`, `OnStateMove` and `OnStateIK` for every playing state.
  bool NotifyFrame();
  void Play(int state);
  /// Shows the newest state at once, without blending it with those before it.
  void ForgetPast();
  /// Call this when another machine replaces this one: the behaviours get no more calls.
  void Retire() { retired_ = true; }

  void Override(std::string_view name, const MotionClip& clip);
  void ClearOverrides();
  const MotionClip* FindClip(std::string_view name) const;
  StateInfo InfoOf(const Playback& playback) const;
  float secondsToBlow() const;

  const Ptr<const AnimatorController> controller;
  /// The values of the controller's parameters.
  std::vector<float> values;
  std::vector<std::unique_ptr<StateBehaviour>> behaviours;
  /// Never empty; the last is the newest.
  std::vector<Playback> playing;
  Gaits gaits;

 private:
  using Node = AnimatorController::Node;
  using Transition = AnimatorController::Transition;
  using StateCall = void (StateBehaviour::*)(Animator&, const StateInfo&);
  using GroupCall = void (StateBehaviour::*)(Animator&, int);

  const Node& NodeAt(int index) const { return controller->nodes[index]; }
  const MotionClip& ClipAt(int index) const;
  void FetchClip(Playback& playback) const;
  bool Holds(const Transition& transition) const;
  const Transition* FindTransition() const;
  void UseTriggers(const Transition& transition);
  void Take(const Transition& transition);
  int EnterGroups(int target, size_t depth);
  void Begin(int state, float blend);
  void EnterNewest();
  void ExitCovered();
  void Exit(Playback& playback);
  bool PlayWhatWasAsked();
  void Notify(const Playback& playback, StateCall call);
  void Notify(int group, GroupCall call);
  template <class Call>
  void TellBehaviours(int node, Call call);

  Animator& animator_;
  std::map<int, MotionClip> overrides_;
  /// The state that a behaviour asked for while it was being notified.
  std::optional<int> askedFor_;
  bool notifying_ = false, retired_ = false;
  /// Where the newest clip was before this frame, in lengths of the clip.
  float lastTime_ = 0;
};
