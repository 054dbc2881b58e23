#pragma once

#include "tests/support/match/PlayedGame.h"

/// A played match in which the test says who is on base and what happens to the next pitch, and a fan who tells what
/// he saw. Whoever plays, he fields, throws and runs like a regular of the league.
class ScriptedField {
 public:
  struct Situation {
    /// As in "1-3".
    std::string_view bases = "---";
    int outs = 0;
    /// The bottom of the ninth, tied; otherwise the top of the first.
    bool isSuddenDeath = false;
    /// From the crack of the bat on, that side throws or runs only as `onFrame` tells it to.
    bool userFields = false, userRuns = false;
  };

  /// What the fielder does with a batted ball; `Chance` leaves it to his glove.
  enum class Hands { Sure, Chance, Fumble, Tunnel };

  struct Swing {
    /// Metres a second; degrees above the ground, and to the right of centre field.
    float speed = 0, up = 0, right = 0;
    Hands hands = Hands::Sure;
    bool isBunt = false;
  };

  struct Outcome {
    /// Who had the ball in turn, as the scorer writes it: "6-4-3".
    std::string fielders;
    /// Made in this play.
    int outs = 0, runs = 0, errors = 0;
    std::string bases;
    /// The state that followed it.
    Match::StateType next{};
    float seconds = 0;
    /// What no fan would believe, or why the play did not end; empty for a sound one.
    std::string faults;
  };

  explicit ScriptedField(uint64_t seed = 1);

  Outcome Hit(const Situation& situation, const Swing& swing);
  /// The runner on that base, 1 to 3, goes with a pitch that is taken.
  Outcome Steal(const Situation& situation, int base);
  Outcome HitBatter(const Situation& situation);
  Outcome Walk(const Situation& situation);
  /// The batter looks at the third strike.
  Outcome StrikeOut(const Situation& situation);
  /// He swings past it.
  Outcome Fan(const Situation& situation);
  /// The pitcher throws to that base; its runner may be on his way to the next one.
  Outcome PickOff(const Situation& situation, int base, bool isStealing = false);

  PlayedGame game;
  /// Everything that the players did in the last play, by the fielding clock.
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
