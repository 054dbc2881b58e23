#pragma once

#include "tests/support/match/PlayedGame.h"

/// A played match in which the test decides who is on base and what happens to the next pitch; it reports what the
/// players did. All players field, throw and run equally well, like regulars of the league.
class ScriptedField {
 public:
  struct Situation {
    /// The occupied bases, as in "1-3".
    std::string_view bases = "---";
    int outs = 0;
    /// Begins in the bottom of the ninth with the score tied, instead of the top of the first.
    bool isSuddenDeath = false;
    /// If `userFields`, the fielders throw only when `onFrame` tells them to. If `userRuns`, the runners go on beyond
    /// the next base only when it tells them to.
    bool userFields = false, userRuns = false;
  };

  /// What the fielder does with a batted ball: `Chance` lets his skill decide, `Fumble` drops it, and `Tunnel` lets it
  /// through between his legs.
  enum class Hands { Sure, Chance, Fumble, Tunnel };

  struct Swing {
    /// The speed in metres per second, and the angles in degrees above the ground and to the right of centre field.
    float speed = 0, up = 0, right = 0;
    Hands hands = Hands::Sure;
    bool isBunt = false;
  };

  struct Outcome {
    /// The fielders who had the ball, in the scorer's way: "6-4-3".
    std::string fielders;
    /// Counted in this play only.
    int outs = 0, runs = 0, errors = 0;
    std::string bases;
    /// The match's state after the play.
    Match::StateType next{};
    float seconds = 0;
    /// What no spectator would believe, or why the play did not end; empty if nothing was wrong.
    std::string faults;
  };

  explicit ScriptedField(uint64_t seed = 1);

  Outcome Hit(const Situation& situation, const Swing& swing);
  /// The runner on this base, 1 to 3, steals while the batter takes the pitch.
  Outcome Steal(const Situation& situation, int base);
  Outcome HitBatter(const Situation& situation);
  Outcome Walk(const Situation& situation);
  /// The batter takes the third strike without swinging.
  Outcome StrikeOut(const Situation& situation);
  /// The batter swings at the third strike and misses.
  Outcome Fan(const Situation& situation);
  /// The pitcher throws to this base. If `isStealing`, the runner there has set out for the next one.
  Outcome PickOff(const Situation& situation, int base, bool isStealing = false);

  PlayedGame game;
  /// Everything that the players did in the last play, with the seconds since it began.
  std::string diary;
  /// Runs after every frame of a play.
  Callback<> onFrame;

 private:
  struct Seen {
    std::string doing;
    Vec3 place{0};
  };

  bool Arrange(const Situation& situation);
  Outcome Follow();
  void Watch();
  void WatchBall();
  void Note(E_PLAYER_POSITION role, std::string doing, Vec3 place);

  Outcome outcome;
  Map<E_PLAYER_POSITION, Seen> seen;
  Vec3 ballPlace{0};
  bool wasHeld = false;
};
