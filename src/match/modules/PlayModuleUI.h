#pragma once

#include "match/modules/Module.h"
#include "match/presentation/hosts/GamePlaySceneUI.h"

namespace Match {

/// The screens of a play module (see `Module`). This opens them and passes the match's states on to them; each screen
/// decides in which states it is shown.
class PlayModuleUI : public ModuleUI {
 public:
  PlayModuleUI(GamePlaySceneUI& sceneUI, PlayModuleType type) : sceneUI(sceneUI), type(type) {}

  PlayModuleType GetModuleType() const override { return type; }
  void Initialize() override;
  void Destroy() override;
  void OnEnter(StateType state) override { sceneUI->OnEnter(state); }
  void OnUpdate(StateType state) override { sceneUI->OnUpdate(state); }
  void OnExit(StateType state) override;
  void OnModuleChanged(PlayModuleType) override {}

 protected:
  Ref<GamePlaySceneUI> sceneUI;

 private:
  PlayModuleType type;
};

}  // namespace Match
