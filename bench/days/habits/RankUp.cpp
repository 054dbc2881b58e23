#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/CardMessages.h"
#include "cards/staff/StaffManager.h"
#include "net/Refuse.h"
#include "standin/shop/Catalogue.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/rankup/RankUpModel.h"
#include "user/items/ItemTBL.h"

using namespace Net::GProtocol;

namespace {

constexpr int kRankStone = 209, kStaffPack = 231;

/// Raises the card's rank; without a player as material, a stone is used.
void RankUp(Fan& fan, const PlayerBase& card, const Ptr<PlayerBase>& player, const StaffBase& staff) {
  int playerID = player ? player->uniqueID : 0, stone = player ? 0 : fan.Stock(kRankStone);
  Fan::Must(OnSend_R_RANK_UP_ENCHANT(card.uniqueID, playerID, staff.uniqueID, stone, stone ? 1 : 0));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_RANK_UP_ENCHANT);
  CardChange change;
  if (Net::Result result = OnRecv_A_RANK_UP_ENCHANT(in, change); result != RankUpRefusal::Failed) {
    Fan::Must(result);
    fan.Used("rank-up");
  }
}

/// The cheapest player who can be used as material, or null.
Ptr<PlayerBase> SparePlayer(const RankUpModel& model) {
  CardList players = model.GetMaterialPlayers();
  std::erase_if(players, [](const auto& player) { return player->isLock; });
  return players.empty() ? nullptr : *std::ranges::min_element(players, {}, &PlayerBase::price);
}

/// Raises the rank of the favourite card, with the lowest member of the staff who is good enough; if there is none,
/// buys a pack that may contain one.
std::optional<Purchase::Offer> FindRank(Fan& fan) {
  Ptr<PlayerBase> card = fan.Favourite();
  if (!card || !card->isEnableRankup() || RankUpTerms::IsAtMaxRank(*card)) return {};
  RankUpModel model{.targetPlayer = card, .terms = RankUpTerms::Of(*card)};
  auto staff = model.GetMaterialStaffs();
  if (staff.empty())
    return Purchase::Offer::ForFavourite(StandIn::FindGoods(kStaffPack)->price, [&fan] { fan.Buy(kStaffPack); });
  bool takesStone = model.terms->AcceptsItem(ItemTBL::Find(kRankStone)->itemEffectValue);
  Ptr<PlayerBase> player = takesStone ? nullptr : SparePlayer(model);
  if (!takesStone && !player) return {};
  return Purchase::Offer::ForFavourite(
      player ? player->price : Fan::ShelfOf(kRankStone).price,
      [&fan, card, player, least = staff.back()] { RankUp(fan, *card, player, *least); });
}

/// Releases all spare staff but the best few.
void ReleaseStaff(Fan& fan) {
  constexpr int kKept = 10;
  auto spare = StaffManager::Inst().GetNonRosterStaffs();
  std::ranges::stable_sort(spare, std::greater(), &StaffBase::grade);
  std::vector<int> released;
  for (int i = kKept; i < Count(spare); ++i) released.push_back(spare[i]->uniqueID);
  if (released.empty()) return;
  Fan::Must(OnSend_R_TEAMSTAFF_RELEASE(released));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMSTAFF_RELEASE);
  std::vector<Ptr<StaffBase>> gone;
  Fan::Must(OnRecv_A_TEAMSTAFF_RELEASE(in, gone));
}

const Purchase kRanks(&FindRank);
const Habit kStaff(Habit::Grow, &ReleaseStaff);

}  // namespace
