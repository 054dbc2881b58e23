#pragma once

class Button;
class CardUI;
class Label;
class PlayerBase;
class PotentialStatUI;
class Sprite;

/// The chosen card with the grade and the steps of its potential, and the buttons that change the grade, spread the
/// open steps anew or grow them.
class PotentialTargetUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Null empties the panel.
  void SetTarget(const Ptr<PlayerBase>& player);
  /// Shows the new grade at once, but hides the steps until `EndDeal`.
  void BeginDeal(const Ptr<PlayerBase>& player);
  void EndDeal(const Ptr<PlayerBase>& player);
  void StopEffects();

  Ref<CardUI> target;

 private:
  void SetGrade(const Ptr<PlayerBase>& player);
  void SetPotentialButton(const Ptr<PlayerBase>& player);

  Ref<PotentialStatUI> statUI;
  Ref<Label> label_Name, label_Potential, label_PotentialDesc, Label_TargetSelectDesc, label_BtnOpenOrChange;
  Ref<Sprite> sprite_grade;
  Ref<Button> btn_OpenOrChange, btn_RePotential, btn_GrowUp;
  Ref<Object> effectGrade, effect_StatBlind;
  /// These take the colour of the grade.
  std::vector<Ref<Sprite>> textures;
};
