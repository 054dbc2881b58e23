/*
 * Values an item in gold by opening it for a signed-in user and adding up what the account then
 * holds. WorthOf answers from its cache, from a price or through Open, which runs PickTheBest and
 * then Appraise on each batch. Appraise calls WorthOf for the items left over, so nested packs are
 * opened recursively. All of these calls share one user, whose belongings each batch wipes.
 */
#include "tests/support/Buyer.h"

#include "cards/equipment/EquipListTBL.h"
#include "cards/staff/StaffTBL.h"
#include "standin/packs/Packs.h"
#include "standin/packs/SelectDrafts.h"
#include "standin/pieces/DailyExchange.h"
#include "standin/pieces/Pieces.h"
#include "team/growth/materials/RulePlayerExpTBL.h"
#include "team/inventory/ManageStaffReleaseTBL.h"
#include "tests/support/Circle.h"
#include "tests/support/Tables.h"
#include "user/items/ItemTBL.h"

void Buyer::ExpectFair(double price, double worth, double mostBack) {
  constexpr double kTooDear = 1.5;
  // A price of 24,000 for a worth of 20,000 is recorded as 120, and passes because it is at most
  // 30,000.
  testing::Test::RecordProperty("price_of_100", TruncToInt(100 * price / worth));
  EXPECT_LE(price, kTooDear * worth) << "too dear";
  EXPECT_LE(worth, mostBack * price) << "too cheap";
}

Buyer::Buyer() {
  LoadTables();
  peers.user.FieldTeam("Buyers", 1, 1);
  peers.game.session().SignIn(peers.user);
}

double Buyer::WorthOf(int itemID) {
  constexpr int kGold = 1, kMileage = 3, kGoldForAMile = 100;
  if (itemID == kGold) return 1;
  if (itemID == kMileage) return kGoldForAMile;
  if (known_.contains(itemID)) return known_[itemID];
  using enum ITEM_EFFECT_CATEGORY;
  bool givesExperience =
      Contains(std::array{EnchantEXPItem, AwakeningEXPItem}, ItemTBL::GetData(itemID)->effectCategory());
  double price = givesExperience ? double(RulePlayerExpTBL::ExpOfItem(itemID)) : Circle::PriceOf(itemID);
  // The value is cached only once Open has returned, so the recursion ends only if no item leads
  // back to itself.
  return known_[itemID] = StandIn::IsOpened(itemID) ? Open(itemID) : price;
}

/// Opens the item 40 times on each of ten days, and returns what one is worth on average.
double Buyer::Open(int itemID) {
  constexpr int kAtOnce = 40, kTimes = 10;
  double sum = 0;
  for (int time = 0; time < kTimes; ++time) {
    peers.Transact("opening", [&] {
      StandIn::User& user = peers.user;
      // Starts from nothing, so that Appraise counts only what this batch brought.
      user.gold = user.cash = user.mileage = user.trainingPoints = 0;
      user.cards.clear();
      user.staff.clear();
      user.items.clear();
      user.equipment.clear();
      user.staffRoom = kAtOnce;
      user.Of<StandIn::Pieces>() = {};
      StandIn::OpenItem(peers.game.session(), itemID, kAtOnce);
      PickTheBest();
    });
    caller_.Heard();
    sum += Appraise();
    // Some packs hold other cards every day.
    DateTime::MoveNow(TimeSpan::FromDays(1));
  }
  // Takes back the ten daily steps at once, so that an Open nested in another leaves the outer
  // one's day unchanged.
  DateTime::MoveNow(TimeSpan::FromDays(-kTimes));
  return sum / kAtOnce / kTimes;
}

void Buyer::PickTheBest() {
  const auto& drafts = peers.user.Of<StandIn::SelectDrafts>().open;
  // The loop ends only because each pick takes a draft off this list, which is held by reference.
  // The choice is counted from 1: the dearest candidate at index 2 is picked as 3.
  while (!drafts.empty()) {
    const auto& candidates = drafts.front().candidates;
    StandIn::PickFromDraft(
        peers.game.session(),
        1 + int(std::ranges::max_element(candidates, {}, &StandIn::Card::price) - candidates.begin()));
  }
}

double Buyer::Appraise() {
  // The worth of equipment in gold, by grade.
  constexpr std::array kEquipment{1500, 3000, 6000, 12000, 24000, 50000};
  constexpr int kTrainingPoint = 20;
  // Copy what the user owns first: to learn an item's worth, `WorthOf` may open it, and that replaces all that they
  // own.
  const StandIn::Account owned = peers.user;
  double worth = double(owned.gold) + double(owned.cash) * Circle::kDiamond + double(owned.mileage) * WorthOf(3) +
                 owned.trainingPoints * kTrainingPoint;
  for (const auto& [id, card] : owned.cards) worth += kMarket * double(card.price);
  for (const auto& [id, card] : owned.staff)
    worth += ManageStaffReleaseTBL::GetData(StaffTBL::Find(card.staffID)->grade)->releaseReturn;
  for (const auto& [id, piece] : owned.equipment) worth += At(kEquipment, EquipListTBL::Find(piece.itemID)->grade - 1);
  // This reads the live user and not the copy, which works because nothing has been opened yet:
  // WorthOf(3) returns a constant. The loop over items, which may open some, has to stay after it.
  for (const auto& [playerID, held] : std::map(peers.user.Of<StandIn::Pieces>().ofPlayer)) {
    StandIn::DailyPlayer player = StandIn::DailyPlayer::Of(playerID);
    worth += held / player.pieces * (kMarket * double(player.card.price) - player.gold);
  }
  for (const auto& [id, item] : owned.items) worth += item.count * WorthOf(item.itemID);
  return worth;
}
