#pragma once

#include "ui/screens/UIBase.h"

class ClubChatUI;
class ClubNewsFeedUI;
class ClubNoticeBoardUI;
class ClubOnlineUI;
class Toggle;

/// The club's notices, news and chat, each in a tab, beside the members who are online.
class ClubCommunityBoxUI : public UIBase {
 public:
  NESTED_ENUM(TabType, int, Notice, NewsFeed, Chat)

  static Ref<ClubCommunityBoxUI> Open(TabType openTab);
  static void Close();
  /// Updates who is online; does nothing while the box is closed.
  static void RefreshOnline();

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;

  void OnNoticeTab() { ActiveTab(TabType::Notice); }
  /// Asks for the news, and shows them once they have come.
  void OnNewsFeedTab();
  void OnChatTab() { ActiveTab(TabType::Chat); }
  void OnClose() { Close(); }

 protected:
  void OnEnable() override;
  void OnDisable() override;

 private:
  void Refresh();
  void ActiveTab(TabType tab);

  std::vector<Ref<Toggle>> toggle_Tabs;
  Ref<ClubNoticeBoardUI> uiNotice;
  Ref<ClubNewsFeedUI> uiNewsFeed;
  Ref<ClubChatUI> uiChat;
  Ref<ClubOnlineUI> uiOnline;
  TabType curTab = TabType::Notice;
};
