/*
 * Handles the server's answers about enchanting: the price, the experience, the attempt and the
 * restore. Each handler reads the packet into locals, turns a refusal into a message or a price
 * update, and passes the rest on to the tab, if there is one, and for attempts and restores also
 * to an effect. A refused attempt is not the same as a failed one: the first ends in the handler,
 * while the second is a valid answer with `isSuccess` false.
 */
#include "net/Refuse.h"
#include "team/growth/GrowthAnswers.h"
#include "team/growth/PlayerUpgradeScene.h"
#include "team/growth/effects/EffectPlayerEnchant.h"
#include "team/growth/effects/EffectPlayerEnchantRestore.h"
#include "team/growth/enchant/PlayerEnchantUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "ui/bars/MainTopUI.h"
#include "user/EVENT_INFO.h"

using namespace GrowthAnswers;
using namespace Net;

namespace {

constexpr StringId kNotEnhanceable{925632}, kNoSuchPlayer{925633}, kTooLittleExp{925634}, kBadTrainer{925635};
constexpr StringId kNothingToRestore{925636}, kRestoreNotPaid{925664};

}  // namespace

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_ENCHANT_CARD_PRICE) {
  using enum GProtocol::EnchantPriceRefusal;
  TEAMCARD_ENCHANT_CARD_PRICE cardPrice;
  Result result = GProtocol::OnRecv_A_TEAMCARD_ENCHANT_CARD_PRICE(in, cardPrice);
  if (!result.isOK()) return RefuseInBox(result, {{NotEnhanceable, kNotEnhanceable}});
  if (auto tab = TabOf<PlayerEnchantUI>(scene)) tab->Update_TargetSlot(cardPrice.destCardUID, cardPrice.basePrice);
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_ENCHANT_EXP) {
  using enum GProtocol::EnchantExpRefusal;
  int64_t prevExp = 0;
  Ptr<PlayerBase> card;
  Result result = GProtocol::OnRecv_A_TEAMCARD_ENCHANT_EXP(in, prevExp, card);
  // Tested before `isOK()`, since the general refusal below would otherwise take this case and the
  // prices would not be synced.
  if (result == PricesDiffer) return SyncPricesAndGoBack(scene);
  if (!result.isOK()) return Refuse(result);
  // The answer may come when the tab is gone or carry no card; then there is nothing to update.
  if (auto tab = TabOf<PlayerEnchantUI>(scene); tab && card) tab->Update_Exp(prevExp, card->uniqueID);
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_ENCHANT) {
  using enum GProtocol::EnchantRefusal;
  CardChange change;
  int trainingPoint = 0;
  bool isSuccess = false;
  Result result = GProtocol::OnRecv_A_TEAMCARD_ENCHANT(in, change, trainingPoint, isSuccess);
  if (result == PricesDiffer || result == PricesDiffer2) return SyncPricesAndGoBack(scene);
  if (!result.isOK())
    return RefuseInBox(result,
                       {{NoSuchPlayer, kNoSuchPlayer}, {TooLittleExp, kTooLittleExp}, {BadTrainer, kBadTrainer}});
  // Comes before the check of the cards and the hub, so the money is refreshed even if no effect
  // can be shown.
  MainTopUI::RefreshMyMoney();
  Ref<PlayerUpgradeSceneUI> hub = HubOf(scene);
  // Some callbacks below are bound to `hub`, so the effect cannot be opened without it.
  if (!change || !hub) return;

  if (auto tab = TabOf<PlayerEnchantUI>(scene)) tab->UpdateUI_EnchantResult();
  using Hub = PlayerUpgradeSceneUI;
  EffectPlayerEnchant::Open(
      change.prevPlayer, change.curPlayer, trainingPoint, isSuccess,
      {.action = {hub.get(), isSuccess ? &Hub::OnEnchantAction_MoveTraining : &Hub::OnEnchantAction_Restore},
       .evtRate = EVENT_INFO::enchantRestoreEvtRate,
       .onOpenTeamDeck = &PlayerUpgradeScene::OnOpen_TeamAbilityDeckCheckBox,
       .onClickAD = {hub.get(), &Hub::OnClickAD_Restore}});
}

SCENE_ANSWER(TeamManageScene, A_TEAMCARD_ENCHANT_RESTORE) {
  using enum GProtocol::EnchantRestoreRefusal;
  CardChange change;
  Result result = GProtocol::OnRecv_A_TEAMCARD_ENCHANT_RESTORE(in, change);
  // Stands before the check of the result, so it runs after a refusal as well.
  PlayerUpgradeScene::OnOpen_TeamAbilityDeckCheckBox();
  if (!result.isOK()) return RefuseInBox(result, {{NothingToRestore, kNothingToRestore}, {NotPaid, kRestoreNotPaid}});
  MainTopUI::RefreshMyMoney();
  if (!change || !HubOf(scene)) return;
  EffectPlayerEnchantRestore::Open(change.prevPlayer, change.curPlayer);
  if (auto tab = TabOf<PlayerEnchantUI>(scene)) tab->UpdateUI_EnchantResult();
}
