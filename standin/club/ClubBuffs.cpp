#include "standin/club/ClubBuffs.h"

#include "social/club/members/ClubAuthorityTBL.h"
#include "standin/Answer.h"
#include "standin/buffs/Benefits.h"
#include "standin/club/Clubs.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/shop/Catalogue.h"
#include "user/items/ClubBuffTBL.h"
#include "user/items/ItemTBL.h"

KEPT_IN_COMMON(ClubBuffs)

namespace StandIn {
namespace {

Benefit BenefitOf(ClubBuffType type) {
  using enum ClubBuffType;
  switch (type) {
    case Season_WinGold:
      return Benefit::SeasonWinGold;
    case Season_RewardGold:
      return Benefit::SeasonPlayGold;
    case Season_MVPGold:
      return Benefit::SeasonMvpGold;
    case Versus_WinGold:
    case Versus_RewardGold:
      return Benefit::VersusGold;
    case TVersus_RewardGold:
      return Benefit::TurnVersusGold;
    case Homerun_RewardGold:
      return Benefit::HomerunGold;
    case Auction_Fees:
      return Benefit::MarketFee;
    default:
      return Benefit::Max;
  }
}

/// Of two buffs of one kind only the first counts, because the client shows only that one.
const Promise clubBuffs([](const Peers& peers, const User& user, Benefit benefit) {
  if (user.clubKey == 0) return 0;
  for (const auto& [place, slot] : BuffsOf(peers.users, user.clubKey).slots) {
    const ClubBuffData* buff = ClubBuffTBL::Find(slot.buffID);
    if (buff && BenefitOf(buff->buffType) == benefit) return buff->buffValue;
  }
  return 0;
});

const ClubBuffData* BuffIn(const Goods& goods) {
  const ItemTBLData* item = goods.category == GoodsCategory::Club ? ItemTBL::Find(goods.itemID) : nullptr;
  return item ? ClubBuffTBL::Find(item->itemEffectValue) : nullptr;
}

}  // namespace

int ClubLevelFor(const Goods& goods) {
  const ClubBuffData* buff = BuffIn(goods);
  return buff ? buff->needLevel : 0;
}

std::optional<::Club::BuffRefusal> BuyForClub(Users& users, const User& user, int claimedRank, const Goods& goods,
                                              const Offer& offer) {
  using enum ::Club::BuffRefusal;
  const Club* club = FindClub(users, user.clubKey);
  const ClubMember* member = club ? club->Find(user.userKey) : nullptr;
  const ClubBuffData* buff = BuffIn(goods);
  if (!member) return NoRight;
  if (ToInt(member->rank) != claimedRank) return RankOutOfDate;
  if (!ClubAuthorityTBL::IsAuthority(member->rank, ClubAuthority::isModifyBuff)) return NoRight;
  if (!buff || offer.count <= 0) return NotOnSale;
  if (club->level() < buff->needLevel) return LevelTooLow;
  if (club->points < offer.price) return TooFewPoints;
  EditClub(users, user.clubKey).points -= offer.price;
  EditBuffs(users, user.clubKey).owned[buff->uID] += offer.count;
  return {};
}

int SecondsLeft(const ClubBuffs::Slot& slot) {
  return std::max(0, static_cast<int>((slot.ends - DateTime::UtcNow()).totalSeconds()));
}

ClubBuffs BuffsOf(const Users& users, int clubKey) {
  const ClubBuffs* kept = users.CommonsOf<ClubBuffs>().Find(clubKey);
  ClubBuffs buffs = kept ? *kept : ClubBuffs();
  std::erase_if(buffs.slots, [](const auto& slot) { return SecondsLeft(slot.second) == 0; });
  return buffs;
}

ClubBuffs& EditBuffs(Users& users, int clubKey) {
  ClubBuffs running = BuffsOf(users, clubKey);
  return users.CommonsOf<ClubBuffs>().Edit(clubKey) = std::move(running);
}

std::function<void(PacketWriter&)> SlotsOf(const Users& users, int clubKey, bool withTime) {
  return [buffs = BuffsOf(users, clubKey), withTime](PacketWriter& out) {
    constexpr int kSlots = 5;
    for (int place = 0; place < kSlots; ++place) {
      auto slot = buffs.slots.find(place);
      bool isEmpty = slot == buffs.slots.end();
      out.Write(isEmpty ? 0 : slot->second.buffID);
      if (withTime) out.Write(isEmpty ? 0 : SecondsLeft(slot->second));
    }
  };
}

}  // namespace StandIn
