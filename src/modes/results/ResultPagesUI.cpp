/*
 * Leads the user through the result, the reward pick and the earnings. Every change of page goes
 * through OnChangePage, which shows one view, asks Show to fill it and moves on if there was
 * nothing to fill. The pick page reports back through two callbacks set in Init, so Init must run
 * before Begin.
 */
#include "modes/results/ResultPagesUI.h"

#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "match/modules/results/GameReward.h"
#include "modes/results/MatchTopTitleUI.h"
#include "modes/results/ResultPickPageUI.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageUI.h"

void ResultPagesUI::Describe(Fields& f) {
  FIELDS(uiTitle, go_ResultView, uiRewardPick, go_RewardView);
  METHOD(OnClickNext);
}

void ResultPagesUI::Init() {
  uiRewardPick->Init();
  uiRewardPick->onPickItem = {this, &ResultPagesUI::OnPickItem};
  uiRewardPick->onClickNext = {this, &ResultPagesUI::OnNextPage};
}

void ResultPagesUI::LockBars(bool isLock) {
  MainBottomUI::SetBtnLock(isLock);
  MainTopUI::SetTopRightGroup(!isLock);
  isLock ? MainTopUI::SetGuideButton(false) : MainTopUI::RefreshMyMoney();
}

void ResultPagesUI::Begin(bool isPicked) {
  // Set before the first page is shown, because Show reads it if the result page is skipped.
  isRewardPickEnd = isPicked;
  ApplyTitle(*uiTitle);
  OnChangePage(Page::ResultView, true);
}

void ResultPagesUI::OnNextPage() {
  if (currPage == Page::RewardView) return onLeave();
  OnChangePage(currPage == Page::ResultView ? Page::RewardPick : Page::RewardView, true);
}

void ResultPagesUI::OnPrevPage() {
  constexpr StringId kGameIsOver{910978};
  if (currPage == Page::ResultView) return MessageUI::Active(kGameIsOver, {.activeTime = 3});
  OnChangePage(currPage == Page::RewardView ? Page::RewardPick : Page::ResultView, false);
}

void ResultPagesUI::OnChangePage(Page page, bool next) {
  // Must be set before Show, since a skip calls OnNextPage or OnPrevPage, which step from
  // currPage. Skipping always comes to an end, because the last page never fails. For example,
  // going back from RewardView after a pick skips RewardPick; if there is no result either, the
  // way turns round and ends at RewardView again.
  currPage = page;
  go_ResultView->SetActive(page == Page::ResultView);
  uiRewardPick->SetActive(page == Page::RewardPick);
  go_RewardView->SetActive(page == Page::RewardView);
  if (Show(page)) return;
  // Skips a page with nothing to show. From the first page the way is always forwards, because no page comes before it.
  next || page == Page::ResultView ? OnNextPage() : OnPrevPage();
}

bool ResultPagesUI::Show(Page page) {
  if (page == Page::ResultView) return ApplyResultView();
  // The order of the tests matters: the reward is checked before it is dereferenced, and a
  // finished pick never reaches the pick page again.
  if (page == Page::RewardPick) return !isRewardPickEnd && reward() && uiRewardPick->Apply(*reward(), isAutoPick());
  ApplyRewardView();
  return true;
}

void ResultPagesUI::OnPickItem() {
  // Recorded before the callback, so that a page change made from there already skips the pick.
  isRewardPickEnd = true;
  onPickItem();
}

void ResultPagesUI::OnClickNext() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  OnNextPage();
}
