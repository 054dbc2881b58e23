#include "shell/bars/MainBottomBar.h"

#include "app/frame/AppScene.h"
#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "economy/events/BannerData.h"
#include "economy/events/BannerSpacialUI.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Panel.h"
#include "engine/ui/Tween.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"
#include "menu/guide/GuideViewUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/messages/FriendRoomMessages.h"
#include "shell/AppMaster.h"
#include "shell/bars/QuickMenuBlockTBL.h"
#include "shell/bars/QuickMenuUI.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubNoticeManager.h"
#include "social/club/ClubUtility.h"
#include "social/friends/FriendMatchAcceptBoxUI.h"
#include "social/friends/FriendMatchInviteBoxUI.h"
#include "social/ticker/BroadCastManager.h"
#include "social/ticker/MissionNoticeManager.h"
#include "social/ticker/MissionNoticeUI.h"
#include "ui/boxes/MessageUI.h"
#include "ui/controls/UIButtonEx.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("Common/MainBottomUI", MainBottomBar)

namespace {

constexpr StringId kMissionCaption{936010}, kClubCaption{970001};
/// In units per second.
constexpr float kBroadCastSpeed = 80;

bool IsShowingMatchResult() {
  Versus::eStatus versus = VersusManager::Inst().status;
  switch (AppScene::sceneType()) {
    case SceneType::VersusScene:
      return versus == Versus::eStatus::FriendlyResult || versus == Versus::eStatus::MatchResult;
    case SceneType::SeasonScene:
      return SeasonManager::Inst().status == SeasonStatus::MatchResult;
    default:
      return false;
  }
}

}  // namespace

void MainBottomBar::Describe(Fields& f) {
  FIELDS(panel_Left, panel_Right, panel_LeftBtn, panel_Notice, panel_BroadCast, label_Broadcast, label_MissionNotice,
         label_mission, label_friend, label_TeamName, MissionNotice, ClubNotice, goTeamInfo, btn_Left, btn_Friend,
         btn_Home, Btn_Guide, sprite_TeamColor, sprite_TeamLogo, sprite_ClubIcon, quickMenuUI, missionNotice);
  METHOD(OnLeftClick);
  METHOD(OnHomeClick);
  METHOD(OnRightClick);
  METHOD(OnClick_Friend);
  METHOD(OnFinishBroadCast);
  METHOD(OnFinishMissionNotice);
}

void MainBottomBar::OnCreate() {
  panel = object().GetOrAdd<Panel>();
  defalutDepth = panel->depth();
  UIUtil::SetActive(MissionNotice, false);
  UIUtil::SetActive(ClubNotice, false);
  UIUtil::SetActive(btn_Friend, false);
  AppScene::OnChangeScene(&CheckScene);
}

void MainBottomBar::Show(Type type, Callback<> leftBtnAction, int depth) {
  SetActive(true);
  LeftBtnAction = std::move(leftBtnAction);
  SetDepth(depth);
  PlaceBanner();
  isLockBtn = false;
  type_ = type;

  bool isMain = type == Type::Main;
  UIUtil::SetActive(btn_Left, isMain);
  UIUtil::SetActive(goTeamInfo, !isMain);
  UIUtil::SetActive(btn_Home, !isMain);
  ShowGuideButton();
  UIUtil::SetActive(quickMenuUI, !isMain);
  if (isMain) return;
  quickMenuUI->Apply(panel->depth() + 20);
  ShowTeam();
}

void MainBottomBar::SetDepth(int depth) {
  if (depth == -1) depth = defalutDepth;
  for (const Ref<Panel>& layer : {panel, panel_BroadCast, panel_Left, panel_Notice, panel_LeftBtn}) {
    layer->SetDepth(depth++);
  }
}

void MainBottomBar::PlaceBanner() {
  if (!banner_Spacial) return;
  banner_Spacial->SetActive(isActive());
  banner_Spacial->SetDepth(panel->depth() + 5);
  banner_Spacial->SetScale(AppScene::sceneType() == SceneType::MainMenuScene && !MainUI::IsActiveUI(UI::ShopPopup));
}

void MainBottomBar::Hide() {
  UIUtil::SetActive(banner_Spacial, false);
  SetActive(false);
}

void MainBottomBar::ShowTeam() {
  const UserBase& user = UserBase::Inst();
  label_TeamName->SetText(AsTyped(user.TeamName));
  if (const TeamListData* team = TeamListTBL::Find(user.TeamID())) {
    UIUtil::SetSprite(AppAtlas::Utility::GetTeamSymbolAtlas(sprite_TeamLogo), team->teamSymbol);
    UIUtil::SetColor(sprite_TeamColor, Manage::Utility::GetTeamColor(team->teamNo));
  }
  ShowClub();
}

void MainBottomBar::ShowClub() {
  const ClubManager& club = ClubManager::Inst();
  UIUtil::SetActive(sprite_ClubIcon, club.isJoin());
  if (club.isJoin()) Club::Utility::SetAuthImage(sprite_ClubIcon, club.myMemberInfo->authLevel);
}

void MainBottomBar::Lock(bool isLocked) {
  isLockBtn = isLocked;
  ShowQuickMenu(!isLocked);
}

void MainBottomBar::ShowQuickMenu(bool isShown) { UIUtil::SetActive(quickMenuUI, isShown); }

void MainBottomBar::ShowQuickButtonFor(SceneType sceneType, int subType) {
  quickMenuUI->SetActiveButton(!QuickMenuBlockTBL::IsExistInList(sceneType, subType));
  ShowGuideButton();
}

/// Hides the guide's button while the shop covers the scene that the guide explains.
void MainBottomBar::ShowGuideButton() {
  UIUtil::SetActive(Btn_Guide, !MainUI::IsActiveUI(UI::ShopPopup) && GuideViewUI::IsOffered());
}

void MainBottomBar::ShowInvitation(bool isShown) {
  constexpr StringId kInvitation{912239}, kNoLongerValid{912211};
  UIUtil::SetLabel(label_friend, kInvitation);
  UIUtil::SetActive(btn_Friend, isShown);
  invitationEnds_ = Time::real + FriendMatchInviteBoxUI::kPatience;
  if (isShown || !MainUI::IsActiveUI(UI::FriendMatchAcceptBoxUI)) return;
  MainUI::InactiveUI(UI::FriendMatchAcceptBoxUI);
  MessageUI::ActiveBriefly(kNoLongerValid);
}

void MainBottomBar::ShowSale(const Ptr<BannerSpacialData>& data) {
  if (!banner_Spacial && data && !data->expireTimer.isExpire()) {
    banner_Spacial = MainUI::ActiveUI<BannerSpacialUI>(UI::BannerSpacialUI, "MainMenu/BannerSpacialUI", /*active*/ true,
                                                       /*staticUI*/ true);
    if (!banner_Spacial) return;
    // Puts the banner into the row of buttons, where it doesn't cover the ticker.
    banner_Spacial->object().SetParent(panel_Right);
    banner_Spacial->object().SetSiblingIndex(0);
    PlaceBanner();
  }
  if (banner_Spacial) banner_Spacial->ApplySpacialShop(data);
}

bool MainBottomBar::Shuts() {
  if (!quickMenuUI->isActiveAndEnabled() || !quickMenuUI->isOpen()) return false;
  if (MainUI::IsPopupAbove(quickMenuUI->object().Get<Panel>()->depth())) return false;
  quickMenuUI->CloseQuickMenu();
  return true;
}

void MainBottomBar::OnUpdate() {
  // An invitation disappears when its time is over: the friend no longer waits then, even if the message that says so
  // never arrives.
  if (btn_Friend->object().activeSelf() && Time::real > invitationEnds_) ShowInvitation(false);
  if (!m_bPlayBroadCast) SetBroadCast(BroadCastManager::Inst().GetBroadCast());

  MissionNoticeManager& missions = MissionNoticeManager::Inst();
  if (!isMissionNoticeActive() && missions.isActive && missions.GetDicCount() > 0) {
    SetNotice(missions.GetDicList());
    missions.SetIsActiveNotice(false);
  }

  if (m_bPlayClubNotice) return;
  if (std::string text = ClubNoticeManager::Inst().Get(); !text.empty()) SetClubNotice(text);
}

void MainBottomBar::SetBroadCast(const std::string& text) {
  label_Broadcast->SetText(text);
  if (text.empty()) return;
  m_bPlayBroadCast = true;

  // Every text crosses the ticker at the same speed, whatever its length.
  float length = label_Broadcast->NaturalSize(std::numeric_limits<float>::infinity()).x;
  float room = panel_BroadCast->object().box.size.x;
  label_Broadcast->SetWidth(std::ceil(length));
  Ref<TweenPosition> run = label_Broadcast->object().Get<TweenPosition>();
  run->from = {room, 0, 0};
  run->to = {-length, 0, 0};
  run->duration = (room + length) / kBroadCastSpeed;
  run->Restart();
  label_Broadcast->object().Get<TweenAlpha>()->Restart();
}

void MainBottomBar::OnFinishBroadCast() {
  m_bPlayBroadCast = false;
  label_Broadcast->SetText({});
}

bool MainBottomBar::isMissionNoticeActive() const { return missionNotice && missionNotice->isActive(); }

void MainBottomBar::SetNotice(const std::map<int, MissionNoticeData>& entries) {
  if (missionNotice) missionNotice->Active(entries, -1);
}

void MainBottomBar::SetNotice(const std::string& text) {
  constexpr StringId kCompleted{936034};
  StartTicker(MissionNotice, kMissionCaption, text.empty() ? text : Manage::Utility::GetStringFormat(kCompleted, text));
}

void MainBottomBar::SetClubNotice(const std::string& text) {
  StartTicker(ClubNotice, kClubCaption, text);
  if (!text.empty()) m_bPlayClubNotice = true;
}

void MainBottomBar::StartTicker(const Ref<Object>& ticker, StringId caption, const std::string& text) {
  label_mission->SetText(caption);
  label_MissionNotice->SetText(text);
  if (text.empty()) return;
  ticker->SetActive(true);
  ticker->Get<TweenPosition>()->Restart();
}

void MainBottomBar::OnFinishMissionNotice() {
  m_bPlayClubNotice = false;
  UIUtil::SetActive(ClubNotice, false);
}

void MainBottomBar::ForgetUser() {
  Hide();
  ShowInvitation(false);
  ShowSale(nullptr);
  OnFinishBroadCast();
  OnFinishMissionNotice();
  UIUtil::SetActive(missionNotice, false);
}

void MainBottomBar::OnLeftClick() {
  if (LeftBtnAction) return LeftBtnAction();
  AppMaster::OnBack();
}

void MainBottomBar::OnHomeClick() {
  constexpr StringId kCannotLeave{911232};
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (isLockBtn) return MessageUI::Active(kCannotLeave, {.activeTime = 1});
  AppScene::ForceLoad(SceneType::MainMenuScene);
}

void MainBottomBar::OnRightClick() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  GuideViewUI::Open();
}

void MainBottomBar::OnClick_Friend() {
  const VersusInvitation& invitation = VersusManager::Inst().vsInvitation;
  if (auto box = FriendMatchAcceptBoxUI::Open(invitation.userName, invitation.TeamNo)) {
    box->onConfirm = {this, &MainBottomBar::OnFriendInvite};
  }
}

void MainBottomBar::OnFriendInvite(bool bInvite) {
  constexpr StringId kCloseResultFirst{911029};
  if (!bInvite) {
    Net::GProtocol::OnSend_N_EXERCISE_INVITE_DENY();
  } else if (IsShowingMatchResult()) {
    return MessageUI::Active(kCloseResultFirst, {.activeTime = 3, .isAlert = true});
  } else {
    if (AppScene::sceneType() == SceneType::VersusScene) AppScene::ForceLoad(SceneType::MainMenuScene);
    Net::GProtocol::OnSend_R_EXERCISE_INVITE_JOIN(VersusManager::Inst().vsFriendly().playRoster());
  }
  UIUtil::SetActive(btn_Friend, false);
}
