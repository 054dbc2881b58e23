/*
 * Awakens a card of the highest rank in two requests. The first one feeds cards and items to it
 * until its awakening experience is full; the second one uses up a manager and a coach, each
 * either the user's own or hired for a price. Both test the target with RefusalOfTarget and make
 * all their checks before they change anything, so a refused request costs nothing.
 */
#include "cards/PlayerEnums.h"
#include "cards/staff/StaffTBL.h"
#include "standin/Answer.h"
#include "standin/deeds/Deeds.h"
#include "standin/growth/Bill.h"
#include "standin/growth/Materials.h"
#include "team/growth/awakening/ManageAwakeStepTBL.h"
#include "team/growth/awakening/PlayerAwakeningUI.h"
#include "team/growth/messages/GrowthMessages.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

namespace {

// A template, because each request has its own refusal type with these same names. An empty result
// means that the card may be awakened.
template <class Refusal>
std::optional<Refusal> RefusalOfTarget(const User& user, int id) {
  if (!user.cards.contains(id)) return Refusal::NoSuchPlayer;
  const Card& card = user.cards.at(id);
  if (card.isAwakened) return Refusal::Awakened;
  return card.rank != kMaxRank ? std::optional(Refusal::LowRank) : std::nullopt;
}

bool IsSpareStaff(const User& user, int id, bool asManager, int grade) {
  // The qualifier is needed because this function's own name hides the one in StandIn. That call
  // also makes sure that the ID exists before at() is used.
  if (!StandIn::IsSpareStaff(user, id)) return false;
  const StaffData* row = StaffTBL::Find(user.staff.at(id).staffID);
  // Everybody who is not a manager passes as a coach, so one person can't fill both places. The
  // grade must match exactly; a higher one is refused.
  return row && row->grade == grade && (row->position == Staff::Position::Manager) == asManager;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_AWAKE_EXP) {
  using enum Net::GProtocol::AwakeExpRefusal;
  constexpr auto kItems = ITEM_EFFECT_CATEGORY::AwakeningEXPItem;
  User& user = session.user();
  int id = in.ReadInt32();
  int64_t shownNeed = in.ReadInt64(), shownExp = in.ReadInt64();
  Materials materials = Materials::Read(in);

  if (auto refusal = RefusalOfTarget<Net::GProtocol::AwakeExpRefusal>(user, id)) return session.Reply(*refusal);
  Card& card = user.cards.at(id);
  Card::Experience& exp = card.awakeningExp;
  if (exp.isFull()) return session.Reply(Full);
  auto hasRank = [&](int material) { return user.cards.at(material).rank > 0; };
  // AreSpare() must come first, as it proves that the user owns the cards which hasRank then looks
  // up.
  if (!materials.AreSpare(user, id, kItems) || !std::ranges::all_of(materials.cards, hasRank))
    return session.Reply(BadMaterial);
  if (materials.count() < 1 || materials.count() > PlayerAwakeningUI::SRC_MAX) return session.Reply(BadNumber);
  // The first feeding fixes the goal at the card's price of that time. Later feedings keep it,
  // even if the price has changed.
  int64_t needed = exp.needed > 0 ? exp.needed : card.price;
  // The division rounds down: 155 experience with a 10 % event gives 170, not 171. The client has
  // to arrive at the same number to pass the next check.
  int64_t gain = materials.ExpFor(user) * (100 + session.peers().growthEvents[GrowthEvent::AwakeningExp]) / 100;
  if (shownNeed != needed || shownExp != gain) return session.Reply(PricesDiffer);

  // Surplus is lost: with 900 of 1000 gained, a gain of 300 ends at 1000.
  exp = {needed, std::min(exp.gained + gain, needed)};
  auto consumed = [&](PacketWriter& out, int material) { out.Write(material, user.cards.at(material).price); };
  auto pieces = [&](PacketWriter& out, Materials::Pieces used) {
    out.Write(used.stackID, user.items.at(used.stackID).itemID, used.count);
  };
  // The reply comes before TakeFrom(), because its writers look up prices and item IDs of cards
  // and stacks that are about to go.
  session.Reply(kOK, card.price, exp.gained, Counted<uint8_t>(materials.cards, consumed),
                Counted<uint8_t>(materials.items, pieces));
  materials.TakeFrom(user, kItems);
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_AWAKE) {
  using enum Net::GProtocol::AwakeRefusal;
  User& user = session.user();
  const GrowthEvents& events = session.peers().growthEvents;
  int id, managerID, coachID;
  bool hiresManager, hiresCoach;
  in.Into(id, managerID, coachID, hiresManager, hiresCoach);

  if (auto refusal = RefusalOfTarget<Net::GProtocol::AwakeRefusal>(user, id)) return session.Reply(*refusal);
  Card& card = user.cards.at(id);
  if (!card.awakeningExp.isFull()) return session.Reply(NotFull);
  AwakeningStaffTerms manager = ManageAwakeStepTBL::GetManagerTerms(events[GrowthEvent::AwakeningManager]);
  AwakeningStaffTerms coach = ManageAwakeStepTBL::GetCoachTerms(events[GrowthEvent::AwakeningCoach]);
  // Whoever hires must send 0 as the ID; otherwise it must name a spare manager of the right
  // grade.
  if (hiresManager ? managerID != 0 : !IsSpareStaff(user, managerID, true, manager.grade))
    return session.Reply(BadManager);
  if (hiresCoach ? coachID != 0 : !IsSpareStaff(user, coachID, false, coach.grade)) return session.Reply(BadCoach);
  Bill bill;
  if (hiresManager) bill.Add(user, manager.itemID, manager.cost());
  if (hiresCoach) bill.Add(user, coach.itemID, coach.cost());
  // Both prices are on one bill, so the user pays for both or for nothing. With two people of
  // their own the bill is empty and always passes.
  if (!bill.TakeFrom(user)) return session.Reply(NotPaid);

  user.staff.erase(managerID);
  user.staff.erase(coachID);
  Did(user, Deed::Awakening);
  card.isAwakened = true;
  auto pieces = [](PacketWriter& out, const auto& used) { out.Write(used.first, used.second); };
  session.Reply(kOK, id, managerID, coachID, bill.gold, bill.cash, Counted<uint8_t>(bill.piecesOfStack, pieces));
}
