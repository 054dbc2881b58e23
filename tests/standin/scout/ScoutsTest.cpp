#include "cards/PlayerFactory.h"
#include "standin/scout/Scouts.h"
#include "team/recruit/scouting/ScoutTables.h"
#include "tests/support/Tables.h"

using namespace StandIn;

TEST(Scout, FindsBetterPlayersTheMoreHeCosts) {
  constexpr int kTrips = 50, kDearest = 2;
  LoadTables();
  Peers peers;
  auto average = [&](const ManageScoutSendData& scout) {
    double sum = 0;
    int count = 0;
    for (int trip = 0; trip < kTrips; ++trip) {
      for (const Scouts::Found& found : DrawFound(peers, scout, {})) {
        sum += PlayerFactory::BuildNewCardEnchant(found.playerID)->overall();
        ++count;
      }
    }
    return sum / count;
  };
  for (const ManageScoutSendData& scout : ManageScoutSendTBL::Rows()) {
    ManageScoutSendData forNothing = scout;
    forNothing.nSendCosts = 0;
    EXPECT_GT(average(scout), average(forNothing) + 3) << scout.nScoutKind;
  }
  EXPECT_GT(average(*ManageScoutSendTBL::GetData(kDearest)), 75);
}
