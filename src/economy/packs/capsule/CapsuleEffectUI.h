#pragma once

#include "economy/packs/capsule/CapsuleManager.h"
#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class CapsuleScene;
class ClipPlayer;
class Label;
class Picture;
class Widget;

/// The capsule machine with its animation: a capsule rolls out and opens. If the user draws ten in a run, the next one
/// follows.
class CapsuleEffectUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void SetScene(const Ref<CapsuleScene>& newScene) { scene = newScene; }
  /// Makes the pile of capsules smaller as the machine gets emptier.
  void SetRemainCapsule();
  /// Shows on the machine how many coins one capsule costs.
  void SetCostCoin(int costCoin);
  void Play(const Capsule::CapsuleTriggerResult& prize);
  bool isWatched() const { return blockBg->activeSelf(); }
  /// Brings back the machine as it looked before the run.
  void EndRun();

  void OnOpened();
  void OnDrawStop();
  void OnTouchScreen() { EndRun(); }
  void OnClickSkipBtn();

 private:
  Routine Draw(Capsule::CapsuleTriggerResult prize);
  void SetResult(const Capsule::CapsuleTriggerResult& prize);
  void RefreshDrawStop();
  void SetTouchScreen(bool isActive);

  Ref<ClipPlayer> effMachine, effResult;
  Ref<Object> ball_Large, ball_Medium, ball_Small, eff_Idle_Light, blockBg, touchScreen, button_DrawStop, button_Skip,
      criticalEff, startCritical;
  Ref<Picture> ballTexture, itemTexture;
  Ref<Label> label_Coin, itemName, label_DrawStop;
  Ref<Object> sprite_Skip;
  /// The lights behind a prize; special prizes have colours of their own.
  std::vector<Ref<Widget>> rays;
  Ref<CapsuleScene> scene;
  /// True once the machine has turned, which it does once in each run.
  bool playedMachine = false;
};
