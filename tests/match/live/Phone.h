#pragma once

#include "league/MatchTypes.h"
#include "league/VersusTypes.h"

/// A client without screens, in its own process, that plays one live match, which is a match between two users. It only
/// moves when a test orders a frame, so a match goes the same way every time.
class Phone {
 public:
  static constexpr float kFrame = 0.02f;

  struct Setup {
    std::string accountID;
    uint16_t port = 0;
    uint32_t matchID = 0;
    Versus::eInningType innings = Versus::eInningType::Inning1;
    int seed = 1;
    /// False for a phone that nobody touches.
    bool hasUser = true;
  };
  /// What both phones and the server have to agree on.
  struct Standing {
    bool operator==(const Standing&) const = default;
    friend std::ostream& operator<<(std::ostream& out, const Standing& standing);

    int inning, half, away, home, outs, balls, strikes, batter, pitcher;
    std::array<int, 3> runners;
    int playByPlay;
  };
  struct Sight {
    Match::StateType state;
    Match::PlayModuleType module;
    Standing now;
    /// What this phone itself has counted: the plays so far, the outs in the half-inning when the last play ended, and
    /// the runs in that play.
    int playsSeen, outsSeen, runsSeen;
    bool hasResult;
    int result, awayRuns, homeRuns, awayHits, homeHits, points;
    /// The first error that it logged.
    char trouble[2000];
  };

  explicit Phone(const Setup& setup);
  Phone(const Phone&) = delete;
  /// Stops the phone without a word to the server, as if its battery were taken out.
  ~Phone();

  /// Together, these two play one frame; in between, the phones work in parallel.
  void BeginFrame();
  void EndFrame();
  /// Says what every player in the match is doing.
  std::string Describe();

  const Sight& sight() const { return *sight_; }

 private:
  Sight* sight_;
  int line_, process_;
};
