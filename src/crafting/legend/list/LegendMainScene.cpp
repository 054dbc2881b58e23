/*
 * Runs the page that lists the craftable cards. Entering it opens the UI, wires its callbacks and
 * asks the server for the cards of the current type; the answer comes as one of two messages, one
 * for each type, and redraws the list. The chosen type and card are kept in `LegendManager`, where
 * the workshop finds them.
 */
#include "crafting/legend/list/LegendMainScene.h"

#include "crafting/legend/LegendManager.h"
#include "crafting/legend/LegendMessages.h"
#include "crafting/legend/list/LegendMainSceneUI.h"
#include "crafting/scene/LegendScene.h"
#include "crafting/scene/LegendSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/UIUtil.h"
#include "user/notices/NoticeUtility.h"

using Legend::CType;

void LegendMainScene::Enter() {
  constexpr StringId kCardCrafting{940001};
  LegendSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kCardCrafting);
  ui = sceneUI()->ActiveUI(sceneType).As<LegendMainSceneUI>();
  ui->onClickLegendCard = {this, &LegendMainScene::OnClickLegendCard};
  ui->onSelectType = {this, &LegendMainScene::OnSelectType};
  LegendManager& legends = LegendManager::Inst();
  legends.InitializeCard();
  legends.InitializeMaterial();
  // `Exit` clears the flag, so a user who comes back from the workshop finds the filter as they
  // left it.
  if (legends.isFirstInit) ui->Reset();
  OnSelectType(CType(legends.selectCardType));
}

void LegendMainScene::Exit() {
  LegendManager::Inst().isFirstInit = false;
  UIUtil::SetActive(std::exchange(ui, nullptr), false);
}

bool LegendMainScene::OnBack() {
  scene.StateChange(Type::Select);
  return true;
}

void LegendMainScene::Apply() { ui->Apply(); }

void LegendMainScene::OnSelectType(CType type) {
  LegendManager::Inst().SetSelectCardType(ToInt(type));
  using namespace Manage::Utility;
  type == CType::NewCard ? CheckNoticeMark_TopCard(false) : CheckNoticeMark_Legend(false);
  Net::GProtocol::OnSend_R_LEGEND_INFO(type);
}

void LegendMainScene::OnClickLegendCard(int legendUID) {
  // The workshop looks up its card by this id as soon as it is entered, so the id must be set
  // before the state changes.
  LegendManager::Inst().selectLegendUID = legendUID;
  scene.StateChange(Type::Manufacture);
}

static void TakeInfo(const Ref<LegendScene>& scene, PacketRead& in, CType type) {
  Net::GProtocol::OnRecv_A_LEGEND_INFO(in, type);
  // The answer is read in any case, but the user may have left the list by now, and then there is
  // nothing to redraw.
  if (auto list = scene->Shown<LegendMainScene>()) list->Apply();
}

SCENE_ANSWER(LegendScene, A_LEGEND_INFO) { TakeInfo(scene, in, CType::Legend); }
SCENE_ANSWER(LegendScene, A_TOP_CARD_INFO) { TakeInfo(scene, in, CType::NewCard); }
