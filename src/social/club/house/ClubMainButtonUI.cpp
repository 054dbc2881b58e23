#include "social/club/house/ClubMainButtonUI.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/community/ClubCommunityBoxUI.h"
#include "social/club/donation/ClubDonateBoxUI.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/war/ClubBattleDefineTBL.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/links/AppMove.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/House/ButtonUI", ClubMainButtonUI)

namespace {
constexpr StringId kIsOver{970568};

void TellWarIsClosed() {
  MessageBoxUI::Open({.msg = kIsOver, .onMsg = [](MsgID) { AppScene::ForceLoad(SceneType::MainMenuScene); }});
}

/// Runs `act` if the club war is open and the user's club takes part; otherwise tells the user why not.
void InTheWar(Callback<> act) {
  constexpr StringId kNeedsMembers{970558};
  const Club::ClubWar& war = ClubManager::Inst().clubWarInfo;
  if (!war.isOpenedClubWar()) return TellWarIsClosed();
  if (war.isEnteredClubWar()) return act();
  int members = static_cast<int>(ClubBattleDefineTBL::GetData(ClubBattleDefine::Join_Members));
  MessageBoxUI::Open({.msg = Manage::Utility::GetStringFormat(kNeedsMembers, members)});
}

}  // namespace

void ClubMainButtonUI::Describe(Fields& f) {
  FIELDS(button_DailyCheck, button_ClubWar, button_ClubWarRanking, button_ClubWarUnabled, goClubApproveNoti);
  METHOD(OnDonate);
  METHOD(OnLiveTalk);
  METHOD(OnDailyCheck);
  METHOD(OnMission);
  METHOD(OnClubWar);
  METHOD(OnApprove);
  METHOD(OnClubWarRanking);
  METHOD(OnClubWarUnabled);
}

void ClubMainButtonUI::Refresh() {
  constexpr StringId kAttendance{970103}, kCheckIn{970102};
  RefreshClubJoinState();
  RefreshClubWarState();
  bool isCheck = ClubManager::Inst().dailyCheck.isCheck;
  UIUtil::SetLabel(button_DailyCheck->object(), "Label_Name", isCheck ? kAttendance : kCheckIn);
}

void ClubMainButtonUI::RefreshClubJoinState() {
  UIUtil::SetActive(goClubApproveNoti, Club::Utility::AnswersRequests() && ClubManager::Inst().joinRecvCount > 0);
}

void ClubMainButtonUI::RefreshClubWarState() {
  const Club::ClubWar& war = ClubManager::Inst().clubWarInfo;
  bool isOpen = war.isOpenedClubWar(), isLeftOut = isOpen && !war.isEnteredClubWar();
  UIUtil::SetActive(button_ClubWarUnabled, isLeftOut);
  for (const Ref<Button>& button : {button_ClubWar, button_ClubWarRanking}) {
    UIUtil::SetActive(button, !isLeftOut);
    UIUtil::SetButton(button, isOpen);
  }
}

void ClubMainButtonUI::OnDonate() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubDonateBoxUI::Open()->onClickDonate = {this, &ClubInterface::OnDonate};
  ClubInterface::OnDonateInfo();
}

void ClubMainButtonUI::OnDailyCheck() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubManager::Inst().dailyCheck.isCheck ? ClubInterface::OnDailyCheckInfo() : ClubInterface::OnDailyCheckRecv();
}

void ClubMainButtonUI::OnLiveTalk() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubCommunityBoxUI::Open(ClubCommunityBoxUI::TabType::Chat);
}

void ClubMainButtonUI::OnMission() {
  constexpr int kMissions = 300, kOfTheClub = 5;
  AppSound::PlayUISound(UIEffectSound::Ok);
  AppMove::Action(kMissions, kOfTheClub);
}

void ClubMainButtonUI::OnClubWar() {
  constexpr int kRankedMatches = 1;
  AppSound::PlayUISound(UIEffectSound::Ok);
  InTheWar([] { AppScene::Load(SceneType::VersusScene, kRankedMatches); });
}

void ClubMainButtonUI::OnClubWarRanking() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  InTheWar(&ClubInterface::OnClubWarInfo);
}

void ClubMainButtonUI::OnClubWarUnabled() { OnClubWar(); }

void ClubMainButtonUI::OnApprove() {
  constexpr StringId kNoRight{970162};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (!Club::Utility::IsAuth(ClubAuthority::isJoinConfirm)) return MessageUI::Active(kNoRight);
  ClubInterface::OnClubJoinRecvList(0);
}
