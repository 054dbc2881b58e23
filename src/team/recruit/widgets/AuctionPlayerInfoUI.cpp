/*
 * Shows the details of one card, either an offer to buy or a card of the user's own to list. Apply
 * and ApplyRegist record which card it is and then share SetPlayerInfo. They must fill playerInfo
 * first, because the favorite buttons are looked up by its playerID. The click handlers pass on
 * playerInfo or uniqueID, so both have to match the card on display; Reset clears them when there
 * is none.
 */
#include "team/recruit/widgets/AuctionPlayerInfoUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/PlayerFactory.h"
#include "cards/resources/CardUtility.h"
#include "cards/utility/SearchUtility.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerPitchRankUI.h"
#include "cards/widgets/PlayerPositionRankUI.h"
#include "cards/widgets/PlayerStatUI.h"
#include "economy/market/AuctionManager.h"
#include "economy/market/prices/AuctionGraphUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "team/recruit/compare/AuctionLineupViewBoxUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AuctionPlayerInfoUI)

using namespace Manage::Utility;

namespace {

/// What counts for a card's stats on the market: its base values, enchant level and rank, but no owner's training,
/// equipment and the like.
Bit32Flag MarketLayers() {
  // Each category switches on the bit with its own number. An own card that was trained thus shows
  // the same stats here as an untrained one of equal enchant level and rank, which keeps it
  // comparable with offers.
  Bit32Flag layers;
  for (StatusCategory layer : {StatusCategory::Base, StatusCategory::Enchant, StatusCategory::Rank})
    layers.Active(ToInt(layer));
  return layers;
}

}  // namespace

void AuctionPlayerInfoUI::Describe(Fields& f) {
  FIELDS(go_Player, go_PremiumGroup, go_NonRegister, card, uiAbility, uiPitchPosition, uiBatterPosition,
         playerPriceGraphUI, button_Favorite, button_FavoriteSelected, button_Recruit, button_Regist,
         button_RegistRecord, label_Price, label_RegistRecord, label_PremiumDesc, label_PremiumVal);
  METHOD(OnClickFavoriteSelect);
  METHOD(OnClickFavoriteClear);
  METHOD(OnClickRecruit);
  METHOD(OnClickRegistRecord);
  METHOD(OnClickRegist);
  METHOD(OnClickCompare);
  METHOD(OnClickLineupView);
}

void AuctionPlayerInfoUI::Apply(const Auction::DefaultInfo& offer, const Auction::WeeklyPrice& weeklyPrice) {
  playerInfo = offer;
  SetPlayerInfo(PlayerFactory::BuildNewCard(offer.playerID, offer.enchant, offer.rank), offer.price, weeklyPrice);
  // A sold-out offer is still shown in full, but can't be recruited.
  UIUtil::SetButtonEnable(button_Recruit, offer.count > 0);
}

void AuctionPlayerInfoUI::ApplyRegist(const Ptr<PlayerBase>& own, const Auction::WeeklyPrice& weeklyPrice) {
  // Describes the own card in the form of an offer, so that the favorite and compare buttons work
  // alike for both.
  playerInfo = {.playerID = own->playerID(), .enchant = own->playerEnchant, .rank = own->rank, .price = own->price};
  // Kept separately because playerInfo holds only player, enchant level, rank and price, which two
  // of the user's cards can share. Listing needs the exact card.
  uniqueID = own->uniqueID;
  SetPlayerInfo(own, own->price, weeklyPrice);
  UIUtil::SetButtonEnable(button_Regist, !GetNonMarketRegister(*own));
  SetPremiumInfo();
}

void AuctionPlayerInfoUI::SetPlayerInfo(const Ptr<PlayerBase>& player, int64_t price,
                                        const Auction::WeeklyPrice& weeklyPrice) {
  // No card means an empty panel with its buttons off, rather than the details of the previous
  // card.
  if (!player) return Reset();
  UIUtil::SetActive(go_Player, true);
  card->Apply(player);
  uiAbility->SetTypes(Unit::ListedStats(player->isPitcher()));
  uiAbility->Apply(player, MarketLayers());
  // The two position widgets get opposite conditions, so a pitcher fills the first and a batter
  // the second.
  Unit::FillIf(uiPitchPosition, player->isPitcher(), player);
  Unit::FillIf(uiBatterPosition, !player->isPitcher(), player);
  UIUtil::SetLabel(label_Price, price > 0 ? GetMoneyText(price) : "-");
  SetPriceGraph(weeklyPrice);
  // A card that may not be listed shows a notice in place of the price graph.
  bool isBarred = GetNonMarketRegister(*player);
  UIUtil::SetActive(go_NonRegister, isBarred);
  UIUtil::SetActive(playerPriceGraphUI, !isBarred);
  RefreshFavorite();
  Card::Utility::AllSetPlayerCardIconAtlas(object());
}

void AuctionPlayerInfoUI::SetPriceGraph(const Auction::WeeklyPrice& weeklyPrice) {
  // Today's entry is added to a copy. The caller's record stays as it was, so showing it twice
  // doesn't add today twice.
  Auction::WeeklyPrice week = weeklyPrice;
  week.AddAuctionInfo(week.todayInfo);
  playerPriceGraphUI->Apply(week);
}

void AuctionPlayerInfoUI::SetPremiumInfo() {
  constexpr StringId kPremiumListings{933155};
  // This is the number of extra listings: 5 shows as "+5", and 0 hides the whole group.
  int more = AuctionManager::Inst().premiumListings();
  UIUtil::SetActive(go_PremiumGroup, more != 0);
  UIUtil::SetLabel(label_PremiumDesc, GetStringFormat(kPremiumListings, more));
  UIUtil::SetLabel(label_PremiumVal, Format("+{0}", more));
}

void AuctionPlayerInfoUI::Reset() {
  playerInfo = {};
  uniqueID = 0;
  UIUtil::SetActive(go_Player, false);
  for (const Ref<Button>& button : {button_Recruit, button_Regist}) UIUtil::SetButtonEnable(button, false);
  // Both are hidden here, whereas RefreshFavorite always leaves one of them active.
  for (const Ref<Button>& button : {button_Favorite, button_FavoriteSelected}) UIUtil::SetActive(button, false);
}

void AuctionPlayerInfoUI::RefreshFavorite() {
  bool isFavorite = AuctionManager::Inst().IsFavorite(playerInfo.playerID);
  UIUtil::SetActive(button_Favorite, !isFavorite);
  UIUtil::SetActive(button_FavoriteSelected, isFavorite);
}

void AuctionPlayerInfoUI::SetRegistRecordButtonInfo(int registCount, int maxCount) {
  constexpr StringId kListings{933057};
  std::string most = std::to_string(maxCount);
  // Extra listings put the maximum in color tags, so with 3 of 15 only the 15 is highlighted.
  // Without them it is plain text.
  bool isRaised = AuctionManager::Inst().premiumListings() != 0;
  UIUtil::SetLabel(label_RegistRecord,
                   GetStringFormat(kListings, registCount, isRaised ? Format("[FFA000]{0}[-]", most) : most));
}

void AuctionPlayerInfoUI::OnClickFavoriteSelect() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // The callback comes first because RefreshFavorite asks AuctionManager for the state instead of
  // assuming that the change went through. If the manager's answer hasn't changed by then, the
  // buttons stay as they were.
  onSelectFavorite(playerInfo.playerID, true);
  RefreshFavorite();
}

void AuctionPlayerInfoUI::OnClickFavoriteClear() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onSelectFavorite(playerInfo.playerID, false);
  RefreshFavorite();
}

void AuctionPlayerInfoUI::OnClickRecruit() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Buying passes on the whole offer, as there is no own card with a unique id behind it.
  onClickRecruit(playerInfo);
}

void AuctionPlayerInfoUI::OnClickRegistRecord() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickRegistRecord();
}

void AuctionPlayerInfoUI::OnClickRegist() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickRegist(uniqueID);
}

void AuctionPlayerInfoUI::OnClickCompare() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // Comparing goes by the player alone; enchant level and rank aren't passed on.
  onClickCompare(playerInfo.playerID);
}

void AuctionPlayerInfoUI::OnClickLineupView() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  AuctionLineupViewBoxUI::Open();
}
