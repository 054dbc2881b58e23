/*
 * Handles the server's answers and events about the user's own cards on the market. In each
 * handler an `OnRecv_` function reads the packet first and stores counts, quotes and balances; the
 * handler then shows a refusal, or updates the money bar, the log and the open pages from what was
 * stored. Listing takes two rounds: the answer with the price limits opens a box, which gets
 * `List` or `ListAgain` to send the actual request. Collecting a price, taking a card back and
 * selling to the market end by asking for the listing history, whose answer replaces all records.
 */
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/PlayerFactory.h"
#include "cards/equipment/EquipManager.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/SearchUtility.h"
#include "gamelog/LogSystem.h"
#include "net/Refuse.h"
#include "team/recruit/PlayerRecruitAuctionScene.h"
#include "team/recruit/scene/PlayerRecruitScene.h"
#include "team/recruit/selling/AuctionRecruitRegistPopupUI.h"
#include "team/recruit/selling/AuctionRegistBoxUI.h"
#include "team/recruit/selling/ListingMessages.h"
#include "team/recruit/selling/PlayerRecruitImmediateSalePopupUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"
#include "user/notices/NoticeUtility.h"

using namespace Manage::Utility;
using Auction::DefaultInfo;
using Auction::DefaultRegistInfo;
using Net::Refuse;
namespace GProtocol = Net::GProtocol;

namespace {

constexpr StringId kPlayerIsGone{933103};

// The refusal `DoneAlready` has two texts: `kListingEnded` for listing a card again,
// `kDoneAlready` for collecting a price or taking a card back.
constexpr StringId kBadPrice{933100}, kFeeTooDear{933101}, kListingEnded{933099}, kDoneAlready{933107};
constexpr StringId kNoSuchListing{933146}, kNoLongerOnSale{933090}, kClosed{933147};

// Passes no count, so the new one must already be in `AuctionManager`. Does nothing while the
// market page is not shown.
void ShowRegistCount(const Ref<PlayerRecruitScene>& scene) {
  if (auto market = scene->Shown<PlayerRecruitAuctionScene>()) market->AdjustRegistCount();
}

void Toast(StringId stringID, int playerID) {
  MessageUI::Active(GetStringFormat(stringID, GetPlayerYearNameText(playerID)), {.activeTime = 2});
}

// Looks the card up by its unique id only when the request is sent, to get its current lock state.
// If the user no longer has the card, nothing is sent.
void List(const DefaultRegistInfo& listing) {
  if (Ptr<PlayerBase> card = CardManager::Inst().FindCard(listing.uID))
    GProtocol::OnSend_R_AUCTION_REGIST(listing.uID, listing.userPrice, card->isLock);
}

// Needs no card lookup, unlike `List`: the user's cards no longer hold a listed card, and the
// listing has all that the request takes.
void ListAgain(const DefaultRegistInfo& listing) { GProtocol::OnSend_R_AUCTION_REREGIST(listing); }

// Builds a stand-alone card from the record, because a card leaves the user's cards when it is
// listed. The log needs it for the overall value, which the record lacks.
Ptr<PlayerBase> CardOf(const DefaultInfo& info) {
  return PlayerFactory::BuildNewCard(info.playerID, info.enchant, info.rank);
}

/// Tells the game-event log what has happened to a card on the market. `hook` is the log's function for that event;
/// such functions all have the same parameters. Only a sale has `proceeds` and `discountPercent`, which the log calls
/// `FeesGold` and `FeesRate`.
void TellLog(decltype(Log::LogSystem::OnSend_Auction_PlayerExpire_Log)& hook, const DefaultInfo& info,
             const Ptr<PlayerBase>& card, int64_t proceeds = 0, int discountPercent = 0) {
  // Without a card there is no overall value to report, so the event is not logged.
  if (card) hook(info.tradeNo, info.playerID, card->overall(), info.enchant, info.rank, proceeds, discountPercent, 0);
}

}  // namespace

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_REGIST_COUNT) {
  GProtocol::OnRecv_A_AUCTION_REGIST_COUNT(in);
  ShowRegistCount(scene);
}

SCENE_ANSWER(PlayerRecruitScene, E_AUCTION_ITEM_SOLD) {
  int64_t tradeNo = 0;
  GProtocol::OnRecv_E_AUCTION_ITEM_SOLD(in, tradeNo);
  CheckNoticeMark_Auction(1);
  ShowRegistCount(scene);
  // The event brings counts and a trade number but not the changed record, so an open list of
  // listings has to ask for the whole history.
  if (AuctionRecruitRegistPopupUI::IsShowingListings()) GProtocol::OnSend_R_AUCTION_REGIST_HISTORY();
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_REGIST_INFO) {
  using enum GProtocol::ListingInfoRefusal;
  constexpr StringId kNotMarketable{990005};
  DefaultRegistInfo listing;
  std::vector<DefaultInfo> offers;
  auto result = GProtocol::OnRecv_A_AUCTION_REGIST_INFO(in, listing, offers);
  if (!result.isOK()) return Refuse(result, {{NoSuchCard, kPlayerIsGone}, {Barred, kNotMarketable}});
  // `false` marks a first listing; the answer for listing again passes `true`. The box also gets
  // the price limits in `listing` and the offers to compare with.
  if (scene) AuctionRegistBoxUI::Open(listing, false, offers, &List);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_REREGIST_INFO) {
  using enum GProtocol::ListedRefusal;
  DefaultRegistInfo listing;
  std::vector<DefaultInfo> offers;
  auto result = GProtocol::OnRecv_A_AUCTION_REREGIST_INFO(in, listing, offers);
  // Only `DoneAlready` gets its own text here, since no price has been sent yet that could be
  // refused.
  if (!result.isOK()) return Refuse(result, {{DoneAlready, kListingEnded}});
  if (scene) AuctionRegistBoxUI::Open(listing, true, offers, &ListAgain);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_REGIST) {
  using enum GProtocol::ListingRefusal;
  constexpr StringId kIsInRoster{933104}, kIsOnLoan{933106}, kNoMoreListings{933105}, kNotTradable{933121},
      kIsListed{933130};
  DefaultRegistInfo listing;
  if (auto result = GProtocol::OnRecv_A_AUCTION_REGIST(in, listing); !result.isOK()) {
    return Refuse(result, {{NoSuchCard, kPlayerIsGone},
                           {BadPrice, kBadPrice},
                           {TooLittleGold, kFeeTooDear},
                           {InLineup, kIsInRoster},
                           {OnLoan, kIsOnLoan},
                           {TooMany, kNoMoreListings},
                           {Barred, kNotTradable}});
  }
  // Must come before the card is removed below: the log takes the overall value from the user's
  // own card, and a later lookup would no longer find it.
  TellLog(Log::LogSystem::OnSend_Auction_PlayerSellRegist_Log, listing.defInfo, FindPlayerCard(listing.uID));
  // The market takes the card without its equipment.
  EquipManager::Inst().UnEquipByPlayerUID(listing.uID);
  RemovePlayerCard(FindPlayerCard(listing.uID));
  // The balance itself was already changed while the packet was read; this only brings the display
  // up to date.
  MainTopUI::RefreshMyMoney();
  Toast(kIsListed, listing.defInfo.playerID);
  if (auto market = scene->Shown<PlayerRecruitAuctionScene>()) market->Refresh();
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_REREGIST) {
  using enum GProtocol::ListedRefusal;
  constexpr StringId kIsListed{933130};
  DefaultRegistInfo listing;
  if (auto result = GProtocol::OnRecv_A_AUCTION_REREGIST(in, listing); !result.isOK())
    return Refuse(result, {{DoneAlready, kListingEnded}, {BadPrice, kBadPrice}, {TooLittleGold, kFeeTooDear}});
  MainTopUI::RefreshMyMoney();
  Toast(kIsListed, listing.defInfo.playerID);
  TellLog(Log::LogSystem::OnSend_Auction_PlayerSellReRegist_Log, listing.defInfo, CardOf(listing.defInfo));
  // Listing again gives the card a new trade number, so the stored record has to be found by the
  // old one. If 500 becomes 730, the record of 500 is replaced by one with 730. The pages are
  // refreshed afterwards, so that they show the new record.
  AuctionManager::Inst().ReplaceListing(listing.oldTradeNo, listing);
  ShowRegistCount(scene);
  AuctionRecruitRegistPopupUI::Refresh();
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_REGIST_HISTORY) {
  std::vector<DefaultRegistInfo> listings;
  if (auto result = GProtocol::OnRecv_A_AUCTION_REGIST_HISTORY(in, listings); !result.isOK()) return Refuse(result);
  Auction::SortListings(listings);
  AuctionManager& market = AuctionManager::Inst();
  market.registRecord = std::move(listings);
  // Counted after the new records are stored, so that the mark tells how many sold cards are in
  // these and not in the previous ones.
  SetNoticeMarkData(NoticeType::Auction, Count(market.SoldCards()));
  ShowRegistCount(scene);
  AuctionRecruitRegistPopupUI::Refresh();
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_SOLD_RECV) {
  Auction::RegistReward reward;
  if (auto result = GProtocol::OnRecv_A_AUCTION_SOLD_RECV(in, reward); !result.isOK())
    return Refuse(result, {{GProtocol::ListedRefusal::DoneAlready, kDoneAlready}});
  AuctionManager::Inst().registReward = reward;
  // The answer names the paid listings by trade number only, so price and player come from the
  // local records. This has to happen before the history is replaced. A number without a record is
  // left out of the log, though its price has been paid.
  for (int64_t tradeNo : reward.lstRewardTradeNo) {
    const DefaultRegistInfo* sold = AuctionManager::Inst().GetInfoByTradeNo(tradeNo);
    if (!sold) continue;
    int64_t price = sold->defInfo.price;
    // The answer gives the fee as a total for all the cards, so each card's share is worked out
    // from the percentage: a price of 1000 at 20 percent leaves 800.
    TellLog(Log::LogSystem::OnSend_Auction_PlayerSellComplete_Log, sold->defInfo, CardOf(sold->defInfo),
            price - price * reward.commissionPercent / 100, reward.discountPercent);
  }
  MainTopUI::RefreshMyMoney();
  if (scene) GProtocol::OnSend_R_AUCTION_REGIST_HISTORY();
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_FAILED_RECV) {
  constexpr StringId kPlayerIsBack{933092};
  DefaultInfo card;
  if (auto result = GProtocol::OnRecv_A_AUCTION_FAILED_RECV(in, card); !result.isOK())
    return Refuse(result, {{GProtocol::ListedRefusal::DoneAlready, kDoneAlready}});
  UserBase::Inst().InitPrevExchange();
  TellLog(Log::LogSystem::OnSend_Auction_PlayerExpire_Log, card, CardOf(card));
  MessageUI::Active(kPlayerIsBack, {.activeTime = 3});
  // Brings the records and the listing count up to date, as the answer itself changes neither.
  if (scene) GProtocol::OnSend_R_AUCTION_REGIST_HISTORY();
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_EVENT_SELL_INFO) {
  using enum GProtocol::SaleRefusal;
  if (auto result = GProtocol::OnRecv_A_AUCTION_EVENT_SELL_INFO(in); !result.isOK()) {
    return Refuse(result, {{NoSuchListing, kNoSuchListing}, {NoLongerOnSale, kNoLongerOnSale}, {Closed, kClosed}});
  }
  // The quote is not handed over by the function above but stored in `AuctionManager`, from where
  // the popup gets it. The popup sends the sale through the function passed here.
  if (scene)
    PlayerRecruitImmediateSalePopupUI::Open(AuctionManager::Inst().eventSellInfo,
                                            &GProtocol::OnSend_R_AUCTION_EVENT_SELL);
}

SCENE_ANSWER(PlayerRecruitScene, A_AUCTION_EVENT_SELL) {
  using enum GProtocol::SaleRefusal;
  constexpr StringId kQuoteChanged{933161}, kNoCoupon{933184}, kSoldMeanwhile{933185}, kWasSold{933145};
  Auction::EventSellResult sale;
  auto result = GProtocol::OnRecv_A_AUCTION_EVENT_SELL(in, sale);
  // Unlike the other handlers, this one does not return on a refusal, because the request at the
  // end is due in both cases. A refusal such as `SoldMeanwhile` means that the local records are
  // behind the server's.
  if (result.isOK()) {
    const DefaultInfo& card = sale.playerInfo;
    Log::LogSystem::OnSend_AuctionSystemBuy_Log(std::to_string(card.playerID), std::to_string(card.enchant),
                                                std::to_string(card.rank));
    MainTopUI::RefreshMyMoney();
    Toast(kWasSold, card.playerID);
  } else {
    Refuse(result, {{NoSuchListing, kNoSuchListing},
                    {NoLongerOnSale, kNoLongerOnSale},
                    {Closed, kClosed},
                    {QuoteChanged, kQuoteChanged},
                    {NoCoupon, kNoCoupon},
                    {SoldMeanwhile, kSoldMeanwhile}});
  }
  // Sold or not, the records may be out of date.
  if (scene) GProtocol::OnSend_R_AUCTION_REGIST_HISTORY();
}

// Handles the same event without a scene: the counts are still stored and the notice mark is
// checked, but there is no page to refresh and no history to ask for.
ANSWER_ANYWHERE(E_AUCTION_ITEM_SOLD) {
  int64_t tradeNo = 0;
  GProtocol::OnRecv_E_AUCTION_ITEM_SOLD(in, tradeNo);
  Manage::Utility::CheckNoticeMark_Auction(1);
}
