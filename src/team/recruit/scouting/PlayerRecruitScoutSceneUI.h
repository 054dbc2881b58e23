#pragma once

#include "ui/screens/UIBase.h"

class ScoutManager;
class ScoutPlayerBoxUI;
class ScoutSendBoxUI;
struct Scouter;

/// Shows all scouts, or the report of one of them: the players whom he has found.
class PlayerRecruitScoutSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  void ShowScouters(const ScoutManager& scouts);
  void ShowReport(const Scouter& scouter);

  /// Gets the scout's kind.
  Callback<int> onClickScout;
  /// Gets the player's number in the report.
  Callback<int> onClickRecruit;
  Callback<> onClickRefreshReport;

 private:
  void OnClickRefreshReport();

  Ref<ScoutSendBoxUI> uiScoutSendBox;
  Ref<ScoutPlayerBoxUI> uiScoutPlayerBox;
};
