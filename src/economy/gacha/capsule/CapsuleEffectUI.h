#pragma once

#include "economy/gacha/capsule/CapsuleManager.h"
#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class CapsuleScene;
class ClipPlayer;
class Label;
class Picture;
class Widget;

/// The machine, and each draw as the user sees it: a capsule rolls out and opens, and the next draw of the run follows.
class CapsuleEffectUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void SetScene(const Ref<CapsuleScene>& newScene) { scene = newScene; }
  /// The pile of balls shrinks with the stock.
  void SetRemainCapsule();
  /// The price of a draw stands on the machine.
  void SetCostCoin(int costCoin);
  void Play(const Capsule::CapsuleTriggerResult& prize);
  bool isWatched() const { return blockBg->activeSelf(); }
  /// Back to the machine as it stood before.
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
  /// By which a special prize shines.
  std::vector<Ref<Widget>> rays;
  Ref<CapsuleScene> scene;
  /// The machine turns once in each run.
  bool playedMachine = false;
};
