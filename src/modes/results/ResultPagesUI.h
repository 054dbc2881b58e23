#pragma once

#include "ui/screens/UIBase.h"

class MatchTopTitleUI;
class ResultPickPageUI;
namespace Match {
class GameReward;
}

/// The three pages after a match of any mode: its result, the pick of a reward, and all that the match has earned. A
/// mode fills the title, the first page and the last; the Next buttons there call `OnClickNext`.
class ResultPagesUI : public UIBase {
 public:
  NESTED_ENUM(Page, int, None = -1, ResultView, RewardPick, RewardView)

  void Describe(Fields& f) override;
  void Init() override;

  /// Shows the first page. `isPicked` says that the user has already picked a reward. Once that is so, the page for
  /// picking is skipped in both directions.
  void Begin(bool isPicked);
  void OnNextPage();
  /// Goes back one page. On the first page, a toast says that there is no way back.
  void OnPrevPage();
  Page resultPage() const { return currPage; }

  /// Locks or unlocks the bars above and below, so that the user can't leave the pages by them.
  static void LockBars(bool isLock);

  Callback<> onPickItem;
  /// Called when the user presses Next on the last page.
  Callback<> onLeave;

 protected:
  virtual void ApplyTitle(MatchTopTitleUI& title) = 0;
  /// False if there is no result to show.
  virtual bool ApplyResultView() = 0;
  virtual void ApplyRewardView() = 0;
  /// The match's reward; without one there is nothing to pick.
  virtual Ptr<Match::GameReward> reward() const = 0;
  virtual bool isAutoPick() const { return false; }
  virtual void OnClickNext();

  Ref<Object> go_ResultView, go_RewardView;

 private:
  /// Shows that page, or if it can't be shown, goes on in the same direction.
  void OnChangePage(Page page, bool next);
  bool Show(Page page);
  void OnPickItem();

  Ref<MatchTopTitleUI> uiTitle;
  Ref<ResultPickPageUI> uiRewardPick;
  Page currPage = Page::None;
  bool isRewardPickEnd = false;
};
