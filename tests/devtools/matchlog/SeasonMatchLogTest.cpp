#include "devtools/matchlog/SeasonMatchLogData.h"
#include "engine/services/Files.h"
#include "tests/support/season/TestSeason.h"
#include "user/UserBase.h"

using Mode = SeasonMatchLogData::MatchMode;

TEST(SeasonMatchLog, AGameAndTheSeasonsEndAreLinesUnderOneHeader) {
  TestSeason season(2);
  season.PlayGame(TestSeason::Wins);
  season->GetUserMatchPlay()->OnMatchReward(
      MakePtr<Match::GameReward>(Match::GameReward{.matchPoint = 70, .additionPoint = 5}));
  season->rewardInfo.providedRewardInfo.seasonRank = 100;

  TemporaryFolder folder;
  std::string name = std::exchange(UserBase::Inst().TeamName, "../Sluggers");
  MatchLogger::Output(SeasonMatchLogData(Mode::Season, SeasonMatchLogData::Win), folder / "log");
  MatchLogger::Output(SeasonMatchLogData(Mode::Season_End, SeasonMatchLogData::SeasonOver), folder / "log");
  UserBase::Inst().TeamName = name;

  std::string text = Files::Read(folder / "log/.._Sluggers_season_비기너.csv").value();
  EXPECT_TRUE(text.starts_with("\xEF\xBB\xBF경기모드,"));
  auto lines = Split(text, '\n');
  ASSERT_EQ(Count(lines), 4);
  auto header = Split(lines[0], ','), game = Split(lines[1], ','), end = Split(lines[2], ',');
  ASSERT_EQ(std::tuple(Count(header), Count(game), Count(end)), std::tuple(52, 52, 52));
  EXPECT_EQ(header[23], "타율(AI)");
  EXPECT_THAT(game[23], testing::MatchesRegex("0\\.[0-9]{3}"));
  EXPECT_GT(ParseInt(game[4]), ParseInt(game[5]));
  EXPECT_EQ(ParseInt(game[6]), season->userTeam()->recordInfo.GetTeamBatterRecord().HIT());
  EXPECT_EQ(std::tuple(game[3], game[45]), std::tuple("Win", "75"));
  EXPECT_EQ(std::tuple(end[0], end[3], end[6], end[45]), std::tuple("Season_End", "", "-", "100"));
}
