#include "social/club/join/ClubSearchScene.h"

#include "social/club/ClubManager.h"
#include "social/club/join/ClubSearchSceneUI.h"
#include "social/club/join/SearchInfo.h"
#include "social/club/scene/ClubScene.h"
#include "social/club/scene/ClubSceneUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/notice/NoticeMarkManager.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

static constexpr const char* kSearchKey = "ClubSearch";

bool ClubSearchScene::isRootScene() const { return !ClubManager::Inst().isJoin(); }

void ClubSearchScene::Enter() {
  constexpr StringId kClub{970001}, kFindClubs{970429};
  ClubSubScene::Enter();
  MainBottomUI::Active();
  MainTopUI::Active(true, kClub, kFindClubs);
  subSceneUI = scene.sceneUI->Open<ClubSearchSceneUI>(sceneType);
  ClubManager::Inst().searchInfo = {};
  subSceneUI->Apply();
  ClubManager::Inst().searchInfo.OnDefault();
  RefreshUI::Register(kSearchKey, RefreshType::Club_Invite, {this, &ClubSearchScene::OnInvited});
}

void ClubSearchScene::OnInvited() {
  // For a user who is in a club, `ClubInvite` counts the applicants of that club instead of invitations.
  if (ClubManager::Inst().isJoin()) return;
  Club::Search().inviteCount = NoticeMarkManager::Inst().GetNotiData(NoticeType::ClubInvite);
  subSceneUI->ShowMenus();
}

void ClubSearchScene::Exit() {
  RefreshUI::Remove(kSearchKey);
  // The scene also ends when a club accepts the user. A question about another club may be open at that moment.
  MessageBoxUI::CancelQuestion();
  UIUtil::SetActive(std::exchange(subSceneUI, nullptr), false);
  for (UI box :
       {UI::ClubMessageBoxUI, UI::ClubEnterBoxUI, UI::ClubMemberBoxUI, UI::ClubTopRankingBoxUI, UI::ClubCreateBoxUI})
    MainUI::InactiveUI(box);
}

void ClubSearchScene::Refresh() {
  if (subSceneUI) subSceneUI->Refresh();
}
