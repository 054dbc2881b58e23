#pragma once

#include "modes/homerun/HomerunRecords.h"
#include "ui/screens/UIBase.h"

class HomerunBuffItemInfoUI;
class HomerunLineupInfoUI;
class HomerunSelectPlayerInfoUI;
class PlayerBase;

/// The screen before a game, where the user chooses the batter, the pitcher's hand and the buffs. It only reports these
/// choices to the sub-scene.
class HomerunStartSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows an empty panel for null.
  void ShowBatter(const Ptr<PlayerBase>& batter);

  Ref<HomerunLineupInfoUI> uiLineupInfo;
  Ref<HomerunBuffItemInfoUI> uiBuffItemInfo;
  Callback<Homerun::SelectPitcherType> onClickPitcherHand;
  Callback<> onClickStartGame;

 private:
  void OnClickPitcher(Homerun::SelectPitcherType hand);

  Ref<HomerunSelectPlayerInfoUI> uiSelectPlayerInfo;
};
