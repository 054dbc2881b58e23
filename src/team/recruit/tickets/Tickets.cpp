/*
 * Counts the user's tickets, sends a purchase paid with them and handles the server's answers. The
 * answer with the base price opens the ticket box, whose purchase button leads to TakeForTickets,
 * and the answer to that request reports the new card and refreshes the display. Counting and
 * paying both go through CategoryOf, so that they refer to the same kind of ticket.
 */
#include "team/recruit/tickets/Tickets.h"

#include "app/frame/AppScene.h"
#include "app/tables/constants/GameCommonTBL.h"
#include "app/text/TextUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "economy/market/AuctionManager.h"
#include "economy/market/AuctionMessages.h"
#include "net/Refuse.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/recruit/PlayerRecruitAuctionScene.h"
#include "team/recruit/scene/PlayerRecruitScene.h"
#include "team/recruit/tickets/AuctionRecruitTicketBoxUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/items/ItemManager.h"

using namespace Manage::Utility;
using Auction::DefaultInfo;
namespace GProtocol = Net::GProtocol;

namespace {

ITEM_EFFECT_CATEGORY CategoryOf(bool isPremium) {
  return isPremium ? ITEM_EFFECT_CATEGORY::PremiumTicket : ITEM_EFFECT_CATEGORY::RecruitTicket;
}

}  // namespace

int Auction::TicketsHeld(bool isPremium) {
  return ItemManager::Inst().GetItemCountByEffCategory(CategoryOf(isPremium));
}

void Auction::TakeForTickets(bool isPremium, const DefaultInfo& card, int ticketCount) {
  Ptr<ItemData> stack = ItemManager::Inst().GetItemByEffCategory(CategoryOf(isPremium));
  // The request names the item to pay with by its unique id, so without a stack there is nothing
  // to send. The caller isn't told.
  if (stack) GProtocol::OnSend_R_MARKET_CARD_DIRECT_BUY(isPremium, card, ticketCount, stack->nUniqueID);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_BASEPRICE_FROM_DB) {
  constexpr StringId kNoPrice{925731};
  DefaultInfo card;
  // The answer is read before the scene is checked, so a refusal is reported even when the scene
  // is gone. It also closes the ticket box, which might still show another card.
  if (auto result = GProtocol::OnRecv_A_AUCTION_BASEPRICE_FROM_DB(in, card); !result.isOK()) {
    AuctionRecruitTicketBoxUI::Close();
    return Net::Refuse(result, {{GProtocol::TicketPriceRefusal::NotForTickets, kNoPrice}});
  }
  if (!scene) return;
  // The box gets the price and the event percentage rather than a finished number, and asks the
  // info for the count of usual tickets itself.
  AuctionRecruitTicketBoxUI::Open({.playerID = card.playerID,
                                   .enchant = card.enchant,
                                   .rank = card.rank,
                                   .price = card.price,
                                   .GPVal = GameCommonTBL::GetData(GameCommonData::MARKET_RECRUIT_TICKET_GP),
                                   .eventPer = AuctionManager::Inst().eventInfo.btEventTicketPer});
}

SCENE_ANSWER(PlayerRecruitScene, A_MARKET_CARD_DIRECT_BUY) {
  constexpr StringId kPricesAreReloaded{933176}, kRankMark{933173}, kEnchantMark{933172}, kRecruited{933171};
  DefaultInfo taken;
  auto result = GProtocol::OnRecv_A_MARKET_CARD_DIRECT_BUY(in, taken);
  if (result == GProtocol::TicketRefusal::PricesOutOfDate) {
    // New prices are requested before the scene check, so they are reloaded even if the user has
    // left. Only a user who is still here gets the message and is sent to the main menu.
    GProtocol::OnSend_R_TEAMCARD_PRICE_SYNC();
    if (!scene) return;
    MessageBoxUI::Open({.msg = kPricesAreReloaded});
    return AppScene::ForceLoad(SceneType::MainMenuScene);
  }
  if (!result.isOK()) return Net::Refuse(result);
  // As in the ticket box, a rank other than 0 is named instead of the enchant level.
  std::string grade =
      taken.rank != 0 ? GetStringFormat(kRankMark, taken.rank) : GetStringFormat(kEnchantMark, taken.enchant);
  MessageUI::Active(GetStringFormat(kRecruited, GetPlayerYearNameText(taken.playerID) + grade));
  MainTopUI::RefreshRecruitTicket();
  if (auto market = scene->Shown<PlayerRecruitAuctionScene>()) market->Refresh();
}
