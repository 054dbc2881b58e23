/*
 * Hands in five grade 3 managers thirty times over and checks that no staff ID appears twice among
 * those given and those offered.
 */
#include "cards/staff/StaffTBL.h"
#include "standin/Answer.h"
#include "standin/trade/Trades.h"
#include "tests/support/Caller.h"
#include "tests/support/Tables.h"

using namespace StandIn;

TEST(StaffTrade, NobodyIsOfferedTwiceOrGivenBack) {
  constexpr uint8_t kManagers = 1, kSteps = 3;
  constexpr int kGrade = 3, kGiven = 5;
  LoadTables();
  Peers peers;
  Caller caller(peers.game.port(), [&] { peers.Poll(); });
  peers.user.FieldTeam("Traders", 1, 1);
  peers.game.session().SignIn(peers.user);
  for (int trade = 0; trade < 30; ++trade) {
    SCOPED_TRACE(trade);
    User& user = peers.users.Edit(peers.user.userKey);
    std::vector<int> given, people;
    for (const StaffData& row : StaffTBL::Rows()) {
      // Stops adding after five matches, so each round hands in the first five matching rows of
      // the table.
      if (row.grade != kGrade || row.position != ::Staff::Position::Manager || Count(given) == kGiven) continue;
      given.push_back(user.NewUniqueID());
      user.staff[given.back()] = {.uniqueID = given.back(), .staffID = row.staffID};
      people.push_back(row.staffID);
    }
    PacketRead in = caller.Ask(PROTOCOL_TYPE::R_TEAMSTAFF_TRADE, Counted<uint8_t>(given), kSteps, Zeros(kSteps),
                               /*cost*/ int64_t{0}, kManagers);
    ASSERT_EQ(in.ReadByte(), 0);
    // Taking the offers out leaves an empty trade behind, so the next round cannot count them
    // again.
    for (const StaffCard& card : std::exchange(user.Of<Trades>().staff, {}).offers) people.push_back(card.staffID);
    // Without this, an answer with no offers would pass the check for duplicates.
    EXPECT_GT(Count(people), kGiven);
    std::ranges::sort(people);
    EXPECT_EQ(std::ranges::adjacent_find(people), people.end());
  }
}
