#pragma once

#include "modes/versus/VersusTypes.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class TurnVersusManager;
struct VersusInfo;

/// The points of a match, the points in all and the grade, without any show.
class MatchResultVsGradeUI : public UIBase {
 public:
  /// Of a match for promotion, or against demotion.
  static void ShowVerdict(const Ref<Label>& label, Versus::eBalanceType prevBalanceType, bool isSuccess);

  void Describe(Fields& f) override;
  // Without a grade nothing shows.
  void Apply(const TurnVersusManager& turnVsMgr);
  void Apply(const VersusInfo& vsInfo, bool isWin);

 private:
  void OnCreate() override;
  void SetActiveUIs(bool value);
  void SetLabelAddPoint(int point);
  void SetStanding(int point, const std::string& icon, const std::string& mark);

  Ref<Label> label_addPoint, label_nowPoint;
  Ref<Sprite> sprite_grade, sprite_grade_s;
  int pointFontSize = 0;
};
