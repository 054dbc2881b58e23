/*
 * Fills a reel with mission names so that it stops on the current mission, and plays it. `Open`
 * sets the names before it starts the clip, and `OnUpdate` calls `Close` once the clip has ended.
 */
#include "modes/versus/widgets/EffectVersusRecordMission.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ClipPlayer.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/scene/VersusScene.h"
#include "modes/versus/tables/VersusRecordMissionNameTBL.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("EffectUI/EffectVersusRecordMission", EffectVersusRecordMission)

/// The name of the mission in that row of the table. After the last row it begins again with the first.
static Text NameInRow(int row) {
  int count = VersusRecordMissionNameTBL::GetDataCount();
  // The remainder of a negative row is negative in C++, hence the added `count`: with 8 missions,
  // row -5 becomes 3.
  return count > 0 ? Text(VersusRecordMissionNameTBL::Rows()[(row % count + count) % count].name) : Text();
}

void EffectVersusRecordMission::Open() {
  auto effect =
      MainUI::ActiveUI<EffectVersusRecordMission>(UI::VersusRecordMissionUI, "EffectUI/EffectVersusRecordMission");
  // Without a current mode the names stay as they are, but the clip still plays and its end closes
  // the effect.
  if (const VersusInfo* info = VersusManager::Inst().vsCurrent())
    effect->SetMissionNameInfo(info->vsCurrRecordMission.btMissionType);
  effect->anim->Play();
  AppSound::PlayUISound(UIEffectSound::Versus_Mission);
}

void EffectVersusRecordMission::Close() {
  // Cleared before the refresh, so that whatever the scene reads there already finds it false.
  if (VersusInfo* info = VersusManager::Inst().vsCurrent()) info->isChangeMission = false;
  if (VersusScene* scene = VersusScene::current()) scene->RefreshUI();
  MainUI::RemoveUI(UI::VersusRecordMissionUI);
}

bool EffectVersusRecordMission::isActiveEff() { return MainUI::IsActiveUI(UI::VersusRecordMissionUI); }

void EffectVersusRecordMission::Describe(Fields& f) { FIELDS(anim, lstSlotNameGroupA, lstSlotNameGroupB); }

// For type 7, group A begins at row 1, so its label 5 gets row 6, the row of type 7. Type 1 begins
// at row -5, which `NameInRow` wraps around.
void EffectVersusRecordMission::SetMissionNameInfo(int type) {
  // The missions' types are their rows, counted from 1.
  for (int row = type - 1 - kStop; const Ref<Label>& label : lstSlotNameGroupA)
    UIUtil::SetLabel(label, NameInRow(row++));
  for (int row = 0; const Ref<Label>& label : lstSlotNameGroupB) UIUtil::SetLabel(label, NameInRow(row++));
  // Sets the decisive label again by type, so that it is right even where the rows are not in the
  // order of the types.
  UIUtil::SetLabel(At(lstSlotNameGroupA, kStop), VersusRecordMissionNameTBL::GetDataName(type));
}

void EffectVersusRecordMission::OnUpdate() {
  if (!anim->IsPlaying()) Close();
}
