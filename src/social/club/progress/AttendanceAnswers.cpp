#include "social/club/ClubManager.h"
#include "social/club/ClubRefusals.h"
#include "social/club/house/ClubMainScene.h"
#include "social/club/progress/AttendanceMessages.h"
#include "social/club/progress/ClubDailyCheckBoxUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/scene/ClubScene.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"

namespace {

void OnAttended(const Ref<ClubScene>& scene, PacketRead& in) {
  using enum Net::GProtocol::ClubAttendanceRefusal;
  constexpr StringId kNoLongerMember{970060}, kClubGifts{970408}, kHasCheckedIn{970426};
  Net::Result result = Net::GProtocol::OnRecv_A_CLUB_ATTENDANCE_RECV(in);
  bool isIn = result.isOK() || result == HadIt;
  if (isIn) ClubManager::Inst().dailyCheck.isCheck = true;
  if (result.isOK()) MainTopUI::RefreshMyMoney();
  if (result == InNoClub) {
    ClubManager::Inst().OnLeaveClub();
    scene->GoTo(ClubSceneState::Search);
  }
  if (!isIn) return Club::Refuse(result, {{InNoClub, kNoLongerMember}});

  auto house = scene->Shown<ClubMainScene>();
  if (!house) return;
  house->Refresh();
  if (result.isOK()) {
    ClubInterface::OnClubOnlineMember();
    ClubInterface::OnDailyCheckInfo();
  } else {
    MessageBoxUI::Open({.title = kClubGifts, .msg = kHasCheckedIn});
  }
}

}  // namespace

SCENE_ANSWER(ClubScene, A_CLUB_ATTENDANCE_RECV) { OnAttended(scene, in); }
SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_ATTENDANCE_RECV) { OnAttended(scene, in); }

SCENE_ANSWER(ClubScene, A_CLUB_ATTENDANCE_INFO) {
  std::vector<int> userKeys;
  Net::Result result = Net::GProtocol::OnRecv_A_CLUB_ATTENDANCE_INFO(in, userKeys);
  if (!result.isOK()) return Club::Refuse(result);
  if (scene->Shown<ClubMainScene>()) ClubDailyCheckBoxUI::Open(std::move(userKeys));
}
