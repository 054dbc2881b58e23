#pragma once

#include "engine/base/Callback.h"
#include "engine/scene/Routine.h"

class Component;
class Fields;
class Object;

/// How to make one more component of a class.
using ComponentMaker = Component* (*)();

template <class T>
Component* MakeComponent() {
  return new T;
}

/// One behaviour of an object. The object owns it.
class Component : public Tracked {
 public:
  Component() = default;
  Component(const Component&) = delete;
  Component& operator=(const Component&) = delete;

  Object& object() const { return *object_; }
  ComponentMaker maker() const { return maker_; }
  bool enabled() const { return enabled_; }
  void SetEnabled(bool value);
  /// True if this component is enabled, and its object and all above that are active.
  bool isActiveAndEnabled() const { return running_; }

  /// Lists the fields that a layout can set and that a copy takes over, and the methods that a layout can call.
  virtual void Describe(Fields&) {}
  /// Adds the components that an element of this class brings along in a layout.
  virtual void AddCompanions() {}

  /// Runs the routine up to its first wait. It ends when the object is hidden; on a hidden object it never starts.
  void Start(Routine routine, std::string_view name = {});
  void Stop(std::string_view name);
  void StopAllRoutines();
  bool IsRunning(std::string_view name) const;

  /// Runs `call` after `seconds` of game time, even if the object is hidden.
  void Invoke(std::string_view name, float seconds, Callback<> call);
  void CancelInvoke(std::string_view name);
  void CancelAllInvokes();
  bool IsInvoking(std::string_view name) const;

 protected:
  virtual void OnCreate() {}
  virtual void OnEnable() {}
  virtual void OnStart() {}
  virtual void OnDisable() {}
  virtual void OnDestroy() {}

  // Each of these is called in one phase of a frame. The versions here only tell the world to stop calling them,
  // because the class has nothing to do in that phase. So an override must not call the version here.
  virtual void OnFixedStep() { Skip(Phase::FixedStep); }
  /// Called at the rate of the fixed step, but in real time: it goes on while the game is paused.
  virtual void OnRealTimeStep() { Skip(Phase::RealTimeStep); }
  virtual void OnUpdate() { Skip(Phase::Update); }
  /// The phase in which tweens and clips move.
  virtual void OnAnimate() { Skip(Phase::Animate); }
  /// The phase in which animators move, after tweens and clips.
  virtual void OnMotion() { Skip(Phase::Motion); }
  virtual void OnLateUpdate() { Skip(Phase::LateUpdate); }

  virtual void OnApplicationPause(bool /*paused*/) {}
  virtual void OnApplicationFocus(bool /*focused*/) {}
  virtual void OnApplicationQuit() {}

 private:
  friend class Object;
  friend class World;
  friend void Destroy(const Ref<Component>&);
  enum class Phase { FixedStep, RealTimeStep, Update, Animate, Motion, LateUpdate };

  void Skip(Phase phase) { skippedPhases_ |= 1 << static_cast<int>(phase); }
  void Create();
  /// Calls `OnEnable` or `OnDisable` if the component has just begun or ceased to be active.
  void FollowFlags();
  void Finish();

  Object* object_ = nullptr;
  ComponentMaker maker_ = nullptr;
  bool enabled_ = true, created_ = false, running_ = false, started_ = false, finishing_ = false;
  bool listed_ = false, hasRoutines_ = false;
  uint8_t skippedPhases_ = 0;
};

/// The component is dead at once; its memory goes at the end of the frame.
void Destroy(const Ref<Component>& component);
