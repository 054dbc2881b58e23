#pragma once

/// How strong the pitchers and the batters of each roster are (their power), as last reported to the server; 0 while
/// not yet known.
class TeamPowerManager : public Singleton<TeamPowerManager> {
 public:
  bool Initialize();
  void Destroy() { pitcherPower = batterPower = {}; }

  int GetTeamPower(int roster) const { return GetTeamPitcherPower(roster) + GetTeamBatterPower(roster); }
  int GetTeamPitcherPower(int roster) const { return AtOrEmpty(pitcherPower, roster - 1); }
  int GetTeamBatterPower(int roster) const { return AtOrEmpty(batterPower, roster - 1); }
  void SetTeamPower(int roster, int pitcher, int batter);
  bool IsChangedTeamPower(int roster, int pitcher, int batter) const;
  /// Pitchers and batters of the first roster, then of the second.
  std::array<int, 4> GetTeamPowerAllInfo() const;

 private:
  std::array<int, 2> pitcherPower{}, batterPower{};
};
