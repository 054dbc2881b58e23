/*
 * Runs the screen on which a player is designed. The settings panel reports choices through
 * callbacks bound in Init, and the handlers read the shared design from myPlayer() to update the
 * 3D model, the camera, the stat preview and the price. ApplyStat keeps the latest price in
 * costType and costValue, which OnClick_Manufacture hands to the confirmation box. Init has to run
 * before Apply, or the choices would have no handlers here.
 */
#include "crafting/myplayer/creation/MyPlayerManufactureSceneUI.h"

#include "cards/equipment/TeamUniformTBL.h"
#include "crafting/myplayer/Cost.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/creation/MyPlayerMainSettingUI.h"
#include "crafting/myplayer/creation/MyPlayerManufactureBoxUI.h"
#include "crafting/myplayer/creation/MyPlayerPreviewUI.h"
#include "crafting/myplayer/tables/MyPlayerCostumeTables.h"
#include "crafting/myplayer/tables/MyPlayerPositionTables.h"
#include "crafting/myplayer/view/MyPlayer3DPicture.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/MyPlayerManufactureSceneUI", MyPlayerManufactureSceneUI)

using enum MyCostumeType;

void MyPlayerManufactureSceneUI::Describe(Fields& f) {
  FIELDS(texture_3DArea, go_BlockCollider, myPlayerMainSettingUI, uiPreview, sprite_Cost, label_Cost, btn_OK);
  METHOD(OnClick_Manufacture);
}

void MyPlayerManufactureSceneUI::Init() {
  MyPlayerMainSettingUI& settings = *myPlayerMainSettingUI;
  settings.Init();
  settings.onClickItem = {this, &MyPlayerManufactureSceneUI::OnClickItem};
  settings.onCheckOpenItemList = {this, &MyPlayerManufactureSceneUI::OnCheckOpenItemList};
  settings.onClickTab = {this, &MyPlayerManufactureSceneUI::OnClick_Tab};
  settings.onClickPosition = {this, &MyPlayerManufactureSceneUI::OnClickPosition};
  // A new strength changes stats and price but not the model, so it goes straight to ApplyStat.
  settings.onClickTendency = {this, &MyPlayerManufactureSceneUI::ApplyStat};
  settings.enableCheck = {this, &MyPlayerManufactureSceneUI::SetBtnEnable};
}

void MyPlayerManufactureSceneUI::Apply() {
  // ApplyStat below reads the design's position and strength, so it runs after the settings have
  // been applied.
  myPlayerMainSettingUI->Apply();
  texture_3DArea->Show(MyPlayer3DPicture::SceneType::MANUFACTURE);
  if (const auto& view = texture_3DArea->view())
    view->setBlockCollider = {this, &MyPlayerManufactureSceneUI::SetBlockCollider};
  SetBlockCollider(false);
  SetBtnEnable();
  ApplyStat();
}

void MyPlayerManufactureSceneUI::ResetAll() {
  texture_3DArea->Hide();
  // Without a design there is nothing to blank, and only the picture is hidden.
  if (MyPlayerManager::Inst().myplayer) myPlayer().Reset();
}

void MyPlayerManufactureSceneUI::OnClickItem(MyCostumeType type) {
  const auto& view = texture_3DArea->view();
  MyCostumeType costume = type;
  // Stays -1 for a type below FACE that has no case of its own here.
  int value = -1;
  if (type == TEAMNO) value = TeamUniformTBL::GetUniformID(myPlayer().playerBase->teamNo());
  if (type == BACKNO) value = myPlayer().playerBase->playerData->backNO;
  if (type == HEIGHT) {
    // A new height brings its medium build with it, until the user chooses another build.
    MyPlayerCostumeFormDataTBL::GetDefaultFormByHeight(myPlayer().costumeDataValue.GetValue(HEIGHT), value);
    myPlayer().costumeDataValue.SettingValue(FORM_ID, value);
  } else if (type >= FACE) {
    value = myPlayer().costumeDataValue.GetValue(type);
  }
  if (view) view->ChangeModel(costume, value);
  if (type == POSITION_OPTION || type == POSITION_SIDE || type == FORM) ApplyStat();
  // Depends on the order of MyCostumeType: types below FACE move the camera here as if their list
  // had closed, while FACE and later ones leave it alone.
  if (type < FACE) OnCheckOpenItemList(type, false);
}

void MyPlayerManufactureSceneUI::OnCheckOpenItemList(MyCostumeType type, bool isOpenList) {
  const auto& view = texture_3DArea->view();
  // Leaves before the collider goes up. The view holds the callback that can lower it again, so
  // without a view it would stay up until the next Apply.
  if (!view) return;
  SetBlockCollider(true);
  // Puts the helmet or the cap on, because the user is about to choose one.
  if (isOpenList && (type == HELMET || type == CAP))
    view->ChangeModel(type, myPlayer().costumeDataValue.GetValue(type));
  view->MoveCam(type, myPlayer().costumeDataValue.GetValue(HEIGHT), isOpenList);
}

void MyPlayerManufactureSceneUI::OnClick_Tab(MyPlayerTabType tab) {
  const auto& view = texture_3DArea->view();
  if (!view) return;
  view->SetEquipHandByTab(tab);
  view->SetAnimationByTab(tab);
}

void MyPlayerManufactureSceneUI::OnClickPosition() {
  if (const auto& view = texture_3DArea->view()) view->SetEquipItem(myPlayer().position);
  ApplyStat();
}

void MyPlayerManufactureSceneUI::SetBlockCollider(bool isBlocked) { UIUtil::SetActive(go_BlockCollider, isBlocked); }

bool MyPlayerManufactureSceneUI::IsComplete() {
  const PlayerBase& card = *myPlayer().playerBase;
  // Zero is a valid back number. The number field stores -1 when it is cleared, and that makes the
  // design incomplete.
  return !card.fullName().empty() && card.teamNo() >= 1 && card.playerData->backNO >= 0;
}

void MyPlayerManufactureSceneUI::SetBtnEnable() { btn_OK->SetEnabled(IsComplete()); }

void MyPlayerManufactureSceneUI::ApplyStat() {
  // The stats have to be set before the preview is filled, because the preview reads them from the
  // same card.
  myPlayer().SetTendencyStat(myPlayer().tendencyType);
  uiPreview->Apply(myPlayer().playerBase);
  const auto* tendency = MyPlayerPositionTendencyDataTBL::Get(myPlayer().position, myPlayer().tendencyType);
  // Without a table row both values become -1, which OnClick_Manufacture takes as "no price" and
  // refuses. A price of 0 is accepted.
  costType = tendency ? tendency->costType : -1;
  costValue = tendency ? tendency->costValue : -1;
  ShowCost(sprite_Cost, label_Cost, costType, costValue);
}

void MyPlayerManufactureSceneUI::OnClick_Manufacture() {
  if (!IsComplete() || costValue < 0) return;
  // The lambda reads the fields when it is called, so it passes on the price that is current at
  // that moment.
  MyPlayerManufactureBoxUI::Open(costType, costValue, {this, [this] { onClick_ManufactureOK(costType, costValue); }});
}
