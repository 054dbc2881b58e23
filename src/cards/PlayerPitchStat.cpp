/*
 * Exchanges a slot's pitch id through a table that counts hands from 1, and keeps the old id if
 * nothing is found.
 */
#include "cards/PlayerPitchStat.h"

#include "cards/myplayer/MyPlayerAddPitchTBL.h"

PlayerPitchStat PlayerPitchStat::ConvertNClone_MyPlayer(int handPitch, int type) const {
  const auto* data = MyPlayerAddPitchTBL::GetPitchingData(handPitch + 1, type);
  return {data ? data->pitchingID : pitchID, pitchStat};
}
