#include "economy/packs/capsule/CapsuleSceneUI.h"

#include "app/sound/AppSound.h"
#include "economy/packs/capsule/CapsuleEffectUI.h"
#include "economy/packs/capsule/CapsuleListUI.h"
#include "economy/packs/capsule/CapsuleManager.h"
#include "economy/packs/capsule/CapsuleRankingUI.h"
#include "economy/packs/capsule/CapsuleScene.h"
#include "economy/packs/capsule/CapsuleTables.h"
#include "economy/shop/tiles/TriggerBtnUI.h"
#include "engine/scene/FieldList.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/SceneUnitUI.h"

TEMPLATE("Capsule/CapsuleSceneUI", CapsuleSceneUI)

void CapsuleSceneUI::Describe(Fields& f) {
  FIELDS(uiSceneUnit, capsuleListUI, capsuleEff, capsuleRankingUI, triggerBtnOnce, triggerBtnTenth);
  METHOD(OnClickOnce);
  METHOD(OnClickTenth);
}

void CapsuleSceneUI::Init() {
  uiSceneUnit->Apply();
  capsuleEff->Init();
  capsuleRankingUI->Init();
}

void CapsuleSceneUI::SetScene(const Ref<CapsuleScene>& newScene) {
  scene = newScene;
  capsuleEff->SetScene(scene);
}

void CapsuleSceneUI::Apply() {
  capsuleRankingUI->Apply();
  Refresh();
}

void CapsuleSceneUI::Refresh() {
  capsuleListUI->Apply();
  SetCostMoney();
  capsuleEff->SetRemainCapsule();
}

void CapsuleSceneUI::SetCostMoney() {
  constexpr StringId kDrawOnce{936139}, kDrawTen{936140};
  int cost = Capsule::CapsuleManager::Inst().CostCoin(), usual = CapsuleDefineTBL::costCoin();
  triggerBtnOnce->Apply(TriggerBtnUI::MoneyType::Coin, kDrawOnce, cost, usual);
  triggerBtnTenth->Apply(TriggerBtnUI::MoneyType::Coin, kDrawTen, CapsuleScene::kRun * cost,
                         CapsuleScene::kRun * usual);
  capsuleEff->SetCostCoin(cost);
}

void CapsuleSceneUI::ShowBars(bool isShown) {
  constexpr StringId kCapsules{936203};
  MainTopUI::Active(isShown, {}, kCapsules);
  isShown ? MainBottomUI::Active() : MainBottomUI::InActive();
}

void CapsuleSceneUI::ShowSurroundings(bool isShown) {
  ShowBars(isShown);
  capsuleRankingUI->SetActive(isShown);
}

void CapsuleSceneUI::OnClickOnce() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  scene->OnClickOnce();
}

void CapsuleSceneUI::OnClickTenth() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  scene->OnClickTenth();
}
