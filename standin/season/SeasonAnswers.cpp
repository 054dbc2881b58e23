// Finding, creating, loading and closing a season.

#include "app/tables/constants/GameCommonTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "league/TeamUtility.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "menu/lobby/LobbyMessages.h"
#include "modes/season/messages/SeasonInfoMessages.h"
#include "modes/season/tables/SeasonActionPointTables.h"
#include "modes/season/tables/SeasonSpecTBL.h"
#include "standin/Answer.h"
#include "standin/season/Earnings.h"
#include "standin/season/League.h"
#include "standin/season/Missions.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;

namespace {

// After R_SEASON_EXIT, a new season has to wait ten minutes. R_SEASON_END sets no such wait.
constexpr int kSecondsAfterGivingUp = 600;
// Long lists are split into several packets. With 60 games each, 150 games go out as 60, 60 and
// 30.
constexpr int kLinesPerPacket = 100, kGamesPerPacket = 60;

// `Wire` is the width of each value: sums are written as `int`, a single player's counters as
// `int16_t`.
template <class Wire>
void WriteCounters(PacketWriter& out, const Counters& counters) {
  for (int value : counters) out.Write(Wire(value));
}

void WriteCareer(PacketWriter& out, const Seasons::Career& career) {
  WriteCounters<int>(out, career.batting);
  WriteCounters<int>(out, career.pitching);
  out.Write(career.wins, career.losses, career.draws);
}

/// Writes the statistics of at most `most` players, and removes them from the list.
template <class Wire>
void WriteSomeLines(PacketWriter& out, Lines::Players& players, int most) {
  // `Wire` is only the type of the count here, so `most` has to fit into it.
  int count = std::min(Count(players), most);
  out.WriteCount<Wire>(count);
  // Each step erases the player just written, so the first entry is always the next one to write.
  // What remains in the map is left for the caller's next packet.
  for (; count > 0; --count, players.erase(players.begin())) {
    out.Write(players.begin()->first);
    WriteCounters<int16_t>(out, players.begin()->second);
  }
}

void WriteStanding(PacketWriter& out, const Standing& club) {
  out.Write(club.teamID, club.wins, club.losses, club.draws, club.streak, club.ofUser.wins, club.ofUser.losses,
            club.ofUser.draws);
}

void WriteInfo(PacketWriter& out, const User& user) {
  const RunningSeason& season = user.Of<Seasons>().current;
  const GameInProgress::Progress& now = season.game.now;
  out.Write(season.teamID, season.year, uint8_t(season.stage), season.level, season.round, season.game.isOn(),
            season.derbiesHeld, season.allStarGamesHeld, season.pennantRaceRank, season.seriesRank,
            season.hasQualified);
  WriteGameMission(out, season.mission, true);
  out.Write(season.combo, season.actionPoints, Counted<uint8_t>(StandingsOf(season), WriteStanding));
  out.Write(Counted<uint8_t>(CardsWithForm(user), [&](PacketWriter& writer, int uniqueID) {
    writer.Write(uniqueID, season.FormOf(uniqueID).condition, season.FormOf(uniqueID).stamina);
  }));
  // The client has already read above whether a game is on, and so knows whether these four values
  // follow.
  if (season.game.isOn()) out.Write(now.inning, now.half, now.sides[0].score(), now.sides[1].score());
}

void WriteStreaks(PacketWriter& out, const User& user) {
  // The count has to be written before the entries, so the streaks of players the user still has
  // are collected first.
  std::vector<std::pair<int, Streaks>> owned;
  for (const auto& entry : user.Of<Seasons>().current.streaks) {
    // The count is a single byte, so at most 255 players fit.
    if (HasPlayer(user, entry.first) && Count(owned) < UINT8_MAX) owned.push_back(entry);
  }
  out.WriteCount<uint8_t>(owned.size());
  for (const auto& [uniqueID, streaks] : owned) {
    out.Write(uniqueID);
    // Only the running streaks are sent, not the longest ones.
    for (auto [running, longest] : streaks) out.Write(running);
  }
}

/// During a season, the user's players earn action points by hits and other plays. Pays the rewards for these, whether
/// the season was finished or given up.
void PayActionPoints(User& user) {
  // This reads the level and the points from the season, so it has to be called before the season
  // is reset.
  const RunningSeason& season = user.Of<Seasons>().current;
  std::vector<ItemUnit> items;
  if (const SeasonActionPointRewardData* row = SeasonActionPointRewardTBL::GetData(season.level)) {
    for (int step = 0; step < Count(row->step); ++step)
      items.push_back(row->GetRewardStep(step, season.actionPoints).rewardItem);
  }
  GrantByMail(user, items);
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_SEASON_INFO) {
  constexpr uint8_t kNoSeason = 1;
  User& user = session.user();
  RunningSeason& season = user.Of<Seasons>().current;
  // A user who has moved to another club loses the season.
  if (season.teamID != Manage::Utility::GetTeamIDFromTeamNO(user.teamNo)) season = {};
  if (!season.isOn()) return session.Reply(kNoSeason);
  // The client loads the season anew, so a report still waiting for statistics is dropped. Its
  // round isn't booked, and N_SEASON_MATCHEND does nothing until there is a new report.
  season.report.reset();
  season.game.RewindIfQuick();
  session.Reply(kOK, [&](PacketWriter& out) { WriteInfo(out, user); });
}

ANSWER(PROTOCOL_TYPE::R_SEASON_LIST) {
  Seasons& seasons = session.user().Of<Seasons>();
  // This is a copy, since sorting must not touch the table's own rows.
  std::vector levels = SeasonSettingDifficultTBL::Rows();
  std::ranges::sort(levels, {}, &SeasonSettingDifficult::difficult);
  session.Reply(Counted<uint8_t>(levels, [&](PacketWriter& out, const SeasonSettingDifficult& level) {
    bool isOpen = seasons.IsOpen(level);
    // The insertion succeeds once for each level, and is reached only if the level is open and had
    // a condition to meet. So a level is shown as new in one answer, and a level without a
    // condition never is.
    bool isNew = isOpen && level.openTermsValue > 0 && seasons.levelsAnnounced.insert(level.difficult).second;
    out.Write(uint8_t(level.difficult), isOpen, level.openTerms, seasons.VictoriesFor(level), isNew);
  }));
}

ANSWER(PROTOCOL_TYPE::R_SEASON_START) {
  User& user = session.user();
  Seasons& seasons = user.Of<Seasons>();
  uint16_t year = in.ReadUInt16();
  uint8_t level = in.ReadByte();
  int teamID = Manage::Utility::GetTeamIDFromTeamNO(user.teamNo);
  const SeasonSpecData* spec = SeasonSpecTBL::GetData(level);
  const SeasonSettingDifficult* setting = SeasonSettingDifficultTBL::GetData(level);
  if (seasons.current.isOn() || !spec || !setting || spec->year != year || !Contains(spec->teams, teamID) ||
      !seasons.IsOpen(*setting))
    return session.Reply(kRefused);
  // The wait has a refusal of its own, so that the client can tell it from a request that doesn't
  // fit the tables.
  if (DateTime::UtcNow() < seasons.opensAt) return session.Reply(Net::GProtocol::SeasonStartRefusal::TooEarly);

  RunningSeason& season = seasons.current;
  // Assigning a whole new season also resets everything not named here, such as the points and
  // statistics. The mission is drawn afterwards because it depends on the level and the club.
  season = {.teamID = teamID, .year = year, .level = level, .stage = SeasonSeries::PennantRace};
  season.mission = DrawGameMission(session.peers(), user, season);
  session.Reply(kOK, teamID, year, level, [&](PacketWriter& out) {
    WriteGameMission(out, season.mission, false);
    WriteCareer(out, seasons.career);
  });
}

ANSWER(PROTOCOL_TYPE::R_SEASON_ROUND) {
  std::vector<PlayedGame> games = session.user().Of<Seasons>().current.games;
  std::erase_if(games, [](const PlayedGame& game) { return game.stage != SeasonSeries::PennantRace; });
  std::span<const PlayedGame> left = games;
  // The loop runs at least once, so a season without games still gets one empty packet that is
  // marked as the last.
  do {
    auto packet = left.first(std::min(Count(left), kGamesPerPacket));
    left = left.subspan(packet.size());
    // `left` is already shortened by this packet, so it is empty exactly when this packet is the
    // last.
    session.Reply(left.empty(), Counted<uint16_t>(packet, [](PacketWriter& out, const PlayedGame& game) {
                    PlayedGame::Write(out.Write(uint8_t(game.round)), game.away, game.home);
                  }));
  } while (!left.empty());
}

ANSWER(PROTOCOL_TYPE::R_SEASON_RECORD_I) {
  const User& user = session.user();
  const Seasons& seasons = user.Of<Seasons>();
  const Lines& lines = seasons.current.mine;
  session.Reply([&](PacketWriter& out) {
    WriteStreaks(out, user);
    // The loop copies both maps, because the lines below remove entries from them.
    for (Lines::Players players : {lines.batting, lines.pitching}) {
      std::erase_if(players, [&](const auto& line) { return !HasPlayer(user, line.first); });
      WriteSomeLines<uint8_t>(out, players, UINT8_MAX);
    }
    // The sums come from the full lists, so they include players the user no longer has and any
    // beyond the 255 written above.
    WriteCounters<int>(out, Lines::Sum(lines.batting));
    WriteCounters<int>(out, Lines::Sum(lines.pitching));
    WriteCareer(out, seasons.career);
  });
}

ANSWER(PROTOCOL_TYPE::R_SEASON_RECORD_AI) {
  // This is a copy that shrinks with every packet, while the season keeps its statistics.
  Lines left = session.user().Of<Seasons>().current.others;
  for (bool isLast = false; !isLast;) {
    // This has to be known before the lists are written, because the flag comes first. With 250
    // batters and 120 pitchers, the packets hold 100 and 100, 100 and 20, then 50 and 0, and only
    // the third is the last.
    isLast = std::max(Count(left.batting), Count(left.pitching)) <= kLinesPerPacket;
    session.Reply(isLast, [&](PacketWriter& out) {
      WriteSomeLines<uint16_t>(out, left.batting, kLinesPerPacket);
      WriteSomeLines<uint16_t>(out, left.pitching, kLinesPerPacket);
    });
  }
}

ANSWER(PROTOCOL_TYPE::R_SEASON_MISSION_LIST) {
  session.Reply(
      Counted<uint16_t>(session.user().Of<Seasons>().current.clears, [](PacketWriter& out, const auto& clear) {
        WriteMissionClear(out, clear);
        // A user-created player's name is kept with the clear itself, any other comes from the
        // player table.
        out.Write(clear.created ? clear.created->name : PlayerTBL::GetData(clear.card.playerID)->fullName());
      }));
}

ANSWER(PROTOCOL_TYPE::R_SEASON_END) {
  User& user = session.user();
  RunningSeason& season = user.Of<Seasons>().current;
  if (season.stage != SeasonSeries::SeasonResult) return session.Reply(kRefused);
  // The points have to be paid before the next line wipes them.
  PayActionPoints(user);
  season = {};
  session.Reply(kOK, uint8_t(season.stage));
}

ANSWER(PROTOCOL_TYPE::R_SEASON_EXIT) {
  Seasons& seasons = session.user().Of<Seasons>();
  // Unlike R_SEASON_END, this accepts a season at any stage.
  if (!seasons.current.isOn()) return session.Reply(kRefused);
  PayActionPoints(session.user());
  seasons.current = {};
  seasons.opensAt = DateTime::UtcNow().AddSeconds(kSecondsAfterGivingUp);
  session.Reply(kOK);
}

ANSWER(PROTOCOL_TYPE::R_SEASON_REMOVE_LIMIT) {
  using enum Net::GProtocol::RemoveLimitRefusal;
  User& user = session.user();
  Seasons& seasons = user.Of<Seasons>();
  if (DateTime::UtcNow() >= seasons.opensAt) return session.Reply(NothingToLift);
  int itemID = GameCommonTBL::GetData(GameCommonData::SEASON_CREATE_ITEM_ID);
  int count = GameCommonTBL::GetData(GameCommonData::SEASON_CREATE_ITEM_COUNT);
  const auto* stack = FindIf(user.items, [&](const auto& entry) { return entry.second.itemID == itemID; });
  int uniqueID = stack ? stack->first : 0;
  // The wait is lifted only after the items are spent, so a failed payment changes nothing about
  // it.
  if (!user.Spend(uniqueID, ITEM_EFFECT_CATEGORY::SeasonCreateItem, count)) return session.Reply(TooFewItems);
  // With the default time, R_SEASON_START has no wait left to enforce.
  seasons.opensAt = {};
  session.Reply(kOK, itemID, count, uniqueID, 0);
}
