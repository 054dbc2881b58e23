/*
 * Runs the training sub-scene and turns clicks on its screen into network requests. Enter takes a
 * new copy of the chosen card, opens the screen and binds its callbacks. Each click handler sends
 * at most one request and changes nothing locally; the screen follows when an answer handler calls
 * Refresh. The handlers take the player from MyPlayerManager, so they depend on Enter having found
 * a card.
 */
#include "crafting/myplayer/growth/MyPlayerGrowUpScene.h"

#include "cards/CardManager.h"
#include "cards/myplayer/GrowthStep.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "crafting/myplayer/MyPlayerManager.h"
#include "crafting/myplayer/MyPlayerMessages.h"
#include "crafting/myplayer/growth/FormSelectUI.h"
#include "crafting/myplayer/growth/MyPlayerGrowCardInfoUI.h"
#include "crafting/myplayer/growth/MyPlayerGrowUpStatGroupUI.h"
#include "crafting/scene/LegendScene.h"
#include "crafting/scene/LegendSceneUI.h"
#include "economy/shop/GoodsManager.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

namespace GProtocol = Net::GProtocol;

namespace {

// Enter registers under this key and Exit removes by it, so both must use the same one.
constexpr std::string_view kBuyMotionRefresh = "BuyMotion";

int UniqueID() { return myPlayer().playerBase->uniqueID; }

}  // namespace

void MyPlayerGrowUpScene::Enter() {
  constexpr StringId kMyPlayer{940517};
  LegendSubScene::Enter();
  // A link (`AppMove`) can lead here before the user has chosen a player, or while they are creating one. The player
  // may also have played since he was chosen, so a new copy is needed.
  Ptr<MyPlayerBase>& chosen = MyPlayerManager::Inst().myplayer;
  Ptr<MyPlayerBase> card = chosen ? CardManager::Inst().FindCard_MyPlayer(UniqueID()) : nullptr;
  // Returns while `ui` is still null, which is how Exit and Refresh can tell that no screen was
  // opened.
  if (!card) return scene.StateChange(Type::MyPlayerLobby);
  // `chosen` is a reference to the manager's own pointer, so this replaces the player there, not
  // just in this method.
  chosen = card->Clone();
  MainBottomUI::Active();
  MainTopUI::Active(true, {}, kMyPlayer);
  // Motions are bought from the form tab, so a purchase redraws the scene with that tab in front.
  RefreshUI::Register(kBuyMotionRefresh, RefreshType::MyPlayerMotionBuy, {this, [this] { Refresh(GroupUI::Form); }});
  GoodsManager::Inst().SetUpStore();
  ui = sceneUI()->ActiveUI(sceneType).As<MyPlayerGrowUpSceneUI>();
  BindButtons();
  ui->Apply(myPlayer());
  // Fetches the prices of the deliveries and batting stances that are sold for real money.
  GoodsManager::Inst().ShopOpen({});
}

void MyPlayerGrowUpScene::BindButtons() {
  MyPlayerGrowUpStatGroupUI& growth = *ui->myPlayerGrowUpStatGroupUI;
  growth.onclickOk = {this, &MyPlayerGrowUpScene::OnClick_GrowthOK};
  growth.onclickAddOk = {this, &MyPlayerGrowUpScene::OnClick_AddItem};
  growth.onclickAddOk_Position = {this, &MyPlayerGrowUpScene::OnClick_AddItem_Position};
  ui->myPlayerGrowCardInfo->onClickReset = {this, &MyPlayerGrowUpScene::OnClickReset};
  ui->formUI->onClickChangeForm = {this, &MyPlayerGrowUpScene::OnClickChangeForm};
}

void MyPlayerGrowUpScene::Exit() {
  // Enter may have turned back before it registered anything; then there is nothing to undo.
  if (!ui) return;
  RefreshUI::Remove(kBuyMotionRefresh);
  // Clears the member in the same step as it hides the screen, so a late call of Refresh finds
  // null and does nothing.
  UIUtil::SetActive(std::exchange(ui, nullptr), false);
}

bool MyPlayerGrowUpScene::OnBack() {
  scene.StateChange(Type::MyPlayerLobby);
  MyPlayerManager::Inst().DelectMyPlayer();
  return true;
}

void MyPlayerGrowUpScene::Refresh(GroupUI groupUI) {
  if (ui) ui->Refresh(myPlayer(), groupUI);
}

void MyPlayerGrowUpScene::OnClick_GrowthOK(const GrowthStep& step) {
  uint8_t position = ToInt(myPlayer().playerBase->mainPosition()), stat = ToInt(step.stat);
  // A stat of his own has pitchType 0 and goes out as the plain stat request. Both requests carry
  // the growth and the price from the step that the user confirmed.
  if (step.pitchType > 0) {
    GProtocol::OnSend_R_MYPLAYERCARD_GROWTHPITCHING(UniqueID(), position, step.pitchType, stat, step.grown,
                                                    step.needPoint);
  } else {
    GProtocol::OnSend_R_MYPLAYERCARD_GROWTHSTAT(UniqueID(), position, stat, step.grown, step.needPoint);
  }
}

void MyPlayerGrowUpScene::OnClick_AddItem(const std::vector<ItemDatas>& items) {
  GProtocol::OnSend_R_MYPLAYERCARD_PLAYPOINT_ITEMUSE(myPlayer().slotNo, UniqueID(), items);
}

void MyPlayerGrowUpScene::OnClick_AddItem_Position(const ItemDatas& lessons, int taught) {
  // `taught` has two meanings: a pitch type for a pitcher, a position for a fielder. The choice of
  // request here must agree with what the stat group passed.
  if (myPlayer().playerBase->isPitcher()) {
    GProtocol::OnSend_R_MYPLAYERCARD_PITCHINGTYPE_ADD(myPlayer().slotNo, UniqueID(), lessons, taught);
  } else {
    GProtocol::OnSend_R_MYPLAYERCARD_POSITION_ADD(myPlayer().slotNo, UniqueID(), lessons, taught);
  }
}

void MyPlayerGrowUpScene::OnClickReset() {
  // Reads the same table as the question that the user has just confirmed, so type and cost match
  // what was shown. Without a price, nothing is sent.
  const MyPlayerPlayAbilityResetData* price = MyPlayerPlayAbilityResetTBL::GetData();
  if (price)
    GProtocol::OnSend_R_MYPLAYERCARD_GROWABILITY_RESET(myPlayer().slotNo, UniqueID(), price->type, price->cost);
}

void MyPlayerGrowUpScene::OnClickChangeForm(int formUID) {
  GProtocol::OnSend_R_MYPLAYER_FORM_SWAP(UniqueID(), myPlayer().slotNo, myPlayer().specialMotionID, formUID);
}
