#include "social/club/community/ClubCommunityBoxUI.h"

#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "social/club/community/ClubChatUI.h"
#include "social/club/community/ClubNewsFeedUI.h"
#include "social/club/community/ClubNoticeBoardUI.h"
#include "social/club/community/ClubOnlineUI.h"
#include "social/club/scene/ClubInterface.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

TEMPLATE("Club/BoxUI/ClubCommunityBoxUI", ClubCommunityBoxUI)

namespace {

struct News {
  const char* key;
  RefreshType type;
};
constexpr News kNews[] = {{"Club_CommunityBox_LiveTalk", RefreshType::Club_LiveTalk},
                          {"Club_CommunityBox_Notice", RefreshType::Club_Notice},
                          {"Club_CommunityBox_NewsFeed", RefreshType::Club_NewsFeed}};

}  // namespace

Ref<ClubCommunityBoxUI> ClubCommunityBoxUI::Open(TabType openTab) {
  auto box = MainUI::ActiveUI<ClubCommunityBoxUI>(UI::ClubCommunityBoxUI, "Club/BoxUI/ClubCommunityBoxUI");
  if (!box) return {};
  box->uiOnline->Apply();
  openTab == TabType::NewsFeed ? box->OnNewsFeedTab() : box->ActiveTab(openTab);
  return box;
}

void ClubCommunityBoxUI::Close() { MainUI::InactiveUI(UI::ClubCommunityBoxUI); }

void ClubCommunityBoxUI::RefreshOnline() {
  auto box = MainUI::GetUI<ClubCommunityBoxUI>(UI::ClubCommunityBoxUI);
  if (box && box->isActive()) box->uiOnline->Apply();
}

void ClubCommunityBoxUI::Describe(Fields& f) {
  FIELDS(toggle_Tabs, uiNotice, uiNewsFeed, uiChat, uiOnline);
  METHOD(OnNoticeTab);
  METHOD(OnNewsFeedTab);
  METHOD(OnChatTab);
  METHOD(OnClose);
}

void ClubCommunityBoxUI::Init() {
  uiNewsFeed->Init();
  uiChat->Init();
  uiOnline->Init();
}

bool ClubCommunityBoxUI::Shuts() {
  Close();
  return true;
}

void ClubCommunityBoxUI::OnEnable() {
  for (const News& news : kNews) RefreshUI::Register(news.key, news.type, {this, &ClubCommunityBoxUI::Refresh});
}

void ClubCommunityBoxUI::OnDisable() {
  for (const News& news : kNews) RefreshUI::Remove(news.key);
}

void ClubCommunityBoxUI::Refresh() {
  uiOnline->Apply();
  ActiveTab(curTab);
}

void ClubCommunityBoxUI::OnNewsFeedTab() {
  curTab = TabType::NewsFeed;
  ClubInterface::OnRecvNewsFeedInfo(0);
}

void ClubCommunityBoxUI::ActiveTab(TabType tab) {
  curTab = tab;
  At(toggle_Tabs, ToInt(tab))->SetQuietly(true);
  uiNotice->SetActive(tab == TabType::Notice);
  uiNewsFeed->SetActive(tab == TabType::NewsFeed);
  uiChat->SetActive(tab == TabType::Chat);
  if (tab == TabType::Notice) uiNotice->Apply();
  if (tab == TabType::NewsFeed) uiNewsFeed->Apply();
  if (tab == TabType::Chat) uiChat->Apply();
}
