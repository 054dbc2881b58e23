#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

class User;

/// What missions ask for. Their tables name these numbers as the type of a mission.
GAME_ENUM(Deed, int,
          // In a match against a team, whatever the mode.
          Game = 1, Win, Homerun, Hit, Strikeout,
          // Matches and rounds of each mode. A turn of turn versus and a round of the homerun mode are not matches.
          SeasonGame = 11, VersusGame, TurnVersusTurn, ChallengeGame, HomerunRound,
          // With the user's cards.
          Enchant = 21, Training, RankUp, Awakening, Trade,
          // With the user's money, and with other users.
          Purchase = 31, Gift, Donation,
          // Receiving the reward of a daily mission; the last daily mission counts these.
          MissionReward = 91)

/// How often the user has done each deed. All kinds of missions take their counts from here.
struct Deeds {
  using Counts = std::map<Deed, int>;

  int InAll(Deed deed) const { return Since({}, deed); }
  int Today(Deed deed) const;
  /// Knows only the last two days on which the user did anything; 0 for any other.
  int On(int dayNo, Deed deed) const;
  /// Counts from Monday on, as clubs do.
  int ThisWeek(Deed deed) const;
  /// Knows only the last two weeks in which the user did anything; 0 for any other.
  int InWeek(int weekNo, Deed deed) const;
  /// Counts the deeds since a set of missions began, such as those of a package from the shop. `start` is a copy of
  /// `inAll` from that time, which is kept with the missions.
  int Since(const Counts& start, Deed deed) const;

  /// The number of a day or week, and `inAll` as it was when that began.
  struct Start {
    int no = 0;
    Counts counts;
    KEPT(no, counts)
  };
  /// The latest day or week in which the user did anything. `before` is the last such day or week before that.
  struct Period : Start {
    void Begin(int newNo, const Counts& found);

    Start before;
    KEPT(no, counts, before)
  };

  Counts inAll;
  Period day, week;
  KEPT(inAll, day, week)

  /// The deeds of the message that is being answered; see `MissionNotices.h`.
  Counts latest;

 private:
  int In(const Period& period, int no, Deed deed) const;
};

/// Counts a deed. Call it while the message that does the deed is being answered, because right after that answer the
/// client learns which missions are completed.
void Did(User& user, Deed deed, int times = 1);

/// A match against a team, as missions see it.
struct PlayedMatch {
  Deed mode;
  bool isWon = false;
  int hits = 0, homeruns = 0, strikeouts = 0;
};
void Did(User& user, const PlayedMatch& match);

}  // namespace StandIn
