#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/staff/StaffManager.h"
#include "standin/shop/Catalogue.h"
#include "team/growth/awakening/ManageAwakeStepTBL.h"
#include "team/growth/materials/RulePlayerExpTBL.h"
#include "team/growth/messages/GrowthMessages.h"

using namespace Net::GProtocol;

namespace {

constexpr int kStone = 249;

bool HasAwakeningExp(const PlayerBase& card) { return card.Get_AwakeningEXP() >= card.Get_AwakeningRequiredEXP(); }

void GiveStone(Fan& fan, PlayerBase& card) {
  fan.Stock(kStone);
  // To be awakened, a card needs experience, which these stones bring. Until the first one is paid, the required amount
  // depends on the card's price.
  if (card.Get_AwakeningEXP() == 0) card.Set_AwakeningRequiredEXP(card.price);
  Fan::Must(OnSend_R_TEAMCARD_AWAKE_EXP(card.uniqueID, card.Get_AwakeningRequiredEXP(),
                                        RulePlayerExpTBL::ExpOfItem(kStone), {}, {{kStone, 1}}));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_AWAKE_EXP);
  int64_t price, exp;
  Fan::Must(OnRecv_A_TEAMCARD_AWAKE_EXP(in, price, exp));
  card.Set_AwakeningEXP(exp);
}

std::optional<Purchase::Offer> FindStone(Fan& fan) {
  Ptr<PlayerBase> card = fan.Favourite();
  if (!card || !card->isAwakenable() || HasAwakeningExp(*card)) return {};
  return Purchase::Offer::ForFavourite(Fan::ShelfOf(kStone).price, [&fan, card] { GiveStone(fan, *card); });
}

/// Finds a member of the staff with the required grade whom the fan can spare; returns the id, or 0.
int SpareOf(const StaffManager::Staffs& staff, const AwakeningStaffTerms& terms) {
  const auto* spare = FindIf(staff, [&](const auto& each) { return each->grade() == terms.grade && !each->isLock; });
  return spare ? (*spare)->uniqueID : 0;
}

/// Awakens the favourite card. That takes a manager and a coach; those whom the fan lacks are hired for diamonds.
void Awaken(Fan& fan) {
  Ptr<PlayerBase> card = fan.Favourite();
  if (!card || !card->isAwakenable() || !HasAwakeningExp(*card)) return;
  AwakeningStaffTerms managerTerms = ManageAwakeStepTBL::GetManagerTerms(0),
                      coachTerms = ManageAwakeStepTBL::GetCoachTerms(0);
  int manager = SpareOf(StaffManager::Inst().GetNonRosterManagers(), managerTerms),
      coach = SpareOf(StaffManager::Inst().GetNonRosterCoachs(), coachTerms);
  int cost = (manager ? 0 : managerTerms.cost()) + (coach ? 0 : coachTerms.cost());
  if (fan.peers.user.cash < cost) return;
  Fan::Must(OnSend_R_TEAMCARD_AWAKE(card->uniqueID, manager, coach, manager == 0, coach == 0));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAMCARD_AWAKE);
  CardChange change;
  Fan::Must(OnRecv_A_TEAMCARD_AWAKE(in, change));
  if (fan.firsts.DayOf("awakening")) fan.Used("second awakening");
  fan.Used("awakening");
}

const Purchase kStones(&FindStone);
const Habit kAwakening(Habit::Field, &Awaken);

}  // namespace
