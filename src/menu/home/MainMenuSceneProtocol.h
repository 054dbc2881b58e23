/*
 * Declares both halves of the main menu's exchange with the server: public methods that send
 * requests, and private handlers that each take an answer's packet, with `OnRecvMessage` as the
 * public entry for incoming messages.
 */
#pragma once

#include "net/IProtocol.h"
#include "social/attendance/EventDailyData.h"
#include "ui/boxes/MessageTypes.h"

class MainMenuScene;

/// Takes the answers about attendance, mission rewards and hot times while the main menu is the active scene.
class MainMenuSceneProtocol : public SceneProtocol<MainMenuScene> {
 public:
  void OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) override;

  void OnSend_R_DAILY_UPDATE_ATTENDANCE();
  void OnSend_R_DAILY_UPDATE_COMEBACK();
  void OnSend_R_DAILY_UPDATE_ACCUMULARE_ATTENDANCE();
  void OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY();
  void OnSend_R_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY();
  void OnSend_R_HOTTIME_INFO();

 private:
  void OnRecv_A_DAILY_UPDATE_ATTENDANCE(PacketRead& in);
  void OnRecv_A_DAILY_UPDATE_COMEBACK(PacketRead& in);
  // This class declares no matching request: `NewComebackMissionItemUI::OnClickGetReward` sends it
  // through `Net::GProtocol`.
  void OnRecv_A_COMEBACK_MISSION_REWARD(PacketRead& in);
  void OnRecv_A_HOTTIME_INFO(PacketRead& in);
  void OnRecv_A_DAILY_UPDATE_ACCUMULARE_ATTENDANCE(PacketRead& in);
  void OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_7DAY(PacketRead& in);
  void OnRecv_A_DAILY_UPDATE_ATTENDANCE_EVENT_14DAY(PacketRead& in);
  // Asked for from outside as well, by `NewComBackMissionUI::OnClickMove` when the current mission
  // is attendance.
  void OnRecv_A_ATTENDANCE_INFO(PacketRead& in);

  void MarkAttended(EventDailyData::EventData& event, int count);
  void ShowAttended(int day);
  static void OnClickGetItemOK(MsgID id);
};
