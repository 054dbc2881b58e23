#pragma once

#include "modes/versus/boxes/VersusModeBoxUI.h"

class Toggle;
class VersusHistoryRecordGroupUI;
class VersusHistoryRecordTeamInfoUI;

/// The user's latest matches in a mode, and the players' statistics. The layout connects its tabs to their pages.
class VersusRecordBoxUI : public VersusModeBoxUI {
 public:
  /// Opens the box with the first tab chosen in each of its two rows.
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
