#include "cards/CardManager.h"
#include "modes/season/awards/AwardUtility.h"
#include "modes/season/awards/screens/AwardRace.h"
#include "modes/season/rewards/RewardUtility.h"
#include "modes/season/tables/SeasonAwardPointTables.h"
#include "modes/season/tables/SeasonPostSeasonRewardTBL.h"
#include "tests/support/Tables.h"
#include "tests/support/season/TestSeason.h"

using namespace Season;
using B = BatterRecord::Type;
using P = PitcherRecord::Type;
using UnitEnum::PlayerRecord;

namespace {

// Places in a club's squad.
constexpr int kCatcher = 1, kShortstop = 5, kStarter = 16, kCloser = 28;

/// A season in which every club has played ten games. Tests enter the players' statistics; each home run or save counts
/// one point towards an award, up to three.
class Awards : public testing::Test {
 protected:
  Awards() {
    for (const auto& team : season->teamMgr.teams) team->rankInfo->ApplyTeamRecord(5, 5, 0, 0);
  }

  template <class Record>
  Ptr<Record> Line(RecordList<Record> TeamRecord::* list, int club, int place) {
    int playerID = club * 1000 + place;
    Ptr<Record> line = (season->teamMgr.FindTeam(900 + club)->recordInfo.*list)
                           .Make(club == 1 ? place : playerID, playerID, 900 + club, false, false, uint8_t{0}, false);
    line->SetRecord(Record::Type::Game, 1);
    return line;
  }
  void Bat(int club, int place, int appearances, int homeruns) {
    Ptr<BatterRecord> line = Line(&TeamRecord::batterRecords, club, place);
    line->SetRecord(B::Bat, appearances);
    line->SetRecord(B::Homerun, homeruns);
  }
  void Pitch(int club, int place, int outs, int saves) {
    Ptr<PitcherRecord> line = Line(&TeamRecord::pitcherRecords, club, place);
    line->SetRecord(P::Outs, outs);
    line->SetRecord(P::Save, saves);
  }
  int Winner(PlayerAwardType type) {
    season->leaders.playerPosRankingEx.ClearPlayerPosList();
    season->RefreshAwardPlayers(true);
    return Holder(type);
  }
  int Holder(PlayerAwardType type) {
    const PlayerAwardInfo* award = season->leaders.playerAwardMgr.GetPlayerAwardInfo(type);
    return award ? award->playerID() : 0;
  }
  std::string Board(PlayerRecord type) {
    season->playerRecRanking()->RefreshPlayerRecRanking(season->userTeamID(), true);
    std::string text;
    for (const auto& place : season->playerRecRanking()->GetTopPlayers(type, true, 99))
      text += Format("{0}.{1} ", place.ranking, place.record->subID);
    return text;
  }

  TestSeason season{2, 1};
  TableText fielders{SeasonAwardPointFielderTBL::Inst(),
                     "0,0,0,0,0,0,1,1,1,0,0,0,0,0,0\n0,0,0,0,0,0,2,2,2,0,0,0,0,0,0\n0,0,0,0,0,0,3,99,3,0,0,0,0,0,0"};
  TableText closers{SeasonAwardPointCloserTBL::Inst(),
                    "0,0,0,1,1,1,0,0,0,0,0,0,0,0,0\n0,0,0,2,2,2,0,0,0,0,0,0,0,0,0\n0,0,0,3,99,3,0,0,0,0,0,0,0,0,0"};
};

TEST_F(Awards, AGloveGoesToTheBestQualifiedPlayer) {
  using enum PlayerAwardType;
  Bat(2, kShortstop, 31, 1);
  Bat(3, kShortstop, 30, 3);
  Bat(6, kShortstop, 40, 3);
  EXPECT_EQ(Winner(Golden_SS), 2005);
  EXPECT_EQ(Holder(Golden_C), 0);

  Bat(1, kShortstop, 31, 1);
  Bat(4, kCatcher, 35, 1);
  EXPECT_EQ(Winner(Golden_SS), 1005);
  EXPECT_EQ(Holder(Best_Batter), 1005);
  EXPECT_EQ(season->rewardInfo.expectedRewardInfo.GetTotalPoint(false), Utility::GetPlayerRewardPoint(Golden_SS, 1));
  EXPECT_EQ(season->rewardInfo.expectedRewardInfo.GetTotalPoint(true), 0);
  EXPECT_EQ(season->playerPosRanking()->GetTopPlayerRankOfTeam(902, GroupKey::Batters), 2);

  CardManager::Inst().RemoveCard(kShortstop);
  EXPECT_EQ(Holder(Golden_SS), 0);
  EXPECT_EQ(Winner(Golden_SS), 2005);
}

TEST_F(Awards, AnUnqualifiedPlayerOfTheUserCanWin) {
  using enum PlayerAwardType;
  Pitch(2, kCloser, 30, 1);
  Pitch(3, kCloser, 12, 3);
  Pitch(4, kStarter, 60, 0);
  Bat(1, kShortstop, 5, 2);
  Bat(2, kShortstop, 40, 1);
  constexpr struct {
    PlayerAwardType award;
    int winner, leader;
  } kRaces[] = {{Best_CP, 2028, 3028}, {Best_Pitcher, 4016, 4016}, {Golden_SS, 1005, 2005}, {Season_MVP, 4016, 4016}};
  for (auto [award, winner, leader] : kRaces) {
    EXPECT_EQ(Winner(award), winner) << NameOf(award);
    EXPECT_EQ(RaceLeaders(award)[0]->record->subID, leader) << NameOf(award);
    season->RefreshAwardPlayers(true);
    EXPECT_EQ(Holder(award), winner) << NameOf(award);
  }
  EXPECT_EQ(Count(season->playerPosRanking()->GetTopPlayerList(GroupKey::All, 9)), 5);
}

TEST_F(Awards, ALeaderboardIncludesTiesForLastPlace) {
  int place = 0;
  for (int homeruns : {9, 8, 8, 7, 6, 6, 5, 0}) Bat(2, ++place, 31, homeruns);
  Bat(1, 1, 31, 6);
  EXPECT_EQ(Board(PlayerRecord::B_Homerun), "1.2001 2.2002 2.2003 4.2004 5.1001 5.2005 5.2006 ");
  EXPECT_EQ(Board(PlayerRecord::B_AVG), "");
  Bat(3, 1, 32, 1);
  EXPECT_EQ(Board(PlayerRecord::B_AVG), "1.3001 ");
  EXPECT_EQ(Board(PlayerRecord::B_StealSuccess), "");
}

TEST_F(Awards, AllStarCandidatesIncludeEveryComputerLineup) {
  Bat(2, kShortstop, 1, 0);
  PlayerPosRanking all(0);
  all.Init(season->teamMgr);
  all.RefreshPlayerPosRanking(true, true);
  EXPECT_TRUE(all.isUser);
  using enum PlayerPosition;
  for (auto [position, count] : {std::pair{SS, 10}, {SP, 45}, {RP, 45}, {CP, 9}, {P, 0}})
    EXPECT_EQ(Count(all.FindPlayerPosInfo(position)->players), count);
  EXPECT_EQ(all.FindPlayerPosInfo(SS)->GetTopPlayerList(1)[0]->point, 0);
}

TEST_F(Awards, TheMVPCountsBattingAndPitching) {
  TableText points(SeasonGameMvpPointTBL::Inst(), "4,1\n6,2\n9,3\n12,99\n-1,99");
  Bat(2, kCatcher, 4, 2);
  Bat(2, kStarter, 4, 1);
  Pitch(2, kStarter, 6, 0);
  Pitch(3, kStarter, 11, 0);
  Match::GameResult game;
  game.awayTeamRecord = MakePtr<TeamRecord>(season->teamMgr.FindTeam(902)->recordInfo);
  Ptr<PlayerPoint> best = PlayerPosRanking::GetMatchMVP(game);
  EXPECT_EQ(std::tuple(best->record->subID, best->point, best->record->recordType()),
            std::tuple(2016, 11, RecordType::Pitcher));
  game.homeTeamRecord = MakePtr<TeamRecord>(season->teamMgr.FindTeam(903)->recordInfo);
  EXPECT_EQ(PlayerPosRanking::GetMatchMVP(game)->record->subID, 3016);
}

TEST_F(Awards, ThePostSeasonRewardDependsOnHowFarATeamCame) {
  EXPECT_EQ(Utility::GetPostSeasonRewardData(SeasonSeries::PostSeason_C, true, 2)->result, 4);
  EXPECT_EQ(Utility::GetPostSeasonRewardData(SeasonSeries::PostSeason_B, false, 2)->result, 4);
  EXPECT_FALSE(Utility::GetPostSeasonRewardData(SeasonSeries::PennantRace, true, 2) ||
               Utility::CheckPostSeasonResultTBLIndex());
  season->Result(6);
  EXPECT_EQ(Utility::CheckPostSeasonResultTBLIndex(), 1);
}

}  // namespace
