#pragma once

class Label;
class Sprite;
namespace Match {
class TeamInfo;
}

/// The powers of the two teams of a match, side by side.
class MatchTeamOverallUI : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::TeamInfo& AwayteamInfo, const Match::TeamInfo& HometeamInfo);

 protected:
  void OnCreate() override;

 private:
  void Apply(int index, const Match::TeamInfo& teamInfo);

  /// The captions of the four rows.
  std::array<Ref<Label>, 4> label;
  // Away first, then home.
  std::array<Ref<Label>, 2> label_PlayerName, label_PitcherPower, label_BatterPower, label_TeamPower;
  std::array<Ref<Sprite>, 2> sprite_Nation;
};
