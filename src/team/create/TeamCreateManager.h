#pragma once

/// What the user has chosen so far for the first team.
// Partial: only what the login, the main menu and the card screens need.
class TeamCreateManager : public Singleton<TeamCreateManager> {
 public:
  int teamNo = 0, nation = 0;
  std::string teamName;
};
