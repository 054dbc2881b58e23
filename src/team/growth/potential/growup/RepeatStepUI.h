#pragma once

class Label;
class PotentialAddStat;
class Sprite;

/// A step in the potential of a stat, with the chance that it succeeds. The user chooses one as the goal, and the game
/// then tries step after step until it is reached.
class RepeatStepUI : public Component {
 public:
  void Describe(Fields& f) override;
  void SetUI(const PotentialAddStat& record, int stepNo);
  void SetSelect(bool value) { go_Selected->SetActive(value); }

  int step = 0;
  /// Whether the step is open, and not grown yet.
  bool isChoosable = false;
  Callback<RepeatStepUI&> onSelect;

 private:
  void OnClickStep() { onSelect(*this); }

  Ref<Sprite> sprite_BG;
  Ref<Object> go_Selected;
  Ref<Label> label_StepNo, label_Step, label_SuccessRate;
  Color defalutColor = Color::White(), closedColor = Color::White();
};
