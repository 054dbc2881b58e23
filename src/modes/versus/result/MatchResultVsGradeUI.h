#pragma once

#include "league/VersusTypes.h"
#include "ui/screens/UIBase.h"

class Label;
class Sprite;
class TurnVersusManager;
struct VersusInfo;

/// The points of a match, the user's total and their grade, without animation.
class MatchResultVsGradeUI : public UIBase {
 public:
  /// Says whether a match has promoted or demoted the user. Call it only if the match decided on that.
  static void ShowVerdict(const Ref<Label>& label, Versus::eBalanceType prevBalanceType, bool isSuccess);

  void Describe(Fields& f) override;
  // These show nothing if the user has no grade.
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
