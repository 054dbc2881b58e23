/*
 * Answers the four requests of a staff trade: the user gives cards of one kind and grade, may ask
 * once for other offers, and takes one. The deal is kept in the user's `Trades` between requests,
 * and its list of offers tells whether it is still open. The first request checks the cards, draws
 * the offers and stores the deal. A new draw replaces the offers on the same terms, and the choice
 * turns one into a card and empties the deal.
 */
#include "cards/staff/StaffTBL.h"
#include "standin/Answer.h"
#include "standin/deeds/Deeds.h"
#include "standin/trade/Trades.h"
#include "team/trade/staff/StaffTradeMessages.h"

namespace {

using namespace StandIn;
using StaffDeal = Trades::Staff;

// Managers match only the manager kind. Both other coaches match any other kind, so pitching and
// batting coaches can be traded together.
bool IsOfKind(const StaffData& row, uint8_t kind) {
  return (row.position == ::Staff::Position::Manager) == (Trade::StateType{kind} == Trade::StateType::Manager);
}

int KeyOf(const StaffDeal& deal) { return StaffTradeKey{Trade::StateType{deal.kind}, deal.grade}.key(); }

/// Rolls the grade of an offer. The user can raise the chance of one grade, which then has exactly the chance that they
/// were shown. The other grades share the rest as the table says.
int DrawGrade(Peers& peers, const StaffDeal& deal) {
  // The trade answer refuses a deal without this row before it draws, so a new caller has to check
  // that too.
  const StaffTradePerData& chances = *StaffTradePerTBL::Find(KeyOf(deal));
  const StaffTradeOptionData* option = StaffTradeOptionTBL::Find(KeyOf(deal));
  uint8_t raised = option ? option->increaseGrade : 0;
  // With a table chance of 30 and 10 added, the rolls 0 to 39 give the raised grade.
  if (option && peers.Roll(100) < WholePercent(chances.ChanceOf(raised)) + deal.addedChance) return raised;
  std::vector<int> weights;
  // The raised grade has had its roll above, so it weighs 0 here. It keeps its place in the list
  // because the drawn index is used on `ownGradeProb()` below. With chances of 50, 30 and 20 and
  // the second raised, the others share the rest 50 to 20.
  for (auto [grade, chance] : chances.ownGradeProb()) weights.push_back(grade == raised ? 0 : TruncToInt(chance));
  std::optional<int> drawn = DrawByWeight(peers, weights);
  // Nothing is drawn if no other grade has any weight.
  return drawn ? chances.ownGradeProb()[*drawn].grade : raised;
}

using People = std::vector<StandIn::StaffCard>;

/// Removes these people from the rows, unless nobody would be left.
void LeaveOut(const People& people, std::vector<const StaffData*>& rows) {
  // Filters a copy, so that the rows survive if the filter would remove the last one.
  auto others = rows;
  std::erase_if(others, [&](const StaffData* row) {
    return std::ranges::count(people, row->staffID, &StandIn::StaffCard::staffID) > 0;
  });
  if (!others.empty()) rows = others;
}

/// Picks at random whom the user is offered: nobody twice and, if possible, nobody whom they have just given away or
/// been offered before.
People DrawOffers(Peers& peers, const StaffDeal& deal, int count) {
  People offers;
  for (; count > 0; --count) {
    // The capture rolls the grade once per offer. A roll inside the body would compare each row
    // with a different grade.
    auto rows = StaffTBL::FindRows([&, grade = DrawGrade(peers, deal)](const StaffData& row) {
      return row.grade == grade && row.usable && IsOfKind(row, deal.kind);
    });
    // The order sets the priority, since a filter that would leave nobody is skipped. If A is
    // already drawn and B was given, the first pass leaves B and the second can't remove it.
    // `deal.offers` still holds the earlier offers here.
    for (const People* people : {&std::as_const(offers), &deal.given, &deal.offers}) LeaveOut(*people, rows);
    // A grade without a fitting row uses up its turn, so there can be fewer offers than `count`,
    // or none.
    if (!rows.empty()) offers.push_back(NewStaffCard(peers, *rows[peers.Roll(Count(rows))]));
  }
  return offers;
}

uint8_t GradeOf(const StandIn::StaffCard& card) {
  return StaffTBL::Find(card.staffID) ? StaffTBL::Find(card.staffID)->grade : 0;
}

// The writer refers to the deal, which must live until the reply is written. Cards come first,
// then the bonuses of all cards in one list, tied to their card by an index from 1: cards with one
// and two bonuses give 1, 2, 2.
auto OffersOf(const StaffDeal& deal) {
  return [&deal](PacketWriter& out) {
    size_t lines = 0;
    out.WriteCount<uint8_t>(deal.offers.size());
    for (int index = 0; const auto& card : deal.offers) {
      out.Write(++index, card.staffID, GradeOf(card), card.playStyle, Zeros(2));
      lines += card.bonuses.size();
    }
    out.WriteCount<uint8_t>(lines);
    for (int index = 1; const auto& card : deal.offers) {
      for (auto [stat, value] : card.bonuses) out.Write(index, card.staffID, stat, value);
      ++index;
    }
  };
}

// The id must be one of the user's cards, or `at` throws.
bool IsInUse(const User& user, int id) {
  return user.staff.at(id).isLock ||
         std::ranges::any_of(user.staffLineups, [&](const auto& lineup) { return Contains(lineup, id); });
}

}  // namespace

// Every refusal comes before the first change to the user, so a refused trade costs neither gold
// nor cards.
ANSWER(PROTOCOL_TYPE::R_TEAMSTAFF_TRADE) {
  using enum Net::GProtocol::StaffTradeRefusal;
  User& user = session.user();
  std::vector<int> ids = in.ReadIDs();
  std::vector<uint8_t> steps = in.ReadList([&] { return in.ReadByte(); });
  int64_t cost = in.ReadInt64();
  StaffDeal deal;
  deal.kind = in.ReadByte();
  auto refuse = [&](Net::GProtocol::StaffTradeRefusal why) { session.Reply(why); };

  const StaffTradeCountData* terms = StaffTradeCountTBL::GetOfferData(Trade::StateType{deal.kind}, Count(ids));
  if (!user.Of<Trades>().staff.offers.empty()) return refuse(OffersPending);
  // A card named twice would count as two but be erased once.
  if (!terms || !AreDistinct(ids)) return refuse(WrongNumber);
  for (int id : ids) {
    const StaffData* row = user.staff.contains(id) ? StaffTBL::Find(user.staff.at(id).staffID) : nullptr;
    if (!row) return refuse(NoSuchCard);
    if (IsInUse(user, id)) return refuse(InUse);
    // The first card sets the grade that the others must have.
    if (id == ids.front()) deal.grade = row->grade;
    if (row->grade != deal.grade || !IsOfKind(*row, deal.kind)) return refuse(NotOneKind);
    deal.given.push_back(user.staff.at(id));
  }
  if (!StaffTradePerTBL::Find(KeyOf(deal))) return refuse(NotOneKind);

  StaffTradeOptionData::Purchases bought{};
  // The copy below doesn't check sizes, so the number of steps must fit the array exactly.
  if (steps.size() != bought.size()) return refuse(WrongSteps);
  std::ranges::copy(steps, bought.begin());
  const StaffTradeOptionData* found = StaffTradeOptionTBL::Find(KeyOf(deal));
  StaffTradeOptionData option = found ? *found : StaffTradeOptionData{};
  deal.addedChance = option.AddedChance(bought);
  // The cost in the request must equal the one worked out from the steps, so it can be charged as
  // it is.
  if (deal.addedChance > WholePercent(option.maxProb) || cost != option.CostOf(bought)) return refuse(WrongSteps);
  if (user.gold < cost) return refuse(NotPaid);

  deal.offers = DrawOffers(session.peers(), deal, terms->resultCount);
  if (deal.offers.empty()) return refuse(NotOneKind);
  user.gold -= cost;
  for (int id : ids) user.staff.erase(id);
  Did(user, Deed::Trade);
  // Keeps the given cards and the added chance too, because a new draw needs them.
  user.Of<Trades>().staff = deal;
  session.Reply(kOK, OffersOf(deal), Counted<uint8_t>(ids), user.gold, user.cash, deal.kind);
}

// The terms depend on how many offers are open, not on how many cards were given.
ANSWER(PROTOCOL_TYPE::R_TEAMSTAFF_TRADE_REOFFER) {
  using enum Net::GProtocol::StaffReOfferRefusal;
  User& user = session.user();
  StaffDeal& deal = user.Of<Trades>().staff;
  const auto* terms = StaffTradeCountTBL::GetReofferData(Trade::StateType{deal.kind}, Count(deal.offers));
  if (!terms || deal.isReOffered) return session.Reply(NoNewOffers);
  // A reference, so that the payment reaches the user's own cash or gold.
  int64_t& purse = terms->reofferCostType == StaffTradeCountData::CostType::Cash ? user.cash : user.gold;
  if (in.ReadInt64() != terms->reofferCost || purse < terms->reofferCost) return session.Reply(NotPaid);
  purse -= terms->reofferCost;
  deal.isReOffered = true;
  // The old offers are replaced only after the draw, which needs them to avoid the same people.
  deal.offers = DrawOffers(session.peers(), deal, terms->reofferResultCount);
  session.Reply(kOK, OffersOf(deal), user.gold, user.cash);
}

ANSWER(PROTOCOL_TYPE::R_TEAMSTAFF_TRADE_SELECT) {
  using enum Net::GProtocol::StaffSelectRefusal;
  User& user = session.user();
  StaffDeal& deal = user.Of<Trades>().staff;
  int index = in.ReadInt32();
  if (!HasIndex(deal.offers, index - 1)) return session.Reply(deal.offers.empty() ? IsOver : NoSuchOffer);
  // A copy, because the offers are emptied before the reply uses the card.
  StandIn::StaffCard card = deal.offers[index - 1];
  card.uniqueID = user.NewUniqueID();
  user.staff[card.uniqueID] = card;
  // Without offers, the user can start another trade, and a repeated choice is answered with
  // `IsOver`.
  deal = {};
  auto line = [&](PacketWriter& out, const auto& bonus) { out.Write(card.uniqueID, bonus.stat, bonus.value); };
  session.Reply(kOK, index, card.staffID, card.uniqueID, GradeOf(card), card.playStyle, card.isLock,
                Counted<uint8_t>(card.bonuses, line));
}

ANSWER(PROTOCOL_TYPE::R_TEAMSTAFF_TRADE_CHECK) {
  const StaffDeal& deal = session.user().Of<Trades>().staff;
  session.Reply(kOK, deal.kind, deal.isReOffered, OffersOf(deal));
}
