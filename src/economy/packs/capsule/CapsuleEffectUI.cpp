/*
 * Plays the draws of a run. Play starts the routine "Draw", which shows the prize with or without
 * animation and then asks the scene for the next draw. When there is none, the prize stays until a
 * tap on the touch layer, and EndRun puts the machine back to rest. Whether `blockBg` is active
 * doubles as the answer to `isWatched`.
 */
#include "economy/packs/capsule/CapsuleEffectUI.h"

#include "app/assets/AssetLoader.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/utility/ItemUtility.h"
#include "economy/packs/capsule/CapsuleLook.h"
#include "economy/packs/capsule/CapsuleScene.h"
#include "economy/packs/capsule/CapsuleSceneUI.h"
#include "economy/packs/capsule/CapsuleTables.h"
#include "engine/draw/Texture.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "ui/screens/UIUtil.h"

COMPONENT(CapsuleEffectUI)

using namespace Capsule;

void CapsuleEffectUI::Describe(Fields& f) {
  FIELDS(effMachine, effResult, ball_Large, ball_Medium, ball_Small, eff_Idle_Light, blockBg, touchScreen,
         button_DrawStop, button_Skip, criticalEff, startCritical, ballTexture, itemTexture, label_Coin, itemName,
         label_DrawStop, sprite_Skip, rays);
  METHOD(OnOpened);
  METHOD(OnDrawStop);
  METHOD(OnTouchScreen);
  METHOD(OnClickSkipBtn);
}

// EndRun calls this too, to hide what a draw has brought up.
void CapsuleEffectUI::Init() {
  UIUtil::SetActive(sprite_Skip, CapsuleManager::Inst().capsuleSkip);
  UIUtil::SetActive(startCritical, false);
  UIUtil::SetActive(effResult, false);
  UIUtil::SetActive(blockBg, false);
  UIUtil::SetActive(button_DrawStop, false);
  SetTouchScreen(false);
}

void CapsuleEffectUI::SetRemainCapsule() {
  constexpr float kLarge = 0.6f, kMedium = 0.2f;
  const CapsuleManager& machine = CapsuleManager::Inst();
  // The casts keep the fraction, and the lower bound of 1 avoids a division by zero while the
  // total is still 0. With 200 in total, 130 left give 0.65 and the large pile, 30 give 0.15 and
  // the small one, and 0 shows none.
  float left = float(machine.remainTotalQts()) / float(std::max(1, machine.totalQts));
  UIUtil::SetActive(ball_Large, left >= kLarge);
  UIUtil::SetActive(ball_Medium, left >= kMedium && left < kLarge);
  UIUtil::SetActive(ball_Small, left > 0 && left < kMedium);
}

void CapsuleEffectUI::SetCostCoin(int costCoin) { UIUtil::SetLabel(label_Coin, std::to_string(costCoin)); }

void CapsuleEffectUI::Play(const CapsuleTriggerResult& prize) {
  scene->sceneUI->ShowSurroundings(false);
  RefreshDrawStop();
  // EndRun stops the routine by this name.
  Start(Draw(prize), "Draw");
}

// Takes its own copy of the prize, since the routine goes on for many frames after Play has
// returned.
Routine CapsuleEffectUI::Draw(CapsuleTriggerResult prize) {
  constexpr float kSkipped = 0.5f;
  UIUtil::SetActive(blockBg, true);
  UIUtil::SetActive(eff_Idle_Light, false);
  if (CapsuleManager::Inst().capsuleSkip) {
    SetResult(prize);
    effResult->JumpToEnd();
    // Called by hand here, so that the opening is heard even though the clip jumps to its end.
    OnOpened();
    // Leaves the prize in view for a moment before the next draw of the run replaces it.
    co_await RealSeconds{kSkipped};
  } else {
    // Tests and sets the flag in one step: the first animated draw turns the machine, and later
    // ones in the run go straight to the capsule.
    if (!std::exchange(playedMachine, true)) {
      AppSound::PlayUISound(UIEffectSound::Capsule_Play);
      UIUtil::SetActive(startCritical, IsSpecial(prize.type));
      effMachine->Play();
      while (effMachine->IsPlaying()) co_await NextFrame{};
      UIUtil::SetActive(startCritical, false);
    }
    // Comes before the clip starts, so that the capsule doesn't open on the previous prize.
    SetResult(prize);
    effResult->Play();
    AppSound::PlayUISound(UIEffectSound::Capsule_Result01);
    while (effResult->IsPlaying()) co_await NextFrame{};
  }
  // With no further draw, the prize is left on screen and the touch layer waits for the user.
  // Otherwise it is hidden to make room for the next.
  if (!scene->DrawNext()) co_return SetTouchScreen(true);
  UIUtil::SetActive(effResult, false);
}

void CapsuleEffectUI::SetResult(const CapsuleTriggerResult& prize) {
  // An unknown type leaves the ball's picture as it was.
  if (const CapsuleInfo* info = CapsuleInfoTBL::Find(prize.type))
    UIUtil::SetTexture(ballTexture, AssetLoader::LoadAsset<Texture>("Texture/Capsule", info->name));
  UIUtil::SetTexture(itemTexture, Manage::Utility::GetItemIcon(prize.itemUID));
  UIUtil::SetLabel(itemName, PrizeName(prize.itemUID, prize.itemQt));
  UIUtil::SetActive(criticalEff, IsSpecial(prize.type));
  // A look has three colours, so `rays` should hold no more than three lights. A type that isn't
  // special gets the colours of the last special one.
  for (int i = 0; i < Count(rays); ++i) UIUtil::SetColor(rays[i], At(LookOf(prize.type).rays, i));
  UIUtil::SetActive(effResult, true);
}

void CapsuleEffectUI::RefreshDrawStop() {
  constexpr StringId kStopAt{936258};
  UIUtil::SetActive(button_DrawStop, scene->triggerCount > 0);
  // If a run has ten draws and `triggerCount` is 7, the label says 3.
  UIUtil::SetLabel(label_DrawStop, Manage::Utility::GetStringFormat(kStopAt, CapsuleScene::kRun - scene->triggerCount));
}

void CapsuleEffectUI::SetTouchScreen(bool isActive) {
  UIUtil::SetActive(touchScreen, isActive);
  UIUtil::SetActive(button_Skip, isActive);
  // Only hides the button; showing it is left to RefreshDrawStop.
  if (isActive) UIUtil::SetActive(button_DrawStop, false);
}

void CapsuleEffectUI::EndRun() {
  // Comes first, because a routine still under way could bring the prize back after Init has
  // hidden it.
  Stop("Draw");
  playedMachine = false;
  Init();
  UIUtil::SetActive(eff_Idle_Light, true);
  scene->sceneUI->Apply();
  scene->sceneUI->ShowSurroundings(true);
}

void CapsuleEffectUI::OnOpened() { AppSound::PlayUISound(UIEffectSound::Capsule_Result02); }

void CapsuleEffectUI::OnDrawStop() {
  // The routine "Draw" isn't stopped here, so the capsule now on screen still opens.
  scene->StopRun();
  UIUtil::SetActive(button_DrawStop, false);
}

void CapsuleEffectUI::OnClickSkipBtn() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  CapsuleManager& machine = CapsuleManager::Inst();
  // Draw reads this setting once, at its start, so a change counts from the next draw.
  machine.SetCapsuleSkip(!machine.capsuleSkip);
  UIUtil::SetActive(sprite_Skip, machine.capsuleSkip);
}
