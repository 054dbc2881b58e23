#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/RosterManager.h"
#include "cards/rosters/TeamInfo.h"
#include "cards/staff/StaffDetailBoxUI.h"
#include "cards/staff/StaffManager.h"
#include "cards/staff/StaffUtility.h"
#include "cards/staff/widgets/StaffCardUI.h"
#include "match/actors/Player.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "match/core/loading/DataLoader.h"
#include "match/core/loading/TeamSections.h"
#include "net/PacketRead.h"
#include "net/PacketWriter.h"
#include "standin/match/MatchTeam.h"
#include "tests/support/GameTest.h"
#include "tests/support/GrowthRoad.h"
#include "tests/support/Tables.h"

namespace {

class StaffRoad : public GrowthRoad {
 protected:
  // The lineup holds a key into the user's staff, and a key of 0 means the slot is empty, so call
  // this only for a filled slot.
  StandIn::StaffCard& Post(int slot) { return peers.user.staff[peers.user.staffLineups[0][slot]]; }
  static Roster& roster() { return *RosterManager::Inst().FindRoster(1); }

  /// The user's team as the stand-in sends it and the loader builds it.
  Ptr<Match::TeamInfo> Fielded() {
    auto team = StandIn::MatchTeam::OfUser(peers.user, 1, true, 0);
    PacketWriter out;
    // Staff and their stats share one buffer without a break between them, so they must be read
    // back in the order they were written. The second read fills in the staff made by the first.
    team.WriteStaff(out);
    team.WriteStaffStats(out);
    PacketRead in(out.body());
    Match::xTeamLoadData data{.userID = 1, .teamID = team.teamID};
    data.staffs = Net::GProtocol::OnRead_A_STAFF_INFO(in);
    Net::GProtocol::OnRead_A_STAFF_STAT(in, data.staffs);
    for (const StandIn::MatchPlayer& player : team.players) {
      data.players.push_back({.playerID = player.playerID,
                              .batter_pos = player.batterPosition,
                              .batter_idx = player.batterSlot,
                              .pitcher_pos = player.pitcherPosition,
                              .pitcher_idx = player.pitcherSlot});
      data.players.back().playStyle = PlayStyle{player.playStyle};
    }
    // Both sides field the same team. Only the user id differs, and the away side is the one
    // returned.
    Match::DataLoader loader{.awayTeamData = data, .homeTeamData = data};
    loader.homeTeamData.userID = 2;
    Match::DataManager match(Match::GameMode{});
    EXPECT_TRUE(loader.ApplyMatchData(match));
    return match.teamMgr->awayTeam();
  }

  /// Expects that only players of the manager's style get better, and by exactly what these staff cards show.
  void ExpectGainsOf(const Roster::Staffs& counting) {
    // The team is built anew on each call, so a change to peers.user counts at once, without
    // another sign-in.
    Ptr<Match::TeamInfo> team = Fielded();
    int helped = 0;
    for (const auto& card : team->cards()) {
      Match::Player inTheMatch(card, true);
      bool isHelped = card->playStyle == PlayStyle::BLUE;
      helped += isHelped;
      for (int index = 0; index < kStatCount; ++index) {
        PlayerAddStat stat{index};
        // Stats before B_LContact belong to pitchers and the rest to batters; the half that is not
        // the player's own is skipped.
        if (card->isPitcher() != (stat < PlayerAddStat::B_LContact)) continue;
        // Stays 0 for a player of another style, so the comparison below also proves that he gains
        // nothing.
        int shown = 0;
        for (const auto& staff : counting) shown += isHelped ? staff->GetStatValue(stat) : 0;
        // Reading the stat once with every status and once without the staff leaves just the
        // staff's share as the difference.
        Bit32Flag without = card->playerStatus.statusFlag();
        without.Remove(ToInt(StatusCategory::Staff));
        EXPECT_EQ(card->GetStat(stat) - card->GetStat(stat, without), shown) << card->playerID() << " " << NameOf(stat);
      }
    }
    // Without a player of the right style, every comparison above would pass with 0 against 0.
    EXPECT_GT(helped, 1);
  }
};

TEST_F(StaffRoad, AManagerAndTheCoachesOfHisStyleAddWhatTheirCardsShow) {
  Post(0).bonuses = {{ToInt(PlayerAddStat::B_RContact), 2}, {ToInt(PlayerAddStat::P_Movement), 1}};
  SignIn();
  // The gains below are measured against these same cards, so one fixed number is needed to show
  // that the cards are not simply empty.
  ASSERT_EQ(roster().GetLineupManager()->GetStatValue(PlayerAddStat::B_LContact), 3);
  ExpectGainsOf(roster().GetLineupStaffs());

  // A coach whose style differs from the manager's drops out, which leaves the manager and the
  // pitcher staff.
  Post(2).playStyle = ToInt(PlayStyle::RED);
  ExpectGainsOf({roster().GetLineupManager(), roster().GetLineupPitcherStaff()});

  // With the manager gone the remaining coaches count for nothing either, so no gain is expected
  // from anyone.
  peers.user.staffLineups[0][0] = 0;
  ExpectGainsOf({});
}

TEST_F(StaffRoad, WithoutAManagerTheStaffAddNothing) {
  LoadTables();
  Ptr<Match::TeamInfo> team = Fielded();
  // The coaches stay in their slots, and only the manager's place is null when the staff are
  // applied again.
  team->staffs[0] = nullptr;
  Staff::StaffUtility::ApplyStaff(*team);
  for (const auto& card : team->cards()) EXPECT_FALSE(card->staffStatus().IsExistBuffStat());
}

TEST_F(StaffRoad, StaffCanBeFoundByRoster) {
  LoadTables();
  StaffManager staff;
  auto a = staff.BuildCard(1, 1), b = staff.BuildCard(2, 4), c = staff.BuildCard(3, 7), coach = staff.BuildCard(4, 3);
  // Card b is on rosters 1 and 2, a only on 1, and c and the coach on none. So a and c are the
  // managers missing from roster 2.
  a->OnActiveRoster(1), b->OnActiveRoster(1), b->OnActiveRoster(2);
  EXPECT_EQ(staff.GetRosterManagers(1), std::vector({a, b}));
  EXPECT_EQ(staff.GetNonRosterManagers(2), std::vector({a, c}));
  EXPECT_EQ(staff.GetNonRosterStaffs(), std::vector({c, coach}));
  EXPECT_TRUE(staff.GetPitchers().empty());
}

TEST_F(StaffRoad, TwoManagersAreComparedAndSwappedInOneBox) {
  SignIn();
  Tap("Btn_TeamManagement");
  // The roster button and the server's answer may come some frames later, so both are awaited
  // before the next tap.
  Until([&] { return driver.IsShown("Btn_Roster_A"); });
  UntilAnswered();
  for (const char* step : {"Btn_Roster_A", "staff_Manager", "uiStaffInvenGroup/Entry0"}) Tap(step);
  SavePictures("StaffStep");
  Tap("Btn_SrcDetail");
  SavePictures("StaffCompare");
  EXPECT_EQ(driver.TextOf("label_StaffChange"), "Change Manager");
  EXPECT_EQ(driver.TextOf("destInfoUI/label_PlayStyleCount"),
            Format("Same style {0}/27", roster().GetSamePlayStyleCount(PlayStyle::BLUE, true)));
  Tap("toggle_Staff.1");
  SavePictures("StaffCandidate");
  EXPECT_TRUE(driver.IsShown("label_Career"));
  Tap("toggle_Staff.2");
  Tap("Btn_Change");
  EXPECT_FALSE(driver.IsShown("StaffDetailBox"));
  // The box closing is not proof enough: the roster itself must now hold the other manager.
  EXPECT_EQ(roster().GetLineupManager()->staffID(), 4);
}

TEST_F(GameTest, AStaffCardShowsItsCareer) {
  auto box = StaffDetailBoxUI::OpenDetail(StaffCardUI::GetStaffBase(1));
  driver.Wait(0.4f);
  EXPECT_EQ(driver.TextOf("label_Career"), Manage::Utility::GetString(805124));
  SavePictures("detail-staff");
  // Opening the box with no card closes it, and the pointer from the first call shows that the
  // same box is meant.
  StaffDetailBoxUI::OpenDetail(nullptr);
  EXPECT_FALSE(box->isActive());
}

}  // namespace
