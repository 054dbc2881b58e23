// Answers about the post-season: its seeds, the reports on its games, and its reward.

#include "modes/season/tables/SeasonPostSeasonRewardTBL.h"
#include "modes/season/tables/SeasonRewardTables.h"
#include "standin/Answer.h"
#include "standin/mail/Paid.h"
#include "standin/season/Earnings.h"
#include "standin/season/League.h"
#include "standin/season/Missions.h"

using namespace StandIn;

namespace {

/// Ends the user's post-season if the user's series of that stage is lost, or the final is won.
void JudgeUsersSeries(RunningSeason& season, SeasonSeries stage, int winner) {
  // Nothing ends while the series has no winner, or when the user wins a series before the final.
  // Losing any series, or deciding the final either way, goes on.
  if (winner == 0 || (winner == season.teamID && stage != SeasonSeries::PostSeason_S)) return;
  // A loser's rank is the number of the stage where the club dropped out. The reward is later
  // looked up by this rank.
  season.seriesRank = winner == season.teamID ? kChampionRank : ToInt(stage);
  season.MoveTo(SeasonSeries::SeriesResult);
}

int WinnerOfUsersSeries(const RunningSeason& season, SeasonSeries stage) {
  for (const Series& series : SeriesOf(season, stage)) {
    if (series.HasTeam(season.teamID)) return series.winner();
  }
  // A club without a series in that stage gets the same 0 as one whose series has no winner.
  return 0;
}

/// Adds the reported games to the season, round by round, until the stage is over. False unless they are exactly the
/// games that the stage still lacks.
bool BookRestOfStage(RunningSeason& season, std::vector<PlayedGame> games) {
  // BookRound moves the season to its next stage once this one is decided, which ends the loop.
  for (SeasonSeries stage = season.stage; season.stage == stage;) {
    // Moves the games of the next round to the front. If round 4 was booked last, these are the
    // games with round 5, wherever they stood in the list.
    auto later = std::ranges::partition(games, [&](const PlayedGame& it) { return it.round == season.round + 1; });
    std::span round(games.begin(), later.begin());
    if (!IsWholeRound(season, round)) return false;
    BookRound(season, round);
    // The span points into this vector, so the games may be erased only after they are booked.
    games.erase(games.begin(), later.begin());
  }
  // Games left over belong to no round that the stage still needed.
  return games.empty();
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_SEASON_POSTSEASON_INFO) {
  const RunningSeason& season = session.user().Of<Seasons>().current;
  if (!IsPostSeasonSeries(season.stage) && season.stage != SeasonSeries::SeriesResult) return session.Reply(kRefused);
  std::vector<PlayedGame> games = season.games;
  std::erase_if(games, [](const PlayedGame& game) { return game.stage == SeasonSeries::PennantRace; });
  auto seed = [](PacketWriter& out, const Standing& club) { out.Write(club.teamID, club.place, club.seed); };
  auto played = [](PacketWriter& out, const PlayedGame& game) {
    PlayedGame::Write(out.Write(uint8_t(game.stage), uint8_t(game.round)), game.home, game.away);
  };
  session.Reply(kOK, Counted<uint8_t>(StandingsOf(season), seed), Counted<uint8_t>(games, played));
}

ANSWER(PROTOCOL_TYPE::R_SEASON_POSTSEASON_SIMULATION) {
  auto games = in.ReadList([&] {
    // The message counts rounds from 0, the season from 1, so a 4 becomes round 5.
    int round = in.ReadByte() + 1;
    PlayedGame game = PlayedGame::ReadHead(in);
    // These bytes are skipped, but they have to be read to reach the flags behind them.
    in.ReadBytes(/*user-created*/ 2);
    in.Into(game.away.isAwakened, game.home.isAwakened);
    game.round = round;
    return game;
  });
  RunningSeason& season = session.user().Of<Seasons>().current;
  // BookRestOfStage changes the season round by round before it can tell that a later round is
  // wrong. Working on a copy leaves the real season untouched if the report is refused.
  RunningSeason booked = season;
  if (!IsPostSeasonSeries(season.stage) || IsUsersTurn(season) || !BookRestOfStage(booked, games))
    return session.Reply(kRefused);
  season = std::move(booked);
  session.Reply(kOK, uint8_t(season.stage), season.seriesRank, /*games and trophies*/ Zeros(2));
}

ANSWER(PROTOCOL_TYPE::R_SEASON_POSTSEASON_MATCHEND) {
  User& user = session.user();
  RunningSeason& season = user.Of<Seasons>().current;
  auto games = in.ReadList([&] { return PlayedGame::Read(in); });
  // BookRound may move the season on, but the winner has to be looked up in the stage that was
  // just played.
  SeasonSeries stage = season.stage;
  if (!IsPostSeasonSeries(stage) || !season.game.isOn() || !IsWholeRound(season, games)) return session.Reply(kRefused);

  Earnings earnings = Earnings::Pay(session.peers(), user, UsersLead(season, games), false);
  TirePlayers(session.peers(), season);
  season.game = {};
  BookRound(season, games);
  // The series is judged only after BookRound, so that this game counts for it.
  int winner = WinnerOfUsersSeries(season, stage);
  // As at the end of the pennant race, the flag is set when the user has no more games in the
  // stage.
  RestPitchers(season, winner != 0);
  JudgeUsersSeries(season, stage, winner);
  std::vector<int> trophies;
  // JudgeUsersSeries sets this rank together with the stage SeriesResult, so no further game is
  // accepted and the victory is counted once.
  if (season.seriesRank == kChampionRank) {
    ++user.Of<Seasons>().victories[season.level];
    if (auto trophy = GrantTrophy(user, Season::PlayerAwardType::None)) trophies.push_back(*trophy);
  }
  season.mission = DrawGameMission(session.peers(), user, season);

  session.Reply(kOK, earnings.result, uint8_t(season.stage), season.seriesRank, season.round, [&](PacketWriter& out) {
    earnings.WritePoints(out, false);
    out.Write(season.actionPoints, season.combo, user.gold);
    WriteForms(out, user);
    WriteGameMission(out, season.mission, false);
    earnings.WriteTimes(out);
    earnings.WriteItems(out);
    earnings.WriteDecoys(out);
    out.Write(Counted<uint8_t>(trophies));
    earnings.playPoints.Write(out);
    Earnings::WriteEvents(out);
  });
}

ANSWER(PROTOCOL_TYPE::R_SEASON_POSTSEASON_REWARD) {
  User& user = session.user();
  RunningSeason& season = user.Of<Seasons>().current;
  if (season.stage != SeasonSeries::SeriesResult) return session.Reply(kRefused);
  std::vector<ItemUnit> items;
  // The table counts from the champion down, while ranks rise towards the champion. So the
  // champion gets row 1, and a club one rank below gets row 2.
  if (const auto* row = SeasonPostSeasonRewardTBL::GetData(kChampionRank + 1 - season.seriesRank, season.level))
    items.assign(row->rewardItems.begin(), row->rewardItems.end());
  // The most valuable player of the final is one of the champion's players, so only the champion gets this reward.
  const auto* mvp = season.seriesRank == kChampionRank
                        ? SeasonPlayerRewardTBL::GetData(Season::PlayerAwardType::Series_MVP, 1)
                        : nullptr;
  int forMvp = mvp ? season.Scaled(mvp->gold) : 0;
  if (mvp) items.push_back(mvp->item);
  user.GiveUntold(kGoldItem, forMvp);
  GrantByMail(user, items);
  // Opens the way for R_SEASON_END, and makes a second request for the reward fail the check
  // above.
  season.MoveTo(SeasonSeries::SeasonResult);
  session.Reply(kOK, uint8_t(season.stage), int{season.seriesRank}, forMvp, Units(items));
}
