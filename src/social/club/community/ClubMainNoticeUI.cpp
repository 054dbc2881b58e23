/*
 * Fills three short previews from the `Community` that `ClubManager` holds: a notice, a piece of
 * news and a line of chat. `Apply` draws all three, while the callbacks registered in `Init`
 * redraw the talk or the news alone when their refresh type is raised. Each tap handler opens the
 * community box at the matching tab.
 */
#include "social/club/community/ClubMainNoticeUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "social/club/ClubManager.h"
#include "social/club/community/ClubCommunityBoxUI.h"
#include "ui/screens/RefreshUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Club/House/NoticeUI", ClubMainNoticeUI)

using TabType = ClubCommunityBoxUI::TabType;

namespace {

constexpr const char *kTalkKey = "Club_LiveTalk", *kNewsKey = "Club_NewsFeed";

void OpenBox(TabType tab) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  ClubCommunityBoxUI::Open(tab);
}

}  // namespace

void ClubMainNoticeUI::Describe(Fields& f) {
  FIELDS(label_Notice, label_NewsFeed, label_Date, label_Writer, label_Talk);
  METHOD(OnClickNotice);
  METHOD(OnClickNewsFeed);
  METHOD(OnClickLiveTalk);
}

void ClubMainNoticeUI::Init() {
  // The notice has no callback here: `ApplyNotice` runs only through `Apply`.
  RefreshUI::Register(kTalkKey, RefreshType::Club_LiveTalk, {this, &ClubMainNoticeUI::ApplyTalk});
  RefreshUI::Register(kNewsKey, RefreshType::Club_NewsFeed, {this, &ClubMainNoticeUI::ApplyNewsfeed});
}

void ClubMainNoticeUI::Clear() {
  // The callbacks name `this`, so they are taken out under the same keys that `Init` used.
  for (const char* key : {kTalkKey, kNewsKey}) RefreshUI::Remove(key);
}

void ClubMainNoticeUI::Apply() {
  ApplyNotice();
  ApplyNewsfeed();
  ApplyTalk();
}

void ClubMainNoticeUI::OnClickNotice() { OpenBox(TabType::Notice); }
void ClubMainNoticeUI::OnClickNewsFeed() { OpenBox(TabType::NewsFeed); }
void ClubMainNoticeUI::OnClickLiveTalk() { OpenBox(TabType::Chat); }

void ClubMainNoticeUI::ApplyNotice() {
  constexpr StringId kNoNotice{970129};
  const Board& notices = ClubManager::Inst().community.notice;
  // The first line is read only if the board is valid. A first line with an empty text gets the
  // same label as no notice at all.
  std::string first = notices.isValid() ? notices.lstDesc.front().desc : "";
  UIUtil::SetLabel(label_Notice, first.empty() ? kNoNotice : Text(AsTyped(first)));
}

void ClubMainNoticeUI::ApplyNewsfeed() {
  constexpr StringId kNoNews{970132};
  const Community& community = ClubManager::Inst().community;
  // The news received last is tried first. If it has no text, as with `Mission`, the loop goes
  // down the list, newest first, and keeps the first text it finds.
  std::string newest = community.mainfeed.GetString();
  for (const NewsFeeds::Feed& feed : community.newsfeed.lstFeed) {
    if (newest.empty()) newest = feed.GetString();  // Some kinds of news have no text.
  }
  UIUtil::SetLabel(label_NewsFeed, newest.empty() ? kNoNews : Text(newest));
}

void ClubMainNoticeUI::ApplyTalk() {
  constexpr StringId kLiveTalk{970127}, kNobodySpoke{970133};
  const Board& chat = ClubManager::Inst().community.chatting;
  // Without a valid chat an empty line stands in, and each of the three labels shows its own
  // placeholder instead.
  Board::Line last = chat.isValid() ? chat.lstDesc.front() : Board::Line();
  UIUtil::SetLabel(label_Date, chat.isValid() ? last.GetChattingDate() : "-");
  UIUtil::SetLabel(label_Writer, chat.isValid() ? Text(AsTyped(last.writer)) : kLiveTalk);
  UIUtil::SetLabel(label_Talk, chat.isValid() ? Text(AsTyped(last.desc)) : kNobodySpoke);
}
