#include "modes/versus/records/VersusSetInfo.h"

#include "cards/rosters/Roster.h"
#include "modes/versus/VersusUtility.h"

using namespace Versus;

VersusSetInfo::VersusSetInfo(eModeType modeType, eInningType innType, Match::GameRule ruleType)
    : modeType(modeType),
      inningType(innType),
      playType(Utility::GetDefaultPlayType(modeType)),
      ruleType(ruleType),
      playRoster(Roster::defRosterNo) {}

void VersusSetInfo::RegLoad() { playRoster = Utility::LoadPlayRoster(modeType); }

void VersusSetInfo::SetPlayRoster(int roster) {
  playRoster = roster;
  Utility::SavePlayRoster(modeType, roster);
}

uint8_t VersusSetInfo::btVersusType() const { return Utility::GetVersusType(playType); }
void VersusSetInfo::SetVersusType(uint8_t versusType) { playType = Utility::GetPlayType(versusType); }
