// What the user sees when he has founded a club or changed his own.

#include "shell/bars/MainTopUI.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubRefusals.h"
#include "social/club/create/ClubCreateBoxUI.h"
#include "social/club/create/ClubDefineTBL.h"
#include "social/club/create/CreateMessages.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/scene/ClubScene.h"
#include "ui/boxes/MessageBoxUI.h"

namespace GProtocol = Net::GProtocol;

SCENE_ANSWER(ClubScene, A_CLUB_CREATE) {
  Net::Result result = GProtocol::OnRecv_A_CLUB_CREATE(in);
  if (!result.isOK()) {
    return Club::Refuse(result, {{1, Club::kHasAClub},
                                 {2, StringId{970421}},
                                 {3, StringId{970423}},
                                 {4, StringId{970157}, int(ClubDefineTBL::GetData(ClubDefine::Reentrance_Time))},
                                 {5, StringId{970158}},
                                 {6, StringId{970422}},
                                 {7, StringId{970156}},
                                 {8, StringId{970159}},
                                 {9, StringId{970422}}});
  }
  MainTopUI::RefreshMyMoney();
  ClubManager::Inst().OnConnectStatus(ConnectState::Create);
  ClubInterface::OnConnectCServer();
}

SCENE_ANSWER(ClubScene, A_CLUB_INFO_CHANGE) {
  int useCash = 0, useMoney = 0;
  Net::Result result = GProtocol::OnRecv_A_CLUB_INFO_CHANGE(in, useCash, useMoney);
  if (!result.isOK()) {
    return Club::Refuse(result, {{1, StringId{970425}},
                                 {2, StringId{970417}},
                                 {3, StringId{970422}},
                                 {4, StringId{970433}},
                                 {5, StringId{970158}},
                                 {6, StringId{970423}},
                                 {7, StringId{970187}},
                                 {8, Club::kRankOutOfDate},
                                 {9, StringId{970156}},
                                 {10, StringId{970159}},
                                 {11, StringId{970436}}});
  }
  MainTopUI::RefreshMyMoney();
  MessageBoxUI::Open({.msg = StringId{useCash == 0 && useMoney == 0 ? 970418 : 970419}});
  ClubCreateBoxUI::Close();
  ClubInterface::RefreshMainScene();
}
