#pragma once

#include "modes/versus/boxes/VersusModeBoxUI.h"

class Toggle;
class VersusHistoryRecordGroupUI;
class VersusHistoryRecordTeamInfoUI;

/// The user's latest matches in a mode, and his players' figures. Its tabs show their pages by themselves.
class VersusRecordBoxUI : public VersusModeBoxUI {
 public:
  /// On its first tabs.
  static void OpenRecord(Versus::eModeType modeType);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  void OnClickTab();
  void OnClickRoleTab();

  Ref<Toggle> toggle_GameRecord, toggle_Pitcher;
  Ref<VersusHistoryRecordTeamInfoUI> uiGameRecordInfo;
  Ref<VersusHistoryRecordGroupUI> uiHistoryRecordPitcherInfo, uiHistoryRecordBatterInfo;
};
