#pragma once

#include "engine/anim/NameHash.h"

class Animator;

/// A state as it is playing.
struct StateInfo {
  int fullPathHash = 0;
  /// How many times the clip has played: 0.5 is half way.
  float normalizedTime = 0;
  /// The length of the clip that plays, overrides included, at normal speed.
  float length = 0;
};

/// Code that an animation controller attaches to a group of states. It is notified of every state and group inside; the
/// behaviours of an outer group are called before those of an inner one.
///
/// When state B follows state A, the groups that only A is in are left first. Then the groups that only B is in are
/// entered, and then B itself. A is left last, once B has blended in; until then both get `OnStateUpdate`,
/// `OnStateMove` and `OnStateIK` in each frame. A group is entered before it chooses the state with which it begins.
class StateBehaviour {
 public:
  using Settings = std::map<std::string, float>;

  virtual ~StateBehaviour() = default;
  /// The values that the controller gives this behaviour.
  virtual void Configure(const Settings&) {}

  virtual void OnStateEnter(Animator&, const StateInfo&) {}
  virtual void OnStateUpdate(Animator&, const StateInfo&) {}
  virtual void OnStateExit(Animator&, const StateInfo&) {}
  /// Called once a frame, so that the behaviour can move the object as far as the clip has walked (its root motion).
  /// Without that the object stays where it is.
  virtual void OnStateMove(Animator&, const StateInfo&) {}
  virtual void OnStateIK(Animator&, const StateInfo&) {}
  virtual void OnStateMachineEnter(Animator&, int /*groupHash*/) {}
  virtual void OnStateMachineExit(Animator&, int /*groupHash*/) {}
};

/// Makes a behaviour's class known to controllers. Written with the macro below.
struct BehaviourRegistration {
  using Maker = std::unique_ptr<StateBehaviour> (*)();

  BehaviourRegistration(const char* name, Maker maker) : name(name), maker(maker), next(std::exchange(first, this)) {}

  const char* name;
  Maker maker;
  const BehaviourRegistration* next;
  static inline const BehaviourRegistration* first = nullptr;
};

#define STATE_BEHAVIOUR(Type)                            \
  static const BehaviourRegistration registration##Type( \
      #Type, []() -> std::unique_ptr<StateBehaviour> { return std::make_unique<Type>(); });
