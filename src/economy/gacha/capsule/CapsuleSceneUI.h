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

/// The machine between its prizes and its winners, and the buttons that draw.
class CapsuleSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void SetScene(const Ref<CapsuleScene>& newScene);
  /// After an answer or a run.
  void Apply();
  /// Others have drawn.
  void Refresh();
  /// During a draw the bars and the winners make room.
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
