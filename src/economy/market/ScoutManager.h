#pragma once

/// What the user has chosen on the scouting screen.
// Partial: only what the login, the main menu and the card screens need.
class ScoutManager : public Singleton<ScoutManager> {
 public:
  void Initialize() { Destroy(); }
  void Destroy() {
    selectedScouterIndex = selectedPlayerIndex = 0;
    isLoaded_ScoutPacket = false;
  }

  int selectedScouterIndex = 0, selectedPlayerIndex = 0;
  /// The server has described the scouts since the login.
  bool isLoaded_ScoutPacket = false;
};
