#pragma once

#include "standin/keeping/Kept.h"

namespace StandIn {

class User;

/// What missions ask for. Their tables name these numbers as the type of a mission.
GAME_ENUM(Deed, int,
          // In a match against a team, whatever the mode.
          Game = 1, Win, Homerun, Hit, Strikeout,
          // By mode. A turn of turn versus and a round of the homerun mode are no matches.
          SeasonGame = 11, VersusGame, TurnVersusTurn, ChallengeGame, HomerunRound,
          // With his cards.
          Enchant = 21, Training, RankUp, Awakening, Trade,
          // With his purse, and with others.
          Purchase = 31, Gift, Donation,
          // The reward of a daily mission, which the last of them counts.
          MissionReward = 91)

/// How often the user has done each deed. Every kind of mission is a view of this; nothing else counts a game.
struct Deeds {
  using Counts = std::map<Deed, int>;

  int InAll(Deed deed) const { return Since({}, deed); }
  int Today(Deed deed) const;
  /// On either of the last two days on which he did anything; 0 for any other.
  int On(int dayNo, Deed deed) const;
  /// From Monday on, as clubs count.
  int ThisWeek(Deed deed) const;
  /// In either of the last two weeks in which he did anything; 0 for any other.
  int InWeek(int weekNo, Deed deed) const;
  /// `start` is a copy of `inAll` from the day on which a programme or a package began; its owner keeps it.
  int Since(const Counts& start, Deed deed) const;

  /// `inAll` as a day or a week has found it.
  struct Start {
    int no = 0;
    Counts counts;
    KEPT(no, counts)
  };
  /// The last one with a deed, and the one before it.
  struct Period : Start {
    void Begin(int newNo, const Counts& found);

    Start before;
    KEPT(no, counts, before)
  };

  Counts inAll;
  Period day, week;
  KEPT(inAll, day, week)

  /// Those of the message that is being answered; see `MissionNotices.h`.
  Counts latest;

 private:
  int In(const Period& period, int no, Deed deed) const;
};

/// Call it where the deed is answered. The client learns after that answer which missions it has completed.
void Did(User& user, Deed deed, int times = 1);

/// A match against a team, as missions see it.
struct PlayedMatch {
  Deed mode;
  bool isWon = false;
  int hits = 0, homeruns = 0, strikeouts = 0;
};
void Did(User& user, const PlayedMatch& match);

}  // namespace StandIn
