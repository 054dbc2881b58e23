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

/// Code that a controller attaches to a group of states. It is notified of every state and group inside, outer ones
/// first.
///
/// When state A gives way to B: A's groups are left, B's groups are entered (before they choose their state), B is
/// entered; A is left once B has blended in. Until then both get `OnStateUpdate`, `OnStateMove` and `OnStateIK` in each
/// frame.
class StateBehaviour {
 public:
  using Settings = std::map<std::string, float>;

  virtual ~StateBehaviour() = default;
  /// The values that the controller gives this behaviour.
  virtual void Configure(const Settings&) {}

  virtual void OnStateEnter(Animator&, const StateInfo&) {}
  virtual void OnStateUpdate(Animator&, const StateInfo&) {}
  virtual void OnStateExit(Animator&, const StateInfo&) {}
  /// Called once a frame to apply the root motion, which is the way that the clip walks: by itself it does not move the
  /// object.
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
