/*
 * Shows the page of news that is stored in `community.newsfeed`. `Apply` copies the feeds that
 * have a text into `shown`, and `Fill` draws each row from that copy. The page buttons only pass
 * the neighbouring page number to `ClubInterface`; the display changes when `Apply` runs again.
 */
#include "social/club/community/ClubNewsFeedUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "social/club/ClubManager.h"
#include "social/club/community/ClubChatItemUI.h"
#include "social/club/scene/ClubInterface.h"
#include "ui/screens/UIUtil.h"

COMPONENT(ClubNewsFeedUI)

static const NewsFeeds& Feeds() { return ClubManager::Inst().community.newsfeed; }

void ClubNewsFeedUI::Describe(Fields& f) {
  FIELDS(label_Page, button_Prev, button_Next, go_None, scroll, rows);
  METHOD(OnPrevFeeds);
  METHOD(OnNextFeeds);
}

void ClubNewsFeedUI::Init() { rows->onFill = {this, &ClubNewsFeedUI::Fill}; }

void ClubNewsFeedUI::Apply() {
  shown.clear();
  // News without a text would leave blank rows, so they are dropped before the rows are counted.
  std::ranges::copy_if(Feeds().lstFeed, std::back_inserter(shown),
                       [](const NewsFeeds::Feed& feed) { return !feed.GetColorString().empty(); });
  UIUtil::SetLabel(label_Page, std::to_string(Feeds().pageNo + 1));
  button_Prev->SetEnabled(Feeds().pageNo > 0);
  button_Next->SetEnabled(!Feeds().isLastPage);
  // A page whose feeds all lack a text counts as empty, too.
  UIUtil::SetActive(go_None, shown.empty());
  scroll->ResetPosition();
  // This comes after `shown` is rebuilt, because `Fill` uses the row's index to read from it.
  rows->SetCount(Count(shown));
}

void ClubNewsFeedUI::OnPrevFeeds() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  // On page 0 nothing is asked for, as the page before it would be -1.
  if (Feeds().pageNo > 0) ClubInterface::OnRecvNewsFeedInfo(Feeds().pageNo - 1);
}

void ClubNewsFeedUI::OnNextFeeds() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (!Feeds().isLastPage) ClubInterface::OnRecvNewsFeedInfo(Feeds().pageNo + 1);
}

void ClubNewsFeedUI::Fill(Object& row, int /*place*/, int index) { row.Get<ClubChatItemUI>()->Apply(At(shown, index)); }
