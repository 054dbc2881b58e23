#pragma once

#include "economy/items/widgets/ItemUnitUI.h"
#include "engine/ui/ProgressBar.h"
#include "modes/versus/widgets/RankGradeIconUI.h"

class VersusRuleUI;
struct VersusInfo;
struct VersusRateInfo;

/// The user's standing in a ranked mode: class, place, results and the current record mission.
class VersusModeDetailInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(VersusInfo& info);
  void SetClubWarState();

  Callback<> onHistory, onClickRecodeMission;

 private:
  struct MatchCountRecordsUI {
    void Apply(const VersusRateInfo& rate) const;

    Ref<Label> label_Win, label_Draw, label_Lose, label_Total;
    RECORD_FIELDS(label_Win, label_Draw, label_Lose, label_Total)
  };

  /// The user's points within their class, on an open ring. One end of the ring is the demotion zone, the other the
  /// promotion zone: only a match that begins in one of them can change the class.
  struct PointGaugeUI {
    /// Marks where the promotion or demotion zone begins. The arrow's root turns about the ring's centre.
    struct Mark {
      Ref<Object> goRootArrow, goCaption;
      Ref<Label> label_Point;
      RECORD_FIELDS(goRootArrow, goCaption, label_Point)
    };

    void SetGaugeEx(const VersusInfo& info) const;

    Ref<Sprite> sprite_Gauge;
    Mark degrade, upgrade;
    RECORD_FIELDS(sprite_Gauge, degrade, upgrade)
  };

  struct RecordingMissionUI {
    void Apply(const VersusInfo& info) const;

    Ref<Label> label_Quest, label_Score;
    Ref<Sprite> sprite_Clear;
    Ref<Unit::ItemUnitUI> itemUI;
    Ref<ProgressBar> progressBar_Score;
    RECORD_FIELDS(label_Quest, label_Score, sprite_Clear, itemUI, progressBar_Score)
  };

  void SetRankGrade(const VersusInfo& info);
  void OnUpdate() override;
  void OnClickHistory();
  void OnClickRecodeMission();

  MatchCountRecordsUI uiMathCount;
  RankGradeIconUI uiCurrRankGrade, uiPrevRankGrade, uiNextRankGrade;
  Ref<Label> label_NowRank, label_NowRankPoint;
  PointGaugeUI uiPointGauge;
  RecordingMissionUI uiRecordingMission;
  Ref<VersusRuleUI> uiRule;
  Ref<Object> go_ClubWarIcon;
  VersusInfo* curInfo = nullptr;
  /// For work on the layout: shows the user with `value` points.
  bool testing = false;
  int value = 5555;
};
