#pragma once

/// The stat list of the screen on which a user-created player grows.
// Partial: only what the login, the main menu and the card screens need.
class MyPlayerGrowPlayerStatUI {
 public:
  NESTED_ENUM(PlayerStat, int, None, P_Control, P_Movement, P_Power, P_Speed, P_Stamina, P_Spirits, P_Recovery,
              B_LContact, B_RContact, B_Power, B_Eye, B_Speed, B_Defense, B_Throw, Max)
};
