// The user's own game in a round of the season: how it is prepared, started, reported and resumed.

#include "league/MatchTypes.h"
#include "league/TeamUtility.h"
#include "modes/season/messages/RecoveryMessages.h"
#include "standin/Answer.h"
#include "standin/roster/RosterRules.h"
#include "standin/season/League.h"
#include "standin/season/QuickPlay.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;

namespace {

GameInProgress& GameOf(Session& session) { return session.user().Of<Seasons>().current.game; }

/// Spends one item for each card, and restores the card by `restore`.
void Recover(Session& session, PacketRead& in, ITEM_EFFECT_CATEGORY category, auto restore) {
  using enum Net::GProtocol::RecoveryRefusal;
  // All three values are read before anything is checked or spent, so a refusal leaves the user's
  // items and cards untouched.
  User& user = session.user();
  int item = in.ReadInt32();
  auto cards = in.ReadIDs();
  // One id that the user does not own refuses the whole request, and so does an empty list.
  if (cards.empty() || !std::ranges::all_of(cards, [&](int id) { return HasPlayer(user, id); }))
    return session.Reply(NotNeeded);
  // The price is one item for each entry of the list, so an id that is listed twice is paid for
  // twice.
  if (!user.Spend(item, category, Count(cards))) return session.Reply(TooFewItems);
  // The cards are restored while the reply is being written: `restore` changes the stored form and
  // returns the new value, which goes out next to the card's id.
  session.Reply(kOK, item, Count(cards), Counted<uint8_t>(cards, [&](PacketWriter& out, int uniqueID) {
                  out.Write(uniqueID, restore(user.Of<Seasons>().current.forms[uniqueID]));
                }));
}

// Builds one side for a game. A club's team depends on the season's level; the user's own comes
// from the roster `season.rosterNo`, so that number must be stored before this is called.
// Condition and stamina are then replaced by those that the season keeps for each card.
MatchTeam FieldTeam(const User& user, int teamID, bool isWithDH) {
  const RunningSeason& season = user.Of<Seasons>().current;
  int starter = season.StarterOf(teamID);
  if (teamID != season.teamID) return MatchTeam::OfClub(teamID, season.level, isWithDH, starter);
  MatchTeam team = MatchTeam::OfUser(user, season.rosterNo, isWithDH, starter);
  for (MatchPlayer& player : team.players) {
    player.condition = team.ConditionOf(season.FormOf(player.uniqueID).condition);
    player.stamina = season.FormOf(player.uniqueID).stamina;
  }
  return team;
}

/// The running streaks of the user's players, keyed by player id; only the pennant race has any.
std::map<int, Streaks> RunningStreaks(const RunningSeason& season, const MatchTeam& team) {
  // The season keys streaks by unique id, but the match knows players by player id, so the key
  // changes here.
  std::map<int, Streaks> streaks;
  for (const MatchPlayer& player : team.players) {
    if (season.stage != SeasonSeries::PennantRace || !season.streaks.contains(player.uniqueID)) continue;
    // The assignment yields the new entry in `streaks`, so the loop clears the longest streak in
    // the copy and not in the season. A streak of 4 running and 9 longest enters the game as 4 and
    // 0.
    for (auto& [running, longest] : streaks[player.playerID] = season.streaks.at(player.uniqueID)) longest = 0;
  }
  return streaks;
}

// Each section is written for the away team and then for the home team before the next section
// begins; the created players of both teams share one section.
void WriteTeams(PacketWriter& out, const std::array<MatchTeam, 2>& teams) {
  out.Write(teams[0].starter, teams[1].starter);
  for (auto section : {&MatchTeam::WritePlayers, &MatchTeam::WriteStats, &MatchTeam::WriteUniform,
                       &MatchTeam::WriteBadges, &MatchTeam::WriteStaff, &MatchTeam::WriteStaffStats}) {
    for (const MatchTeam& team : teams) (team.*section)(out);
  }
  MatchTeam::WriteCreatedPlayers(out, teams);
  for (const MatchTeam& team : teams) team.WriteBadgeBonus(out);
}

void StartGame(Session& session, PacketRead& in, bool isPostSeason) {
  User& user = session.user();
  RunningSeason& season = user.Of<Seasons>().current;
  int rosterNo = in.ReadByte();
  GameInProgress::Settings settings = ReadSettings(in);
  int ticket = in.ReadInt32(), homeID = in.ReadInt32(), awayID = in.ReadInt32();
  bool isByAdvert = in.ReadBoolean();
  // The pair is looked up as away and then home, so a request that swaps the two sides is refused
  // even if the same clubs meet in this round.
  if (!season.isOn() || season.game.isOn() || IsPostSeasonSeries(season.stage) != isPostSeason ||
      (homeID != season.teamID && awayID != season.teamID) || !PairsOfRound(season).contains({awayID, homeID}) ||
      rosterNo < 1 || rosterNo > user.rosterCount || !IsLegalRoster(user, rosterNo))
    return session.Reply(kRefused);
  // Payment comes after every other check, so that a refused start costs nothing.
  if (!PayForQuickPlay(user, settings, ticket, isByAdvert))
    return session.Reply(Net::GProtocol::MatchStartRefusal::NoTicket);

  // `FieldTeam` reads this number to build the user's team, so it has to be set first.
  season.rosterNo = rosterNo;
  // The home club decides about the designated hitter, for both teams.
  bool isWithDH = Manage::Utility::IsWithDHFromTeamID(homeID);
  std::array teams{FieldTeam(user, awayID, isWithDH), FieldTeam(user, homeID, isWithDH)};
  // 1 if the user is at home and 0 if away, which matches the order of `teams` and `kAway` and
  // `kHome`.
  int userSide = homeID == season.teamID;
  // `Begin` gets copies of the teams, because the reply below still writes them.
  season.game = GameInProgress::Begin(settings, teams[0], teams[1], userSide, RunningStreaks(season, teams[userSide]));
  session.Reply(kOK, settings.usedTicket ? ticket : 0, [&](PacketWriter& out) {
    WriteTeams(out, teams);
    WriteQuickAdLimit(out, user);
  });
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_SEASON_CONDITION) {
  Recover(session, in, ITEM_EFFECT_CATEGORY::Condition,
          [](CardForm& form) { return form.condition = ToInt(ConditionState::Best); });
}

ANSWER(PROTOCOL_TYPE::R_SEASON_STAMINA) {
  Recover(session, in, ITEM_EFFECT_CATEGORY::StaminaItem,
          [](CardForm& form) { return form.stamina = MatchPlayer::kFullStamina; });
}

ANSWER(PROTOCOL_TYPE::R_SEASON_MATCHSTART) { StartGame(session, in, false); }
ANSWER(PROTOCOL_TYPE::R_SEASON_POSTSEASON_MATCHSTART) { StartGame(session, in, true); }

ANSWER(PROTOCOL_TYPE::R_SEASON_ONGAME_LOAD) {
  GameInProgress& game = GameOf(session);
  if (!game.isOn()) return session.Reply(kRefused);
  // A quick game is written from its beginning, any other game from its last report.
  game.RewindIfQuick();
  session.Reply(kOK, [&](PacketWriter& out) { game.Write(out); });
}

ANSWER(PROTOCOL_TYPE::N_SEASON_INGAME_TURNEND) {
  if (GameOf(session).isOn()) GameOf(session).ReadTurn(in);
}

ANSWER(PROTOCOL_TYPE::R_SEASON_INGAME_INNING_CHANGE) {
  // The half later serves as an index into the two sides, so only 0 and 1 are accepted.
  uint8_t half = in.ReadInRange(0, 1), inning = in.ReadByte();
  if (!GameOf(session).isOn()) return session.Reply(kRefused);
  GameOf(session).OpenHalf(inning, half);
  session.Reply(kOK, half, inning);
}

ANSWER(PROTOCOL_TYPE::R_SEASON_INGAME_PLAYER_CHANGE) { GameOf(session).AnswerPlayerChange(session, in); }

ANSWER(PROTOCOL_TYPE::N_SEASON_UPDATE_HOLD_CONDITION) {
  int side = in.ReadInRange(0, 1);
  GameOf(session).now.sides[side].holdCondition = in.ReadByte();
}

ANSWER(PROTOCOL_TYPE::N_SEASON_PLAYTYPE) {
  GameInProgress::Settings& settings = GameOf(session).settings;
  settings.playType = ToInt(in.ReadEnum<Match::PlayType>());
  if (settings.playPart == ToInt(Match::PlayPart::All)) return;
  // A user who played only some of the half innings plays all of them after changing the play type.
  settings.playPart = ToInt(Match::PlayPart::All);
  settings.passInning = 1;
}
