#include "crafting/select/ProductionSelectScene.h"

#include "app/sound/AppSound.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/scene/LegendScene.h"
#include "crafting/scene/LegendSceneUI.h"
#include "crafting/select/ProductionSelectSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/UIUtil.h"

void ProductionSelectScene::Enter() {
  constexpr StringId kLegends{900902};
  LegendSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kLegends);
  ui = sceneUI()->ActiveUI(sceneType).As<ProductionSelectSceneUI>();
  ui->onClickLegend = {this, [this] { OpenList(Legend::CType::Legend); }};
  ui->onClickNewCard = {this, [this] { OpenList(Legend::CType::NewCard); }};
  ui->onClickMyPlayer = {this, [this] {
                           AppSound::PlayUISound(UIEffectSound::Ok);
                           scene.StateChange(Type::MyPlayerLobby);
                         }};
}

void ProductionSelectScene::Exit() { UIUtil::SetActive(std::exchange(ui, nullptr), false); }

void ProductionSelectScene::OpenList(Legend::CType type) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  LegendManager::Inst().SetSelectCardType(ToInt(type), true);
  scene.StateChange(Type::Main);
}
