#include "crafting/monster/workshop/MonsterManufactureScene.h"

#include "app/sound/AppSound.h"
#include "cards/CardManager.h"
#include "crafting/monster/MonsterManager.h"
#include "crafting/monster/MonsterMessages.h"
#include "crafting/monster/MonsterRefusals.h"
#include "crafting/monster/scene/MonsterScene.h"
#include "crafting/monster/scene/MonsterSceneUI.h"
#include "crafting/monster/workshop/MonsterManufactureSceneUI.h"
#include "crafting/widgets/EffectCardManufacture.h"
#include "team/recipes/LegendPlayerRegisterBoxUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

namespace GProtocol = Net::GProtocol;

static const MonsterMaterialInfo* Selected() { return MonsterManager::Inst().selectMonsterCard(); }

void MonsterManufactureScene::Enter() {
  MonsterSubScene::Enter();
  // A link (`AppMove`) can lead here before the user has chosen a card.
  if (!Selected()) return scene.StateChange(Type::Lobby);
  ui = sceneUI()->ActiveSceneUI(sceneType).As<MonsterManufactureSceneUI>();
  ui->onClickMaterialCard = {this, &MonsterManufactureScene::OnClickMaterialCard};
  ui->onClickManufacture = {this, &MonsterManufactureScene::OnClickManufacture};
  Apply();
}

void MonsterManufactureScene::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

bool MonsterManufactureScene::OnBack() {
  scene.StateChange(Type::Lobby);
  return true;
}

void MonsterManufactureScene::Apply() {
  if (Selected()) ui->Apply(*Selected());
}

void MonsterManufactureScene::OnClickMaterialCard(const PlayerMaterial& slot) {
  LegendPlayerRegisterBoxUI::Open(slot, {this, &MonsterManufactureScene::OnClickRegister});
}

void MonsterManufactureScene::OnClickRegister(const PlayerMaterial& slot) {
  constexpr StringId kNotSpare{940066};
  Ptr<PlayerBase> chosen = CardManager::Inst().FindCard(slot.playerUID);
  if (!chosen || !Selected()) return;
  if (chosen->isLock) return MessageUI::Active(kNotSpare);
  GProtocol::OnSend_R_MONSTER_UPDATE_MATERIAL(Selected()->eventType, Selected()->monsterID, slot);
}

void MonsterManufactureScene::OnClickManufacture() {
  constexpr StringId kAskToCraft{942007};
  AppSound::PlayUISound(UIEffectSound::Ok);
  auto make = [] {
    if (const auto* card = Selected()) GProtocol::OnSend_R_MONSTER_MANUFACTURE(card->eventType, card->monsterID);
  };
  MessageBoxUI::Ask({.msg = kAskToCraft}, {this, make});
}

SCENE_ANSWER(MonsterScene, A_MONSTER_UPDATE_MATERIAL) {
  if (Net::Result result = GProtocol::OnRecv_A_MONSTER_UPDATE_MATERIAL(in); !result.isOK())
    return Net::Refuse(result, kMonsterRefusals);
  scene->Refresh();
}

SCENE_ANSWER(MonsterScene, A_MONSTER_MANUFACTURE) {
  Ptr<PlayerBase> player;
  if (Net::Result result = GProtocol::OnRecv_A_MONSTER_MANUFACTURE(in, player); !result.isOK())
    return Net::Refuse(result, kMonsterRefusals);
  MainTopUI::RefreshMyMoney();
  if (scene->sceneMgr.currentScene() == MonsterSubSceneType::Manufacture) scene->OnBack();
  EffectCardManufacture::Open(EffectCardManufacture::Kind::Monster, player);
}
