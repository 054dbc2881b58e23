/*
 * Shows one card's faces and facts, requests its market data and passes on the answers that fit
 * it. Apply stores the card in Player, and the refresh functions compare each record or weekly
 * price with it, since the user may have switched cards in the meantime. Records are requested
 * later, when the info panel calls the callback set here.
 */
#include "economy/carddetail/PlayerDetailUI.h"

#include "app/sound/AppSound.h"
#include "cards/CardManager.h"
#include "cards/CardMessages.h"
#include "cards/CardResults.h"
#include "economy/carddetail/CardFaces.h"
#include "economy/carddetail/PlayerDefaultInfoUI.h"
#include "economy/market/AuctionMessages.h"
#include "economy/market/prices/WeeklyPrice.h"
#include "engine/scene/FieldList.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerDetailUI)

void PlayerDetailUI::Describe(Fields& f) {
  FIELDS(playerDefaultInfoUI, RootFrontCard, RootBackCard);
  METHOD(OnDefault);
}

void PlayerDetailUI::Apply(const Ptr<PlayerBase>& card, bool isMine, DetailBox::DetailButton detailButton) {
  Player = card;
  SetPage();
  playerDefaultInfoUI->Apply(card, isMine, detailButton);
  playerDefaultInfoUI->SendRecordAction = {this, [this] { SendRecordAction(); }};
  // A null card still goes to the panel and the card faces, but nothing is requested for it.
  if (card) {
    Net::GProtocol::OnSend_R_AUCTION_WEEKLY_PRICE(card->playerID(), card->playerEnchant, card->rank);
    Net::GProtocol::OnSend_R_CARD_PRICE(card->playerID(), card->uniqueID, card->playerEnchant, card->rank);
  }
  SetCardInfo(card);
}

void PlayerDetailUI::Adjust() {
  SetCardInfo(Player);
  playerDefaultInfoUI->Adjust();
}

void PlayerDetailUI::RefreshRecord(const Net::PlayerRecordInfo& info) {
  // Records belong to one card, so the unique id decides. Weekly prices are matched by player,
  // enchant level and rank instead, which two copies can share.
  if (Player && info.player && info.player->uniqueID == Player->uniqueID) playerDefaultInfoUI->ApplyRecord(info);
}

void PlayerDetailUI::RefreshAuction(const Auction::WeeklyPrice& weekly) {
  if (!Player || weekly.playerID != Player->playerID()) return;
  if (weekly.enchant == Player->playerEnchant && weekly.rank == Player->rank) playerDefaultInfoUI->ApplyAuction(weekly);
}

void PlayerDetailUI::RefreshPrice() { playerDefaultInfoUI->RefreshPrice(); }

void PlayerDetailUI::OnDefault() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  SetPage();
}

void PlayerDetailUI::SetPage() { UIUtil::SetActive(playerDefaultInfoUI, true); }

void PlayerDetailUI::SetCardInfo(const Ptr<PlayerBase>& card) { ShowCardFaces(card, RootFrontCard, RootBackCard); }

void PlayerDetailUI::SendRecordAction() {
  // No records are requested for a card that CardManager can't find.
  if (!Player || !CardManager::Inst().FindCard(Player->uniqueID)) return;
  Net::GProtocol::OnSend_R_TEAMCARD_RECORD(Player->uniqueID, Player->IsPitcher());
}
