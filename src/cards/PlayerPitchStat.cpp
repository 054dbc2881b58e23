#include "cards/PlayerPitchStat.h"

#include "crafting/myplayer/tables/MyPlayerAddPitchTBL.h"

PlayerPitchStat PlayerPitchStat::ConvertNClone_MyPlayer(int handPitch, int type) const {
  const auto* data = MyPlayerAddPitchTBL::GetPitchingData(handPitch + 1, type);
  return {data ? data->pitchingID : pitchID, pitchStat};
}
