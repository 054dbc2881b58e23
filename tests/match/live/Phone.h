#pragma once

#include "match/core/MatchTypes.h"
#include "modes/versus/VersusTypes.h"

/// A client without screens in a process of its own, which plays one live match. It moves only when it is told to, so
/// several of them and a stand-in play the same match every time.
class Phone {
 public:
  static constexpr float kFrame = 0.02f;

  struct Setup {
    std::string accountID;
    uint16_t port = 0;
    uint32_t matchID = 0;
    Versus::eInningType innings = Versus::eInningType::Inning1;
    int seed = 1;
    /// Otherwise nobody touches it.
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
    /// What it made of the last play by itself, before the server had its say.
    int playsSeen, outsSeen, runsSeen;
    bool hasResult;
    int result, awayRuns, homeRuns, awayHits, homeHits, points;
    /// The first error that it logged.
    char trouble[2000];
  };

  explicit Phone(const Setup& setup);
  Phone(const Phone&) = delete;
  /// As if its battery were taken out.
  ~Phone();

  /// Both have to be called for each frame; the phones work side by side in between.
  void BeginFrame();
  void EndFrame();
  /// Who is doing what.
  std::string Describe();

  const Sight& sight() const { return *sight_; }

 private:
  Sight* sight_;
  int line_, process_;
};
