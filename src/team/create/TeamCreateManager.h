#pragma once

/// What the user has chosen so far for the first team.
class TeamCreateManager : public Singleton<TeamCreateManager> {
 public:
  int teamNo = 0, nation = 0;
  std::string teamName;
};
