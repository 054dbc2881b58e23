#pragma once

#include "team/users/ILineupInfo.h"

/// A lineup for display that is filled card by card.
class TeamLineupInfo final : public ILineupInfo {
 public:
  TeamLineupInfo(int roster, int teamNo) : roster_(roster), teamNo_(teamNo) {}

  int roster() const override { return roster_; }
  int teamNo() const override { return teamNo_; }
  const std::string& teamName() const override { return teamName_; }
  int teamUniformID() const override { return teamUniformID_; }
  std::span<const Ptr<PlayerBase>> batterLineup() const override { return batters_; }
  std::span<const Ptr<PlayerBase>> pitcherLineup() const override { return pitchers_; }

  void SetTeamName(std::string name) { teamName_ = std::move(name); }
  void SetTeamUniform(int uniformID) { teamUniformID_ = uniformID; }
  /// Puts the player into the slot that is stored in his card.
  void SetPlayer(const Ptr<PlayerBase>& player);

 private:
  int roster_, teamNo_, teamUniformID_ = 0;
  std::string teamName_;
  std::array<Ptr<PlayerBase>, 15> batters_;
  std::array<Ptr<PlayerBase>, 11> pitchers_;
};
