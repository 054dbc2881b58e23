#pragma once

#include "league/VersusTypes.h"
#include "modes/versus/lobby/VersusLobbyScene.h"

class VersusModeSceneUI;

/// The lobby of one ranked mode.
class VersusModeScene : public VersusLobbyScene {
 public:
  VersusModeScene(VersusScene& root, Versus::eModeType type);

  void Enter() override;
  void Exit() override;
  void Refresh() override;
  void RefreshADInfo();
  /// Updates the list of missions if it is open.
  void OnNewWeek();
  /// Tells the server that the user is offered an advert in place of a ticket; does nothing if they are not.
  void SendComercialInfo() const;

 private:
  void Bind(VersusModeSceneUI& screen);
  void Refresh_ClubWarEvent();
  void OnTicketRefilled() override { RefreshADInfo(); }
  void MakeFresh() override;
  void OnClickTab(Versus::eModeType mode);
  void OnClickRankHistory();
  void OnClickRecordHistory();
  void OnClickRecordMission();
  void OnClickAD();

  VersusInfo& vsInfo;
  Ref<VersusModeSceneUI> versusModeUI;
  /// True once the mode's data have been requested since the scene was loaded.
  bool isSendPacket = false;
};
