// What the user sees when they have founded a club or changed their own.

#include "social/club/ClubManager.h"
#include "social/club/ClubRefusals.h"
#include "social/club/create/ClubCreateBoxUI.h"
#include "social/club/create/ClubDefineTBL.h"
#include "social/club/create/CreateMessages.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/scene/ClubScene.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"

namespace GProtocol = Net::GProtocol;

static constexpr StringId kIntroductionTooLong{970156}, kNameTooLong{970158}, kForbiddenWord{970159},
    kEmblemNotUsable{970422}, kNameTaken{970423};

SCENE_ANSWER(ClubScene, A_CLUB_CREATE) {
  using enum GProtocol::ClubCreateRefusal;
  constexpr StringId kCannotAfford{970421}, kFoundAfterLeaving{970157};
  Net::Result result = GProtocol::OnRecv_A_CLUB_CREATE(in);
  if (!result.isOK()) {
    return Club::Refuse(result,
                        {{HasAClub, Club::kHasAClub},
                         {CannotAfford, kCannotAfford},
                         {NameTaken, kNameTaken},
                         {LeftLately, kFoundAfterLeaving, int(ClubDefineTBL::GetData(ClubDefine::Reentrance_Time))},
                         {NameTooLong, kNameTooLong},
                         {BadEmblem, kEmblemNotUsable},
                         {IntroductionTooLong, kIntroductionTooLong},
                         {ForbiddenWord, kForbiddenWord},
                         {BadEmblem2, kEmblemNotUsable}});
  }
  MainTopUI::RefreshMyMoney();
  ClubManager::Inst().OnConnectStatus(ConnectState::Create);
  ClubInterface::OnConnectCServer();
}

SCENE_ANSWER(ClubScene, A_CLUB_INFO_CHANGE) {
  using enum GProtocol::ClubChangeRefusal;
  constexpr StringId kNoLongerMember{970425}, kNoRight{970417}, kTooFewDiamonds{970433}, kNameTooShort{970187},
      kNotNow{970436}, kSettingsChanged{970418}, kNewName{970419};
  int useCash = 0, useMoney = 0;
  Net::Result result = GProtocol::OnRecv_A_CLUB_INFO_CHANGE(in, useCash, useMoney);
  if (!result.isOK()) {
    return Club::RefuseInBox(result, {{InNoClub, kNoLongerMember},
                                      {NoRight, kNoRight},
                                      {BadEmblem, kEmblemNotUsable},
                                      {CannotAfford, kTooFewDiamonds},
                                      {NameTooLong, kNameTooLong},
                                      {NameTaken, kNameTaken},
                                      {NameTooShort, kNameTooShort},
                                      {RankOutOfDate, Club::kRankOutOfDate},
                                      {IntroductionTooLong, kIntroductionTooLong},
                                      {ForbiddenWord, kForbiddenWord},
                                      {NotNow, kNotNow}});
  }
  MainTopUI::RefreshMyMoney();
  MessageBoxUI::Open({.msg = useCash == 0 && useMoney == 0 ? kSettingsChanged : kNewName});
  ClubCreateBoxUI::Close();
  ClubInterface::RefreshMainScene();
}
