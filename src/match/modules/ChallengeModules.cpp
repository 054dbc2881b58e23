#include "match/modules/ChallengeModules.h"

#include "match/presentation/audio/GameSound.h"
#include "match/simulation/AISimulationDataTBL.h"

namespace Match {

void ChallengePlayModule::OnUpdate(StateType state) {
  SinglePlayModule::OnUpdate(state);
  if (state != StateType::GameExit || !IsTimeUp(gameExitTime)) return;
  GameSound::StopBGMSound(BGMSoundType::InGameInning, 0);
  SinglePlayModule::OnEnterGameExit();
}

void ChallengeAIModule::Initialize() {
  RelayPlayModule::Initialize();
  AISimulationDataTBL::SetSimulType(AISimulationType::Challenge);
}

}  // namespace Match
