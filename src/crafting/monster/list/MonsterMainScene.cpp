#include "crafting/monster/list/MonsterMainScene.h"

#include "crafting/monster/MonsterManager.h"
#include "crafting/monster/MonsterMessages.h"
#include "crafting/monster/MonsterRefusals.h"
#include "crafting/monster/list/MonsterMainSceneUI.h"
#include "crafting/monster/scene/MonsterScene.h"
#include "crafting/monster/scene/MonsterSceneUI.h"
#include "ui/screens/UIUtil.h"

void MonsterMainScene::Enter() {
  MonsterSubScene::Enter();
  ui = sceneUI()->ActiveSceneUI(sceneType).As<MonsterMainSceneUI>();
  ui->onClickMonsterCard = {this, [this](int eventType, int monsterID) {
                              MonsterManager::Inst().SetSelectMonsterInfo(eventType, monsterID);
                              scene.StateChange(Type::Manufacture);
                            }};
  Net::GProtocol::OnSend_R_MONSTER_INFO();
}

void MonsterMainScene::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

void MonsterMainScene::Apply() { ui->Apply(); }

SCENE_ANSWER(MonsterScene, A_MONSTER_INFO) {
  if (Net::Result result = Net::GProtocol::OnRecv_A_MONSTER_INFO(in); !result.isOK())
    return Net::Refuse(result, kMonsterRefusals);
  scene->Refresh();
}
