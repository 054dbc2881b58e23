#pragma once

#include "ui/screens/UIBase.h"

class CenterOnChild;
class GameObjectPool;
class Label;
class Sprite;

/// Every trophy of the game, page by page, with the number that the user has.
class TrophyRoomUI : public UIBase {
 public:
  static constexpr int kTrophiesPerPage = 10;
  static int GetMaxPage();
  static int GetPageFirstTBLIndex(int page) { return kTrophiesPerPage * (page - 1); }

  void Describe(Fields& f) override;
  void Init() override;
  /// Shows the room from its first page.
  void Apply();
  /// Pages count from 1; a page before the first is ignored, one after the last becomes the last.
  void ApplyPage(int page);

  int currPage = 1;
  Callback<int> onClickTrophyItem;

 private:
  void OnClickLeftArrow() { ApplyPage(currPage - 1); }
  void OnClickRightArrow() { ApplyPage(currPage + 1); }
  void OnCenter();
  void ShowDotsAndArrows();

  Ref<Label> label_Collection;
  Ref<CenterOnChild> uiPages;
  Ref<Object> go_Dots, go_DotTemplate, go_LeftArrow, go_RightArrow;
  Ref<GameObjectPool> pagePool, dotPool;
  std::vector<Ref<Object>> lstPageUI;
  std::vector<Ref<Sprite>> uiCircleSprite;
};
