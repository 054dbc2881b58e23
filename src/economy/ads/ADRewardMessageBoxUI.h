#pragma once

#include "economy/ads/ADTypes.h"
#include "ui/boxes/PopupUI.h"

class GameObjectPool;

/// Shows what the user has earned by watching an advert, or by completing a slot of the bingo board (`ADBingoData`).
class ADRewardMessageBoxUI : public PopupUI {
 public:
  static Ref<ADRewardMessageBoxUI> Open(bool isSingle, const std::vector<ADRewardItemData>& rewards);
  static Ref<ADRewardMessageBoxUI> Open(const ADRewardItemData& reward) { return Open(true, {reward}); }

  void Describe(Fields& f) override;
  void Init() override;

  void OnClose() override { SetActive(false); }

 private:
  void Apply(bool isSingle, const std::vector<ADRewardItemData>& rewards);

  Ref<Object> grid_Single, grid_List, singleRow, listRow;
  Ref<GameObjectPool> singlePool, listPool;
};
