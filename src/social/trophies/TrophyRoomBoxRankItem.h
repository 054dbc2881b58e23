/*
 * Declares a ranking row that keeps its data, so that a tap can pass it to the box.
 */
#pragma once

#include "ui/screens/UIBase.h"
#include "user/trophies/TrophyRoomManager.h"

class Label;
class Sprite;

/// One user's row in the ranking of a trophy.
class TrophyRoomBoxRankItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const Trophy::TrophyRoomRankData& row);

  // The box sets this on each item it takes from the pool, before filling it.
  Callback<const Trophy::TrophyRoomRankData&> onClickLineUpView;

 private:
  void OnClickLineUp() { onClickLineUpView(rankData); }

  Ref<Label> label_Rank, label_TeamName, label_Total;
  Ref<Sprite> sprite_Rank, sprite_Symbol, sprite_Nation;
  Trophy::TrophyRoomRankData rankData;
};
