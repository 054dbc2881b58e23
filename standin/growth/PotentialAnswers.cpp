#include "cards/PlayerBase.h"
#include "cards/growth/ManagePotentialExpansionTBL.h"
#include "cards/growth/ManagePotentialFunctionTBL.h"
#include "cards/growth/ManagePotentialGradeStatTBL.h"
#include "cards/growth/ManagePotentialGradeTBL.h"
#include "cards/growth/ManagePotentialStatTBL.h"
#include "cards/growth/UpgradeUtility.h"
#include "standin/Answer.h"
#include "standin/growth/Bill.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/potential/PotentialCostTables.h"

using namespace StandIn;
namespace Growth = TeamManage::Upgrade::Utility;

namespace {

/// Returns why the card can't be used, or nothing. It has to be awakened; its potential has to be open if
/// `hasPotential` is true, and still closed if not.
std::optional<Net::GProtocol::PotentialRefusal> RefusalOfTarget(const User& user, int id, bool hasPotential) {
  using enum Net::GProtocol::PotentialRefusal;
  if (!user.cards.contains(id)) return NoSuchCard;
  const Card& card = user.cards.at(id);
  if (!card.isAwakened || (card.potentialGrade != 0) != hasPotential) return WrongState;
  return {};
}

/// A price in one kind of item.
struct Payment {
  Payment(const User& user, int itemID, int count) : itemID(itemID) { bill.Add(user, itemID, count); }

  auto money() const {
    return [this](PacketWriter& out) { out.Write(bill.gold, bill.cash); };
  }
  auto pieces() const {
    return [this](PacketWriter& out) {
      for (auto [stackID, count] : bill.piecesOfStack) out.Write(stackID, itemID, count);
      if (bill.piecesOfStack.empty()) out.Write(0, 0, 0);
    };
  }

  int itemID;
  Bill bill;
};

/// Picks a random grade by the table's rates; a special kind of card never gets less than its default grade.
PotentialGrade DrawGrade(Peers& peers, const Card& card) {
  bool isSpecial = ManagePotentialFunctionTBL::IsContainsKind(card.Build()->cardKind());
  PotentialGrade lowest = isSpecial ? ManagePotentialGradeTBL::GetSpecialDefaultGrade() : PotentialGrade::None;
  auto rows = ManagePotentialGradeTBL::FindRows([&](const auto& row) { return !row.isSpecial && row.grade >= lowest; });
  int total = 0;
  for (const PotentialGradeData* row : rows) total += row->rate;
  if (total < 1) throw GameError("there is no potential grade to draw");
  int roll = peers.Roll(total);
  return (*std::ranges::find_if(rows, [&](const auto* row) { return (roll -= row->rate) < 0; }))->grade;
}

/// Opens one step of potential in each stat of the card's role, and the other steps of the card's grade in random
/// stats. None of them has grown yet.
void DealSteps(Peers& peers, Card& card) {
  bool isPitcher = card.Build()->isPitcher();
  int slots = ManagePotentialGradeStatTBL::GetSlotMax(isPitcher);
  const PotentialGradeData* grade = ManagePotentialGradeTBL::GetData(PotentialGrade(card.potentialGrade));
  std::vector<Card::Potential*> stats;
  for (PlayerAddStat stat : Growth::RoleStats(isPitcher)) {
    Card::Potential& steps = card.potential[ToInt(stat)];
    steps = {.open = 1, .extra = steps.extra};
    stats.push_back(&steps);
  }
  for (int left = grade ? grade->statSlot - Count(stats) : 0; left > 0; --left) {
    std::erase_if(stats, [&](const Card::Potential* steps) { return steps->open + steps->extra >= slots; });
    if (!stats.empty()) ++stats[peers.Roll(Count(stats))]->open;
  }
}

void DealAnew(Peers& peers, Card& card) {
  card.potential.clear();
  card.potentialGrade = ToInt(DrawGrade(peers, card));
  DealSteps(peers, card);
}

auto OpenSteps(const Card& card) {
  return [&card](PacketWriter& out) { card.WriteSteps(out, &Card::Potential::open); };
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_AWAKE_POTENTIAL_OPEN) {
  int id = in.ReadInt32();
  if (auto refusal = RefusalOfTarget(session.user(), id, false)) return session.Reply(*refusal);
  Card& card = session.user().cards.at(id);
  DealAnew(session.peers(), card);
  session.Reply(kOK, id, card.potentialGrade, OpenSteps(card));
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_AWAKE_POTENTIAL_CHANGE) {
  using enum Net::GProtocol::PotentialRefusal;
  User& user = session.user();
  int id = in.ReadInt32();
  if (auto refusal = RefusalOfTarget(user, id, true)) return session.Reply(*refusal);
  if (ManagePotentialGradeChangeTBL::Rows().empty()) return session.Reply(NotOffered);
  Payment paid(user, ManagePotentialGradeChangeTBL::GetItemTID(), ManagePotentialGradeChangeTBL::GetItemCount());
  if (!paid.bill.TakeFrom(user)) return session.Reply(NotPaid);

  Card& card = user.cards.at(id);
  DealAnew(session.peers(), card);
  session.Reply(kOK, id, card.potentialGrade, paid.money(), OpenSteps(card), paid.pieces());
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_AWAKE_POTENTIAL_REFRESH) {
  using enum Net::GProtocol::PotentialRefusal;
  User& user = session.user();
  int id = in.ReadInt32();
  if (auto refusal = RefusalOfTarget(user, id, true)) return session.Reply(*refusal);
  Card& card = user.cards.at(id);
  auto* cost = ManagePotentialRefreshTBL::GetData(card.Build()->cardKind(), PotentialGrade(card.potentialGrade));
  if (!cost) return session.Reply(NotOffered);
  Payment paid(user, cost->needItemID, cost->needItemCount);
  if (!paid.bill.TakeFrom(user)) return session.Reply(NotPaid);

  DealSteps(session.peers(), card);
  session.Reply(kOK, id, card.potentialGrade, OpenSteps(card), paid.pieces());
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_AWAKE_POTENTIAL_GROWUP) {
  using enum Net::GProtocol::PotentialRefusal;
  User& user = session.user();
  int id = in.ReadInt32();
  uint8_t stat = in.ReadByte();
  if (auto refusal = RefusalOfTarget(user, id, true)) return session.Reply(*refusal);
  Card& card = user.cards.at(id);
  if (!card.potential.contains(stat)) return session.Reply(WrongState);
  Card::Potential& steps = card.potential.at(stat);
  if (steps.grown >= steps.open + steps.extra) return session.Reply(WrongState);
  const PotentialStatData* step = ManagePotentialStatTBL::GetData(steps.grown + 1);
  if (!step) return session.Reply(NotOffered);
  int discount = session.peers().growthEvents[GrowthEvent::PotentialGrowUp];
  Payment paid(user, step->itemTID, Growth::Discounted(step->itemCount, discount));
  if (!paid.bill.TakeFrom(user)) return session.Reply(NotPaid);

  steps.grown = session.peers().Roll(Growth::BASE_PERCENTILE) < step->rate ? steps.grown + 1 : 0;
  session.Reply(kOK, id, stat, uint8_t(steps.grown - steps.grownExtra()), steps.extra, steps.grownExtra(), paid.money(),
                paid.pieces());
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_AWAKE_POTENTIAL_EXPAND) {
  using enum Net::GProtocol::PotentialRefusal;
  User& user = session.user();
  int id = in.ReadInt32();
  uint8_t stat = in.ReadByte();
  if (auto refusal = RefusalOfTarget(user, id, true)) return session.Reply(*refusal);
  Card& card = user.cards.at(id);
  if (!card.potential.contains(stat)) return session.Reply(WrongState);
  Card::Potential& steps = card.potential.at(stat);
  const PotentialExpansionData* terms = ManagePotentialExpansionTBL::GetData(PlayerAddStat(stat), steps.open);
  if (!terms || steps.extra >= terms->ableCount) return session.Reply(WrongState);
  Payment paid(user, terms->needItemID, terms->needItemCount);
  if (!paid.bill.TakeFrom(user)) return session.Reply(NotPaid);

  ++steps.extra;
  session.Reply(kOK, id, stat, steps.extra, steps.grownExtra(), paid.pieces());
}
