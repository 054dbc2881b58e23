#pragma once

class Button;
class CardUI;
class ExpGauge;
class Label;
class PlayerBase;

/// The card to awaken, large, with the experience that it has gathered. Its buttons lead to gathering more or, once
/// that is enough, to the awakening.
class TargetSelectUI : public Component {
 public:
  // The colours of every gauge of awakening experience.
  static Color FillingColor() { return Color::Bytes(0x04, 0x9e, 0xff); }
  static Color FullColor() { return Color::Bytes(0xff, 0xc7, 0x04); }

  void Describe(Fields& f) override;
  void Initialize(Callback<int> onClickCard);
  /// Null empties it and disables both buttons.
  void SetTarget(const Ptr<PlayerBase>& player);

 private:
  Ref<CardUI> targetCard;
  Ref<ExpGauge> progress_EXP;
  Ref<Label> label_Name;
  Ref<Button> btn_ChargeExp, btn_Awakening;
};
