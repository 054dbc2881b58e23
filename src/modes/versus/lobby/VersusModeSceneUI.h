#pragma once

#include "league/VersusTypes.h"
#include "ui/screens/UIBase.h"

class ADButtonUI;
class Button;
class Toggle;
class VersusModeDetailInfoUI;
class VersusModeRankListUI;
class VersusTopbarBoxUI;
struct VersusInfo;

/// The lobby of a ranked mode: the tabs, the user's standing, the leaders and the button that starts a match.
class VersusModeSceneUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(VersusInfo& info);
  /// Replaces the start button by one that shows an advert, if the user has no ticket and may still watch an advert.
  void ApplyADInfo();

  Ref<VersusTopbarBoxUI> uiTopBarBox;
  Ref<VersusModeDetailInfoUI> uiModeDetailInfo;
  Ref<VersusModeRankListUI> uiModeRankList;
  Callback<Versus::eModeType> onClickMode;
  Callback<> onInGameStart, onClickAD;

 private:
  void OnClickMoveMode(Versus::eModeType mode);
  void OnClickAction() { OnClickMoveMode(Versus::eModeType::Action); }
  void OnClickSimul() { OnClickMoveMode(Versus::eModeType::Simulation); }
  void OnClickMoveFriendly() { OnClickMoveMode(Versus::eModeType::Friendly); }
  void OnClickTrophyRoom();
  void OnClickInGameStart();
  void OnClickAD() { onClickAD(); }

  /// Indexed by ranked mode.
  std::vector<Ref<Toggle>> selectButton;
  Ref<Button> buttonEx_InGameStart;
  Ref<ADButtonUI> btn_AD;
};
