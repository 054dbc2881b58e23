/*
 * Receives the server's answers about enchanting and passes them on to the enchant tab and the
 * effects. Each handler first reads the packet, then deals with refusals, and only then touches
 * the screen. An answer can arrive after the user has gone elsewhere, so the scene and the tab are
 * looked up anew each time and may be missing. If the server's prices differ from those used here,
 * the user is sent back and the prices are fetched before the enchant screen is entered again.
 */
#include "cards/CardManager.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/PlayerUpgradeSceneUI.h"
#include "team/growth/effects/EffectPlayerEnchant.h"
#include "team/growth/effects/EffectPlayerEnchantRestore.h"
#include "team/growth/enchant/PlayerEnchantUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/scene/TeamManageScene.h"
#include "ui/boxes/MessageBoxUI.h"
#include "user/EVENT_INFO.h"

namespace GProtocol = Net::GProtocol;

namespace {

/// `notices` are string ids by result code; any other code is only logged.
void TellRefusal(std::string_view handler, Net::Result result, const std::map<int, int>& notices) {
  auto notice = notices.find(result.server());
  if (notice == notices.end()) return Log::Error("{0} Error : {1}", handler, result.ToString());
  MessageBoxUI::Open({.msg = StringId{notice->second}});
}

}  // namespace

bool TeamManageSceneProtocol::OnRecvEnchant(PROTOCOL_TYPE id, PacketRead& in) {
  using Self = TeamManageSceneProtocol;
  using enum PROTOCOL_TYPE;
  return Dispatch(id, in,
                  {{A_TEAMCARD_ENCHANT_CARD_PRICE, &Self::OnRecv_A_TEAMCARD_ENCHANT_CARD_PRICE},
                   {A_TEAMCARD_ENCHANT_EXP, &Self::OnRecv_A_TEAMCARD_ENCHANT_EXP},
                   {A_TEAMCARD_ENCHANT, &Self::OnRecv_A_TEAMCARD_ENCHANT},
                   {A_TEAMCARD_ENCHANT_RESTORE, &Self::OnRecv_A_TEAMCARD_ENCHANT_RESTORE},
                   {A_TEAMCARD_PRICE_SYNC, &Self::OnRecv_A_TEAMCARD_PRICE_SYNC}});
}

Ref<PlayerUpgradeSceneUI> TeamManageSceneProtocol::growthHub() const {
  auto growth = scene->sceneMgr.currentSubScene().As<PlayerUpgradeScene>();
  return growth ? growth->uiScene : nullptr;
}

Ref<PlayerEnchantUI> TeamManageSceneProtocol::enchantTab() const {
  // Empty not only outside the growth scene but also while another of its tabs is open.
  return growthHub() ? growthHub()->currentTab().As<PlayerEnchantUI>() : nullptr;
}

void TeamManageSceneProtocol::GoBackAndTell(StringId notice) {
  // First, or the step back would only close the notice.
  scene->OnBack();
  MessageBoxUI::Open({.msg = notice});
}

void TeamManageSceneProtocol::SyncPricesAndGoBack() {
  GoBackAndTell(StringId{925536});
  GProtocol::OnSend_R_TEAMCARD_PRICE_SYNC();
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_ENCHANT_CARD_PRICE(PacketRead& in) {
  Net::TEAMCARD_ENCHANT_CARD_PRICE cardPrice;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_ENCHANT_CARD_PRICE(in, cardPrice);
  if (!result.isOK()) return TellRefusal(__func__, result, {{1, 925632}});
  if (enchantTab()) enchantTab()->Update_TargetSlot(cardPrice.destCardUID, cardPrice.basePrice);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_ENCHANT_EXP(PacketRead& in) {
  constexpr int kPricesDiffer = 8;
  int64_t prevExp = 0;
  Ptr<PlayerBase> card;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_ENCHANT_EXP(in, prevExp, card);
  // This code is a failure too, so it must be caught before the general check, which would merely
  // log it.
  if (result.server() == kPricesDiffer) return SyncPricesAndGoBack();
  // The empty map means that no other refusal opens a box.
  if (!result.isOK()) return TellRefusal(__func__, result, {});
  if (card && enchantTab()) enchantTab()->Update_Exp(prevExp, card->uniqueID);
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_ENCHANT(PacketRead& in) {
  constexpr std::array kPricesDiffer{3, 4};
  CardChange change;
  int trainingPoint = 0;
  bool isSuccess = false;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_ENCHANT(in, change, trainingPoint, isSuccess);
  if (Contains(kPricesDiffer, int{result.server()})) return SyncPricesAndGoBack();
  if (!result.isOK()) return TellRefusal(__func__, result, {{1, 925633}, {2, 925634}, {5, 925635}});
  // The card may already have changed, but without the hub there is no screen on which to play the
  // effect or take its buttons.
  if (!change || !growthHub()) return;

  // The tab is updated before the effect opens, and it asks for the price of the next attempt at
  // the same time.
  if (enchantTab()) enchantTab()->UpdateUI_EnchantResult();
  using Hub = PlayerUpgradeSceneUI;
  Hub* hub = growthHub().get();
  // The effect's action depends on the outcome: after a success it leads to training, after a
  // failure to getting the level back. The hub takes both, so the callbacks do not depend on the
  // enchant tab.
  EffectPlayerEnchant::Open(
      change.prevPlayer, change.curPlayer, trainingPoint, isSuccess,
      {.action = {hub, isSuccess ? &Hub::OnEnchantAction_MoveTraining : &Hub::OnEnchantAction_Restore},
       .evtRate = Net::EVENT_INFO::enchantRestoreEvtRate,
       .onOpenTeamDeck = &PlayerUpgradeScene::OnOpen_TeamAbilityDeckCheckBox,
       .onClickAD = {hub, &Hub::OnClickAD_Restore}});
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_ENCHANT_RESTORE(PacketRead& in) {
  CardChange change;
  Net::Result result = GProtocol::OnRecv_A_TEAMCARD_ENCHANT_RESTORE(in, change);
  // Stands before the check of the result, so the badges are shown whether the level came back or
  // was refused.
  PlayerUpgradeScene::OnOpen_TeamAbilityDeckCheckBox();
  if (!result.isOK()) return TellRefusal(__func__, result, {{1, 925636}, {2, 925664}});
  if (!change || !growthHub()) return;
  EffectPlayerEnchantRestore::Open(change.prevPlayer, change.curPlayer);
  if (enchantTab()) enchantTab()->UpdateUI_EnchantResult();
}

void TeamManageSceneProtocol::OnRecv_A_TEAMCARD_PRICE_SYNC(PacketRead& in) {
  std::vector<Net::TEAMCARD_PRICE_SYNC> prices;
  GProtocol::OnRecv_A_TEAMCARD_PRICE_SYNC(in, prices);
  for (auto [uID, price] : prices) {
    // Cards that the user no longer has are skipped.
    if (Ptr<PlayerBase> card = CardManager::Inst().FindCard(uID)) card->price = price;
  }
  // Comes after the loop, so that the enchant screen is entered with the new prices in place.
  scene->sceneMgr.MoveTo(TeamManageSubSceneType::PlayerEnchant, true);
}
