#include "modes/versus/widgets/EffectVersusRecordMission.h"

#include "modes/versus/VersusManager.h"
#include "modes/versus/scene/VersusScene.h"

void EffectVersusRecordMission::Close() {
  if (VersusInfo* info = VersusManager::Inst().vsCurrent()) info->isChangeMission = false;
  if (VersusScene* scene = VersusScene::current()) scene->RefreshUI();
}
