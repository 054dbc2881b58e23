#pragma once

#include "cards/widgets/CardUI.h"

/// A large card that a touch turns over; `Apply` turns its front up.
class DualCardItem : public CardUI {
 public:
  void Describe(Fields& f) override;

  using CardUI::Apply;
  void Apply(const Ptr<PlayerBase>& player) override;
  void Apply(const PlayerInMatch& player) override;
  void Apply(int playerID, PlayStyle playStyle);
  void SetSelected(bool isActive, Card::SelectType type) override;
  void SetConditionActive(bool isActive, bool isAwakening) override;
  void SetOverall(int overall, bool isAwakening) override;
  void SetTextureColor(Color color) override;

  /// Lets a touch report the index, instead of turning the card over.
  void ApplyClickEvent(Callback<int> callback, int index);
  void OnCardClick();
  void OnSwitch();
  /// True shows the front.
  void SetCardActive(bool isActive);

  int idx = 0;
  Callback<int> onClickCard;
  Ref<CardUI> frontCard, backCard;

 private:
  void MakeFaces();
  std::vector<Ref<CardUI>> faces() const;
};
