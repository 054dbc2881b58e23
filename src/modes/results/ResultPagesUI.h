#pragma once

#include "ui/screens/UIBase.h"

class MatchTopTitleUI;
class ResultPickPageUI;
namespace Match {
class GameReward;
}

/// The three pages after a match of any mode: its result, the pick of a reward, and all that it has earned. A mode
/// fills the title, the first page and the last; their Next buttons call `OnClickNext`.
class ResultPagesUI : public UIBase {
 public:
  NESTED_ENUM(Page, int, None = -1, ResultView, RewardPick, RewardView)

  void Describe(Fields& f) override;
  void Init() override;

  /// Shows the first page. Once a card is picked, the pick is passed over in both directions.
  void Begin(bool isPicked);
  void OnNextPage();
  /// There is no way back from the first page, and a toast says so.
  void OnPrevPage();
  Page resultPage() const { return currPage; }

  /// Keeps the user on the pages, or lets go: the bars lose their ways out.
  static void LockBars(bool isLock);

  Callback<> onPickItem;
  /// Next on the last page.
  Callback<> onLeave;

 protected:
  virtual void ApplyTitle(MatchTopTitleUI& title) = 0;
  /// False when there is no result to show.
  virtual bool ApplyResultView() = 0;
  virtual void ApplyRewardView() = 0;
  /// Without one there is nothing to pick.
  virtual Ptr<Match::GameReward> reward() const = 0;
  virtual bool isAutoPick() const { return false; }
  virtual void OnClickNext();

  Ref<Object> go_ResultView, go_RewardView;

 private:
  /// A page that cannot be shown is passed over in the direction of travel.
  void OnChangePage(Page page, bool next);
  bool Show(Page page);
  void OnPickItem();

  Ref<MatchTopTitleUI> uiTitle;
  Ref<ResultPickPageUI> uiRewardPick;
  Page currPage = Page::None;
  bool isRewardPickEnd = false;
};
