#include "cards/rosters/Roster.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "modes/season/create/SeasonCreateConfirmBoxUI.h"
#include "team/roster/RosterUtility.h"
#include "tests/support/Road.h"
#include "tests/support/Tables.h"

namespace {

struct NewTeam : Road {
  explicit NewTeam(uint8_t club) {
    LoadTables();
    peers.user.StartTeam("Sluggers", club, 1);
    SignIn();
    UntilAnswered();
  }
  void TestBody() override {}
};

TEST(FirstSeason, SuitsTheTeamOfEveryClub) {
  constexpr int kClubs = 10;
  constexpr StringId kSuits{911243};
  for (int club = 1; club <= kClubs; ++club) {
    NewTeam team(club);
    int power = Manage::Utility::GetTeamPower(Roster::defRosterNo, true);
    StringId says =
        SeasonCreateConfirmBoxUI::Recommendation(power, SeasonSettingDifficultTBL::Find(1)->recommendTeamPower);
    EXPECT_EQ(says.value, kSuits.value) << "club " << club << " with a power of " << power;
  }
}

}  // namespace
