/*
 * Fills a popup with one mode's match record and with the pitcher and batter statistics.
 * OpenRecord is the entry: it gets the box from MainUI, resets both tab rows and hands the same
 * VersusInfo to the three parts. The tab handlers only play a sound.
 */
#include "modes/versus/boxes/VersusRecordBoxUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/boxes/VersusHistoryRecordGroupUI.h"
#include "modes/versus/boxes/VersusHistoryRecordTeamInfoUI.h"
#include "ui/screens/MainUI.h"

TEMPLATE("Versus/VersusRecordBoxUI", VersusRecordBoxUI)

void VersusRecordBoxUI::OpenRecord(Versus::eModeType modeType) {
  auto box = MainUI::ActiveUI<VersusRecordBoxUI>(UI::VersusRecordBox, "Versus/VersusRecordBoxUI");
  // Both toggles are set before the mode is looked up, so the tabs are reset even if no record is
  // found.
  box->toggle_GameRecord->Set(true);
  box->toggle_Pitcher->Set(true);
  const VersusInfo* info = box->ApplyMode(modeType);
  // Without a record the box stays open, and its three parts are not filled.
  if (!info) return;
  box->uiGameRecordInfo->Apply(*info);
  box->uiHistoryRecordPitcherInfo->Apply(info->userRecords);
  box->uiHistoryRecordBatterInfo->Apply(info->userRecords);
}

void VersusRecordBoxUI::Describe(Fields& f) {
  VersusModeBoxUI::Describe(f);
  FIELDS(toggle_GameRecord, toggle_Pitcher, uiGameRecordInfo, uiHistoryRecordPitcherInfo, uiHistoryRecordBatterInfo);
  METHOD(OnClickTab);
  METHOD(OnClickRoleTab);
}

void VersusRecordBoxUI::Init() {
  uiHistoryRecordPitcherInfo->Init();
  uiHistoryRecordBatterInfo->Init();
}

void VersusRecordBoxUI::OnClickTab() { AppSound::PlayUISound(UIEffectSound::MenuSelect); }

void VersusRecordBoxUI::OnClickRoleTab() { AppSound::PlayUISound(UIEffectSound::Ok); }
