#pragma once

#include "economy/items/roulette/RouletteManager.h"
#include "ui/screens/UIBase.h"

class RouletteGambleUI;
class RouletteSelectUI;

namespace Unit {
class SceneUnitUI;
}

/// Shows the choice between the two wheels, or one of them.
class RouletteSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

  /// Shows the wheels as the server has described them.
  void Apply();
  /// Spins the wheel, so that it stops at that slot.
  void OnRecvRoulettePlay(int slotIndex);
  void OnRecvRouletteBreak();
  bool isPlaying() const;

  /// `NONE` while the user chooses.
  Roulette::eType openWheel = Roulette::eType::NONE;

 private:
  void ActiveSelectUI();
  void ActiveGambleUI(Roulette::eType type);

  Ref<Unit::SceneUnitUI> uiSceneUnit;
  Ref<RouletteSelectUI> uiSelect;
  Ref<RouletteGambleUI> uiGamble;
};
