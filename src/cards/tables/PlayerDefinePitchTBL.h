#pragma once

#include "app/tables/Table.h"

struct PlayerDefinePitch {
  int uID = 0;
  std::string korName;
  int stringID = 0, commonStrID = 0;
  std::string icon, icon2;
  uint8_t pitchGroup = 0, pitchTurn = 0;
  /// The number of marks by which the screen shows how sharply the pitch breaks. It depends on the average of the
  /// pitcher's four values for the pitch: `4055` is the number for an average of 40 to 55, and so on.
  uint8_t pitchTurnCount4055 = 0, pitchTurnCount5670 = 0, pitchTurnCount7185 = 0, pitchTurnCount86100 = 0,
          pitchTurnCount101120 = 0, pitchTurnCount121150 = 0;
  float pitchStartX100 = 0, pitchStartX40 = 0, pitchStartY100 = 0, pitchStartY40 = 0;
};

/// The name, icon and break of each kind of pitch.
class PlayerDefinePitchTBL : public KeyedTable<PlayerDefinePitchTBL, PlayerDefinePitch, &PlayerDefinePitch::uID> {
  PlayerDefinePitch ReadRow(const Row& row) override;
};
