#pragma once

#include "cards/PlayerBase.h"
#include "engine/scene/Routine.h"
#include "ui/screens/UIBase.h"

class GameObjectPool;
class Grid;
class UITweenNumber;
struct ItemTBLData;

/// The last page of a draft that gives a whole roster: lists the drafted cards one after the other, while their prices
/// add up.
class EffectCardDraft_SE_Result2 : public UIBase {
 public:
  void Describe(Fields& f) override;

  void ApplyData(const ItemTBLData* item, CardList list, Callback<> finish);

 private:
  Routine UpdateCard(int rosterRule, CardList draftList);

  Ref<Object> element_Card, goTotalPrice;
  Ref<Grid> grid_Pitcher, grid_Batter;
  Ref<UITweenNumber> label_PitcherPrice, label_BatterPrice, label_TotalPrice;
  Ref<GameObjectPool> goPool_CardList;
  Callback<> onFinish;
};
