#pragma once

#include "engine/ui/ScrollView.h"
#include "social/trophies/TrophyFace.h"
#include "ui/boxes/PopupUI.h"
#include "user/trophies/TrophyRoomManager.h"

class GameObjectPool;

/// One trophy: what it is awarded for, how many the user has, and who has won it most often.
class TrophyRoomBoxUI : public PopupUI {
 public:
  using Ranking = std::vector<Trophy::TrophyRoomRankData>;

  /// Trophy 0 means that the server has no ranking yet; a short message then says so.
  static void Open(int uid, Ranking lstRankData);

  void Describe(Fields& f) override;
  void Init() override;

 private:
  struct TrophyRoomBoxDetailUI {
    void Describe(Fields& f);
    void Apply(int uid);

    TrophyFace face;
    Ref<Label> label_Desc, label_MyRank, label_Total;
    int trophyUID = -1;
  };
  struct TrophyRoomBoxRankUI {
    void Apply(Ranking rows, const Callback<const Trophy::TrophyRoomRankData&>& onClickLineUpView) const;

    Ref<ScrollView> sv;
    RECORD_FIELDS(sv)
    Ref<GameObjectPool> pool;
  };

  void OnClickGetTrophy();
  void OnClickLineUpView(const Trophy::TrophyRoomRankData& row);

  TrophyRoomBoxDetailUI trophyDetailUI;
  TrophyRoomBoxRankUI trophyRankUI;
};
