#pragma once

#include "match/modules/Module.h"

namespace Match {

/// Holds the current play module and changes it, at once or when the turn ends.
class GameModule {
 public:
  /// Empty for a type that has no module.
  static Ptr<Module> Create(PlayModuleType type);

  void SetNextModule(PlayModuleType type) { nextModuleType = type; }
  void Change(PlayModuleType type, bool force);
  /// Carries out the change that was asked for.
  void OnChange();

  void Enter(StateType state);
  void Update(StateType state);
  void Exit(StateType state);

  Ptr<Module> curModule;
  PlayModuleType nextModuleType = PlayModuleType::Single;
  /// The halves that the user had agreed to play before he asked for the change; they hold again if it is called off.
  struct Agreed {
    PlayPart playStyle;
    int passInning;
  };
  std::optional<Agreed> agreed;
};

/// Holds the screens of the current play module.
class GameModuleUI {
 public:
  Ptr<ModuleUI> Create(PlayModuleType type) const { return onGetModuleUI ? onGetModuleUI(type) : nullptr; }
  /// True when new screens took over. Without `force` screens that are there stay.
  void Change(PlayModuleType type, bool force);

  void Enter(StateType state);
  void Update(StateType state);
  void Exit(StateType state);

  /// Without it a match runs without screens.
  std::function<Ptr<ModuleUI>(PlayModuleType)> onGetModuleUI;
  Ptr<ModuleUI> curModuleUI;
};

}  // namespace Match
