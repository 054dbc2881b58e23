#pragma once

#include "match/presentation/hosts/PlayScreen.h"
#include "match/presentation/relay/RelayEffect.h"

class Label;
namespace Match {
class Player;
}

/// The mark of one runner, with his name and his speed.
class MatchMiniMapRunner : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the runner; hidden without one.
  void Apply(const Ref<Match::Player>& player);

 private:
  Ref<Label> label_Name, label_Speed;
};

/// Shows who is on base, and lets the runners run when a play is shown.
class MatchRelayMiniMapUI : public PlayScreen, public RelayEffect {
 public:
  void Describe(Fields& f) override { FIELDS(runnerUI, runTime); }
  void Init() override;

  void OnPlay(SimulationResult result) override;
  void OnPlaying() override;
  bool isComplete() const override { return !isRunning; }

 private:
  /// Home plate, then first, second and third.
  static constexpr int kBases = 4;
  using Occupants = std::array<Ref<Match::Player>, kBases>;

  bool IsShownIn(StateType state) const override;
  void Apply() override;
  static Occupants RunnersNow();
  /// 4 when he has scored; nothing when he is out or still at the plate.
  static std::optional<int> BaseReachedBy(const Ref<Match::Player>& player);
  /// Shows everybody but the batter, whose card stands beside the plate.
  void ShowRunners(const Occupants& players);
  /// A point on the base path; `way` counts bases from home plate on.
  Vec3 PlaceAt(float way) const;

  /// The mark of each base's runner, which rests on that base.
  std::array<Ref<MatchMiniMapRunner>, kBases> runnerUI;
  /// How many seconds every run takes, however far it goes.
  float runTime = 2;

  std::array<Vec3, kBases> initPos{};
  /// The base to which each runner runs, by the base from which he starts.
  std::array<int, kBases> targets{};
  float elapsed = 0;
  bool isRunning = false;
};
