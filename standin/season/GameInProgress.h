#pragma once

#include "engine/base/Date.h"
#include "standin/match/MatchTeam.h"
#include "standin/season/Lines.h"

class PacketRead;

namespace StandIn {

class Session;

/// A player's ten streaks: the running one and the longest of each.
using Streaks = std::array<std::pair<uint16_t, uint16_t>, 10>;

/// The user's season game as far as the client has reported it. Players go by the ids that a match calls them.
struct GameInProgress {
  static constexpr int kAway = 0, kHome = 1;

  /// How the user takes part.
  struct Settings {
    uint8_t playType = 0, playPart = 0, passInning = 0;
    bool isQuick = false, usedTicket = false;
    /// The user's side in an all-star game, else 0.
    int allStarTeamID = 0;
    KEPT(playType, playPart, passInning, isQuick, usedTicket, allStarTeamID)
  };

  /// What has happened to one side.
  struct Side {
    int score() const;

    Lines lines;
    /// By inning.
    std::map<int, int> runs;
    /// Who left and who came, in order.
    std::vector<std::pair<int, int>> changes;
    /// Of those who have pitched, in thousandths.
    std::map<int, uint16_t> stamina;
    int pitcher = 0, pitchCount = 0;
    uint8_t batterIndex = 0, holdCondition = 0;
    KEPT(lines, runs, changes, stamina, pitcher, pitchCount, batterIndex, holdCondition)
  };

  /// An entry of the play-by-play; its twelve bytes go back as they came.
  struct Play {
    /// As the teams have him: only a created player's entry begins its details with a mark.
    int matchID() const { return details.front() ? uniqueID : playerID; }

    int playerID = 0, uniqueID = 0;
    std::array<uint8_t, 12> details{};
    KEPT(playerID, uniqueID, details)
  };

  struct Progress {
    std::array<Side, 2> sides;
    uint8_t inning = 1, half = 0, outs = 0, strikes = 0, balls = 0;
    /// On each base the runner and the pitcher who answers for him.
    std::array<std::pair<int, int>, 3> runners{};
    /// Winning, losing and saving.
    std::array<int, 3> pitchersOfRecord{};
    std::vector<Play> plays;
    /// Of the user's players.
    std::map<int, Streaks> streaks;
    KEPT(sides, inning, half, outs, strikes, balls, runners, pitchersOfRecord, plays, streaks)
  };

  /// `streaks` are those that the user's players bring.
  static GameInProgress Begin(const Settings& settings, MatchTeam away, MatchTeam home, int userSide,
                              std::map<int, Streaks> streaks = {});

  bool isOn() const { return !teams[kHome].players.empty(); }
  bool isAllStar() const { return settings.allStarTeamID != 0; }
  const MatchTeam& userTeam() const { return teams[userSide]; }
  const Side& user() const { return now.sides[userSide]; }
  const Side& opponent() const { return now.sides[1 - userSide]; }

  // The client's reports; each throws on what cannot be.
  void ReadTurn(PacketRead& in);
  void OpenHalf(int inning, int half);
  /// False when either does not play for that side.
  bool Substitute(int side, int out, int in);
  /// The one report of a quick game holds no line score, so such a game is resumed before its first pitch.
  void RewindIfQuick();

  /// The body of the answer that resumes it.
  void Write(PacketWriter& out) const;

  // What the other modes' messages about a running match have too.
  /// Makes all the changes that are asked for and repeats them, or refuses.
  void AnswerPlayerChange(Session& session, PacketRead& in);
  void NoteStamina(int side, int playerID, int points);
  void ReadLines(PacketRead& in, int side);
  void ReadPlaysAndRunners(PacketRead& in);
  /// With what is left of their pitchers' stamina.
  std::array<MatchTeam, 2> TiredTeams() const;
  void WriteRuns(PacketWriter& out) const;
  void WriteChanges(PacketWriter& out) const;
  void WriteLines(PacketWriter& out) const;
  void WritePlays(PacketWriter& out) const;
  void WriteRunners(PacketWriter& out) const;
  /// Winning, losing and saving; null for nobody.
  std::array<const MatchPlayer*, 3> PitchersOfRecord() const;
  /// Their ids, then whether they are awakened.
  void WritePitchersOfRecord(PacketWriter& out) const;

  Settings settings;
  std::array<MatchTeam, 2> teams;
  int userSide = kAway;
  DateTime startedAt;
  std::map<int, Streaks> openingStreaks;
  Progress now;
  KEPT(settings, teams, userSide, startedAt, openingStreaks, now)

 private:
  void Rewind();
};

}  // namespace StandIn
