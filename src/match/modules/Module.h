#pragma once

#include "league/MatchTypes.h"

namespace Match {

/// A play module. It plays a match in one way, such as by hand, watched or reported in text: it does the work of each
/// state when the state begins, in every fixed step, and when it ends.
class Module {
 public:
  virtual ~Module() = default;

  virtual void Initialize() {}
  virtual void Destroy() {}
  virtual PlayModuleType GetModuleType() const { return PlayModuleType::Max; }
  virtual float CalcTimeScale(StateType) const { return 1; }
  virtual void OnEnter(StateType) {}
  virtual void OnUpdate(StateType) {}
  virtual void OnExit(StateType) {}
};

/// The screens of a play module. Unlike the module, they are updated in every frame.
class ModuleUI {
 public:
  virtual ~ModuleUI() = default;

  virtual PlayModuleType GetModuleType() const = 0;
  virtual void Initialize() = 0;
  virtual void Destroy() = 0;
  virtual void OnEnter(StateType state) = 0;
  virtual void OnUpdate(StateType state) = 0;
  virtual void OnExit(StateType state) = 0;
  virtual void OnModuleChanged(PlayModuleType module) = 0;
};

}  // namespace Match
