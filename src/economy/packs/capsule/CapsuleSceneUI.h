#pragma once

#include "ui/screens/UIBase.h"

class CapsuleEffectUI;
class CapsuleListUI;
class CapsuleRankingUI;
class CapsuleScene;
class TriggerBtnUI;
namespace Unit {
class SceneUnitUI;
}

/// The screen of the capsule machine, with its prizes, its winners and the buttons to draw one capsule or ten.
class CapsuleSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void SetScene(const Ref<CapsuleScene>& newScene);
  /// Redraws everything: when the server has sent the machine's state, and after the user's draws.
  void Apply();
  /// Updates the number of capsules and the prices, because other users empty the machine, too.
  void Refresh();
  /// The bars and the winners are hidden during a draw.
  static void ShowBars(bool isShown);
  void ShowSurroundings(bool isShown);

  void OnClickOnce();
  void OnClickTenth();

  const Ref<CapsuleEffectUI>& effect() const { return capsuleEff; }

 private:
  void SetCostMoney();

  Ref<Unit::SceneUnitUI> uiSceneUnit;
  Ref<CapsuleListUI> capsuleListUI;
  Ref<CapsuleEffectUI> capsuleEff;
  Ref<CapsuleRankingUI> capsuleRankingUI;
  Ref<TriggerBtnUI> triggerBtnOnce, triggerBtnTenth;
  Ref<CapsuleScene> scene;
};
